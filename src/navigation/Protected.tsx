import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';

/** Around a screen that is only for logged-in customers: whoever logs out on it leaves it. */
export function Protected({ children }: { children: ReactNode }) {
  const { navigate } = useNavigation();
  const isGuest = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && !user.isLoggedIn);
  // A login that has lapsed opens above it, and brings the customer back.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isGuest && isFocused) navigate(SCREENS.POST_LOGOUT);
  }, [isFocused, isGuest, navigate]);
  return children;
}
