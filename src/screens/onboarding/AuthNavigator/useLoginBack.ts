import { useEffect } from 'react';

import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { useGoBack } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKeyOffer } from '@/navigation/useBackKey';

import type { ILoginRequest } from './loginRequest';

/** They send a guest to the login at once. */
const INTERSTITIALS: readonly (string | undefined)[] = [
  SCREENS.UPLOAD_IMAGE_INTERSTITIAL,
  SCREENS.RX_CART_INTERSTITIAL,
  SCREENS.RX_CART_APP_INTERSTITIAL,
  SCREENS.QUESTIONS_INTERSTITIAL,
  SCREENS.CHECKOUT_INTERSTITIAL,
];

/** The way back out of the login. The function that it returns takes the name of the login's screen that is left. */
export function useLoginBack({ navigation, route }: IScreenProps, request: ILoginRequest): (from?: string) => void {
  const goBackFrom = useGoBack();

  function goBack(from?: string): void {
    const { routes } = navigation.getState();
    const below = routes[routes.findIndex(({ key }) => key === route.key) - 1]?.name;
    const wouldReturn = request.isFromConsult || request.isAboveInterstitial || INTERSTITIALS.includes(below);
    if (from === SCREENS.LOGIN && wouldReturn) navigation.reset({ index: 0, routes: [{ name: SCREENS.HOME }] });
    else goBackFrom(SCREENS.AUTH);
  }

  useBackKeyOffer(() => {
    const from: string | undefined = navigationRef.getCurrentRoute()?.name;
    // From the details it is one screen back, as everywhere in the app.
    if (from === SCREENS.ENTER_DETAILS) return false;
    goBack(from);
    return true;
  });

  // A swipe would go around all this. Not an option of the route: the back end may replace those.
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return goBack;
}
