import { useEffect } from 'react';

import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { BUY_NOW_SOURCE } from '@/lumo/src/utils/addressConstants';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKey } from '@/navigation/useBackKey';

import type { IAddressPageParams } from './addressPageParams';

/** The way off the page, which the phone's back button takes too. */
export function useAddressBack(
  navigation: IScreenProps['navigation'],
  { isBottomSheet, from }: IAddressPageParams,
  isLoading: boolean,
) {
  const leadsToCart = isBottomSheet && from === BUY_NOW_SOURCE;

  function leave(): void {
    // A second press, or a save that ends after the customer has gone, would close another screen.
    if (!navigation.isFocused()) return;
    if (leadsToCart) navigation.dispatch(RouteActions.replace(SCREENS.CART));
    else if (navigation.canGoBack()) navigation.goBack();
    else navigation.reset({ index: 0, routes: [{ name: SCREENS.ROOT, path: SCREENS.HOME }] });
  }

  useBackKey(leave);

  // A swipe would miss the cart. An iPhone has no other way off the skeleton, which may stand for a minute.
  useEffect(() => {
    if (leadsToCart) navigation.setOptions({ gestureEnabled: isLoading });
  }, [navigation, leadsToCart, isLoading]);

  return leave;
}
