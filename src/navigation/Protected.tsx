import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { hydrateUnknownUser, useRawUserStore } from '@/session/user';

/** Around a screen on which customers log out: the app then starts anew, as it does for a guest who comes here. */
export function Protected({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const isGuest = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && !user.isLoggedIn);
  // A login that has lapsed opens above it, and brings the customer back.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isGuest || !isFocused) return;
    // Whom a launch without an answer has taken for a guest would be led away each time.
    void hydrateUnknownUser();
    navigation.navigate(SCREENS.POST_LOGOUT);
  }, [isFocused, isGuest, navigation]);
  return children;
}
