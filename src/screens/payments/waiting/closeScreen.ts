import { goBack } from '@/actions';
import { RouteActions } from '@/core/navigation/routeActions';
import type { IScreenProps } from '@/navigation/routeTable';

/** Removes this very screen, also when another one has opened above it, and no other when it is gone already. */
export function closeScreen({ navigation, route }: IScreenProps): void {
  const { key, routes } = navigation.getState();
  if (!routes.some((open) => open.key === route.key)) return;
  if (routes.length === 1) goBack(navigation);
  else navigation.dispatch({ ...RouteActions.pop(), source: route.key, target: key });
}
