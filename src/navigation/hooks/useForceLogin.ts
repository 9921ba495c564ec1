import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

import { SCREENS } from '@/core/navigation/screenNames';
import { checkIsLoggedIn } from '@/session/user';

/** Sends whoever is not logged in from a screen to the login, and back afterwards. */
export function useForceLogin() {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  /** `selectedId` and `IASelected` are a consultation slot that was chosen before the login. */
  return (screen?: keyof typeof SCREENS | '', selectedId?: unknown, IASelected?: unknown, urlKey?: string): void => {
    if (checkIsLoggedIn()) return;
    if (!screen) return navigate(SCREENS.AUTH);
    const routes = { signUpNavigationRoute: SCREENS[screen], loginNavigationRoute: SCREENS[screen] };
    const slot = selectedId || IASelected ? { selectedId, IASelected, urlKey } : {};
    navigate(SCREENS.AUTH, { ...routes, ...slot });
  };
}
