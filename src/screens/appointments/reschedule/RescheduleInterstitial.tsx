import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { goBack } from '@/actions';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';

import { rescheduleLink } from './linkParams';

/** Where a reschedule link lands: it hands the token to the tabs, through the login if need be, and makes way. */
export function RescheduleInterstitial({ navigation, route }: IScreenProps) {
  const link = rescheduleLink(route.params);
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isUnknown = useRawUserStore(({ isUserHydration }) => isUserHydration) && !isLoggedIn;
  // A replacement hits whichever screen is on top.
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused || isUnknown) return;
    const params = { ...link, fromScreen: SCREENS.RESCHEDULE_APPOINTMENT_INTERSTITIAL };
    if (!isLoggedIn) {
      const login = { signUpNavigationRoute: SCREENS.ROOT, loginNavigationRoute: SCREENS.ROOT, authParams: params };
      navigation.dispatch(RouteActions.replace(SCREENS.AUTH, login));
    } else if (link?.tokenFromUrl) navigation.dispatch(RouteActions.replace(SCREENS.ROOT, params));
    else goBack(navigation);
  }, [isFocused, isLoggedIn, isUnknown, link, navigation]);

  return null;
}
