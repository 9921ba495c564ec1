import { type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';

import type { IPayer } from './payRun';

const WAITING_SCREENS: readonly string[] = [SCREENS.PAYMENT_LOADING_SCREEN, SCREENS.CRED_PAY];
/** A payment may go on from the page where it began to these, and its outcome closes them. */
const PAYMENT_SCREENS: readonly string[] = [
  ...WAITING_SCREENS,
  SCREENS.PAYMENT_INTERSTITIAL,
  SCREENS.CHECKOUT_PAYMENT,
  SCREENS.CARD_PAYMENT,
  SCREENS.NO_COST_EMI_PAYMENT,
  SCREENS.NET_BANKING_PAYMENT,
];
/** They end by putting another screen in their place, which would take the thank-you flow with it. */
const PASSING_SCREENS: readonly string[] = [SCREENS.BASE_SCREEN, SCREENS.BASE_SCREEN_PROCESSING, SCREENS.AUTH];

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
const waitingScreens = () => rootState()?.routes.filter(({ name }) => WAITING_SCREENS.includes(name)) ?? [];

/** One that another page covers keeps nobody waiting. */
export const isWaitingScreenInFront = (): boolean => WAITING_SCREENS.includes(rootState()?.routes.at(-1)?.name ?? '');

/** Whether the launch and the login are over. */
export function hasArrived(): boolean {
  const top = rootState()?.routes.at(-1);
  return top !== undefined && !PASSING_SCREENS.includes(top.name);
}

/** On the tabs nobody is in the middle of anything, and the others are empty once the order is placed. */
const SCREENS_OPEN_TO_THANKS: readonly string[] = [
  SCREENS.ROOT,
  SCREENS.CART,
  SCREENS.PAYMENT_INTERSTITIAL,
  SCREENS.CHECKOUT_PAYMENT,
];
export const isOpenToThanks = (): boolean => SCREENS_OPEN_TO_THANKS.includes(rootState()?.routes.at(-1)?.name ?? '');

/** Also one that another screen covers. */
export function closeScreen(key?: string): void {
  const { routes = [], key: target } = rootState() ?? {};
  if (routes.some((open) => open.key === key)) navigationRef.dispatch({ ...RouteActions.pop(), source: key, target });
}

export const closeWaitingScreens = (): void => waitingScreens().forEach(({ key }) => closeScreen(key));

interface IRoute {
  key?: string;
  state?: NavigationState | PartialState<NavigationState>;
}

const holds = ({ key, state }: IRoute, routeKey: string): boolean =>
  key === routeKey || (state?.routes.some((inner) => holds(inner, routeKey)) ?? false);

/** The screens above this one, which may be a tab. Nothing when it isn't open. */
function findScreensAbove(routeKey = '') {
  const routes = rootState()?.routes ?? [];
  const place = routes.findIndex((route) => holds(route, routeKey));
  return place < 0 ? undefined : routes.slice(place + 1);
}

/** Whether the customer is still where this payment began, or on the payment's own screens above it. */
export const isInFront = ({ isThere, routeKey }: IPayer): boolean =>
  isThere() && (findScreensAbove(routeKey)?.every(({ name }) => PAYMENT_SCREENS.includes(name)) ?? false);

export function closeScreensAbove({ routeKey }: IPayer): void {
  const above = findScreensAbove(routeKey)?.length ?? 0;
  if (above > 0) navigationRef.dispatch({ ...RouteActions.pop(above), target: rootState()?.key });
}
