import { isPlainObject, omit } from 'es-toolkit';

import { openLink } from '@/core/navigation/linkEvents';
import { namedRoute } from '@/core/navigation/namedRoute';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import type { Destination } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { restart } from '@/platform/app';
import { branch } from '@/platform/marketing/branch';
import { checkIsLoggedIn } from '@/session/user';
import { checkIfLinkIsBranchDeepLink } from '@/utils/links';

import type { ActionData, IActionTable } from '../actionTable';
import { goBack } from '../goBack';
import { routeBehindLogin } from '../routeBehindLogin';

/** Routes that hold screens of their own. */
const NAVIGATORS: readonly unknown[] = [SCREENS.ROOT, SCREENS.AUTH, SCREENS.HABIT_NAVIGATION_STACK];

/** The screen that the data names. All other fields are its parameters, also for a screen inside a navigator. */
export function readRoute({ path, shouldReplace: _replaces, ...params }: ActionData): Destination | undefined {
  if (!params.screen || !NAVIGATORS.includes(path)) return namedRoute(path, params);
  const inner = { ...omit(params, ['screen', 'params']), ...(isPlainObject(params.params) && params.params) };
  return namedRoute(path, { ...params, params: inner });
}

function needRoute(data: ActionData): Destination {
  const route = readRoute(data);
  if (!route) throw new Error('No screen has this name.');
  return route;
}

function open(data: ActionData): void {
  const { name, params } = needRoute(data);
  if (data.shouldReplace) navigationRef.dispatch(RouteActions.replace(name, params));
  else navigate(name, params);
}

function openBehindLogin(data: ActionData): void {
  if (checkIsLoggedIn()) return open(data);
  const { name, params } = routeBehindLogin(needRoute(data));
  navigate(name, params);
}

function openDeepLink({ url }: ActionData): void {
  if (typeof url !== 'string' || !url) return;
  if (checkIfLinkIsBranchDeepLink(url)) branch.openLink(url);
  else openLink({ url });
}

/** Before the first screen there is nowhere to go from. */
const whenReady = (go: (data: ActionData) => void) => (data: ActionData) => {
  if (navigationRef.isReady()) go(data);
};

export const navigationActions: IActionTable = {
  APP_NAV: whenReady(open),
  APP_AUTH_NAV: whenReady(openBehindLogin),
  RESET_NAV_STACK: whenReady((data) =>
    navigationRef.resetRoot({ index: 0, routes: [readRoute(data) ?? { name: SCREENS.ROOT }] }),
  ),
  NAVIGATE_BACK: whenReady(() => goBack(navigationRef)),
  OPEN_DEEPLINK: openDeepLink,
  RESTART_APP: restart,
};
