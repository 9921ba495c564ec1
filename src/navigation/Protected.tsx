import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';

import { goBack } from '@/actions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';

/**
 * Around a screen that is only for logged-in customers. A guest gets the login, and leaves with it who backs out; so does
 * whoever logs out on the screen.
 */
export function Protected({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isGuest = useRawUserStore(({ isUserHydration }) => !isUserHydration) && !isLoggedIn;
  // A login that has lapsed opens above it, and brings the customer back.
  const isFocused = useIsFocused();
  const [isCustomers, setIsCustomers] = useState(false);
  if (isLoggedIn && !isCustomers) setIsCustomers(true);
  const hasAsked = useRef(false);

  const meetGuest = useEffectEvent(() => {
    if (isCustomers) navigation.navigate(SCREENS.POST_LOGOUT);
    else if (hasAsked.current) goBack(navigation);
    else {
      hasAsked.current = true;
      navigation.navigate(SCREENS.AUTH, { shouldSkipSignUpOrLoginNavigation: true });
    }
  });
  useEffect(() => {
    if (isGuest && isFocused) meetGuest();
    // The back end may refuse a guest before it tells who they are. That opens the login, too.
    if (!isFocused && navigationRef.getRootState()?.routes.at(-1)?.name === SCREENS.AUTH) hasAsked.current = true;
  }, [isFocused, isGuest]);

  // What a customer has typed is still there when they log in again.
  return isGuest && !isCustomers ? null : children;
}
