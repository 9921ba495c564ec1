import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';

import { goBack } from '@/actions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';

/**
 * Around a screen that is only for logged-in customers. A guest gets the login, and leaves with it who backs out; so does
 * whoever logs out on the screen.
 */
export function LoginGate({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isGuest = useRawUserStore(({ isUserHydration }) => !isUserHydration) && !isLoggedIn;
  // A login that has lapsed opens above it, and brings the customer back.
  const isFocused = useIsFocused();
  const [isCustomers, setIsCustomers] = useState(false);
  if (isLoggedIn && !isCustomers) setIsCustomers(true);
  const { params } = useRoute();
  /** The visit for which a guest got the login. Another link to the open screen brings other parameters. */
  const asked = useRef<{ params?: object }>(undefined);

  const meetGuest = useEffectEvent(() => {
    if (isCustomers) navigation.navigate(SCREENS.POST_LOGOUT);
    else if (asked.current && asked.current.params === params) {
      // A tab is still there for the next visit.
      asked.current = undefined;
      goBack(navigation);
    } else {
      asked.current = { params };
      navigation.navigate(SCREENS.AUTH, { shouldSkipSignUpOrLoginNavigation: true });
    }
  });
  useEffect(() => {
    if (isGuest && isFocused) meetGuest();
    // The back end may refuse a guest before it tells who they are. That opens the login, too.
    if (!isFocused && navigationRef.getRootState()?.routes.at(-1)?.name === SCREENS.AUTH) asked.current = { params };
  }, [isFocused, isGuest, params]);

  // What a customer has typed is still there when they log in again.
  return isGuest && !isCustomers ? null : children;
}
