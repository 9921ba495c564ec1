import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';

/** A guest has no habits: they get the login once, and the home tab when they come back from it as a guest. */
export function useGuestLogin(): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isLoginRead = useRawUserStore(({ isUserHydration }) => !isUserHydration);
  const hasAsked = useRef(false);

  useEffect(() => {
    if (isLoggedIn) hasAsked.current = false;
    if (isLoggedIn || !isLoginRead || !isFocused) return;
    if (hasAsked.current) navigation.dispatch(StackActions.replace(SCREENS.ROOT, { screen: SCREENS.HOME }));
    else navigation.navigate(SCREENS.AUTH, { shouldSkipSignUpOrLoginNavigation: true });
    hasAsked.current = !hasAsked.current;
  }, [isFocused, isLoggedIn, isLoginRead, navigation]);
}
