import { useNavigation } from '@react-navigation/native';

import type { RouteName } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { checkIsLoggedIn } from '@/session/user';

type ScreenKey = {
  [Key in keyof typeof SCREENS]: (typeof SCREENS)[Key] extends RouteName ? Key : never;
}[keyof typeof SCREENS];

/** Sends whoever is not logged in from a screen to the login, and back afterwards. */
export function useForceLogin() {
  const { navigate } = useNavigation();
  /** `selectedId` and `IASelected` are a consultation slot that was chosen before the login. */
  return (screen?: ScreenKey | '', selectedId?: unknown, IASelected?: unknown, urlKey?: string): void => {
    if (checkIsLoggedIn()) return;
    if (!screen) return navigate(SCREENS.AUTH);
    const routes = { signUpNavigationRoute: SCREENS[screen], loginNavigationRoute: SCREENS[screen] };
    const slot = selectedId || IASelected ? { selectedId, IASelected, urlKey } : {};
    navigate(SCREENS.AUTH, { ...routes, ...slot });
  };
}
