import type { NavigationAction } from '@react-navigation/native';

import { goBack } from '@/actions';
import type { IScreenProps } from '@/navigation/routeTable';

/** Makes way for the screen that `action` opens, and for the one below when the app doesn't have that screen. */
export function leaveFor({ navigation, route }: IScreenProps, action?: NavigationAction): void {
  const isOpen = () => navigation.getState().routes.some(({ key }) => key === route.key);
  // With a target it is this screen that goes, also when another one has opened above it.
  if (action && isOpen()) navigation.dispatch({ ...action, target: navigation.getState().key });
  if (isOpen()) goBack(navigation);
}
