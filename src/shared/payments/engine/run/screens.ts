import { type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';

const WAITING_SCREENS: readonly string[] = [SCREENS.PAYMENT_LOADING_SCREEN, SCREENS.CRED_PAY];
/** They end by putting another screen in their place, which would take the thank-you flow with it. */
const PASSING_SCREENS: readonly string[] = [SCREENS.BASE_SCREEN, SCREENS.BASE_SCREEN_PROCESSING, SCREENS.AUTH];

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
const waitingScreens = () => rootState()?.routes.filter(({ name }) => WAITING_SCREENS.includes(name)) ?? [];

export const isWaitingScreenOpen = (): boolean => waitingScreens().length > 0;

/** Whether the launch and the login are over. */
export function hasArrived(): boolean {
  const top = rootState()?.routes.at(-1);
  return top !== undefined && !PASSING_SCREENS.includes(top.name);
}

export function closeWaitingScreens(): void {
  for (const { key } of waitingScreens()) {
    navigationRef.dispatch({ ...RouteActions.pop(), source: key, target: rootState()?.key });
  }
}

interface IRoute {
  key?: string;
  state?: NavigationState | PartialState<NavigationState>;
}

const holds = ({ key, state }: IRoute, routeKey: string): boolean =>
  key === routeKey || (state?.routes.some((inner) => holds(inner, routeKey)) ?? false);

/** The screen may be a tab. */
export function closeScreensAbove(routeKey: string | undefined): void {
  const state = rootState();
  if (!state || !routeKey) return;
  const place = state.routes.findIndex((route) => holds(route, routeKey));
  if (place >= 0 && place < state.index) {
    navigationRef.dispatch({ ...RouteActions.pop(state.index - place), target: state.key });
  }
}
