import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';

interface IGuestLogin {
  /** False while the screen has other things to find out first. */
  isDue?: boolean;
  /** They must lead back to this screen. */
  loginParams?: object;
}

/** For a screen that isn't for guests: they get the login once, and the home tab when they come back from it as a guest. */
export function useGuestLogin({ isDue = true, loginParams }: IGuestLogin = {}): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isLoginRead = useRawUserStore(({ isUserHydration }) => !isUserHydration);
  const hasAsked = useRef(false);
  const openLogin = useEffectEvent(() =>
    navigation.navigate(SCREENS.AUTH, loginParams ?? { shouldSkipSignUpOrLoginNavigation: true }),
  );

  useEffect(() => {
    if (isLoggedIn) hasAsked.current = false;
    if (isLoggedIn || !isLoginRead || !isFocused || !isDue) return;
    if (hasAsked.current) navigation.dispatch(RouteActions.replace(SCREENS.ROOT, { screen: SCREENS.HOME }));
    else openLogin();
    hasAsked.current = !hasAsked.current;
  }, [isDue, isFocused, isLoggedIn, isLoginRead, navigation]);
}
