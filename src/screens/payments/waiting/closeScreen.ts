import { StackActions } from '@react-navigation/native';

import { goBack } from '@/actions';
import type { IScreenProps } from '@/navigation/routeTable';

/** Removes this very screen, also when another one has opened above it, and no other when it is gone already. */
export function closeScreen({ navigation, route }: IScreenProps): void {
  const { key, routes } = navigation.getState();
  if (!routes.some((open) => open.key === route.key)) return;
  if (routes.length === 1) goBack(navigation);
  else navigation.dispatch({ ...StackActions.pop(), source: route.key, target: key });
}
