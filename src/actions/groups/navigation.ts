import { StackActions } from '@react-navigation/native';
import { isPlainObject, omit } from 'es-toolkit';

import { openLink } from '@/core/navigation/linkEvents';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { textOf } from '@/lumo/src/utils/serverData';
import { restart } from '@/platform/app';
import { branch } from '@/platform/marketing/branch';
import { checkIsLoggedIn } from '@/session/user';
import { checkIfLinkIsBranchDeepLink } from '@/utils/links';

import type { ActionData, IActionTable } from '../actionTable';
import { goBack } from '../goBack';
import { routeBehindLogin } from '../routeBehindLogin';

/** Routes that hold screens of their own. */
const NAVIGATORS: readonly string[] = [SCREENS.ROOT, SCREENS.AUTH, SCREENS.HABIT_NAVIGATION_STACK];

/** The screen that the data names. All other fields are its parameters, also for a screen inside a navigator. */
export function readRoute(data: ActionData) {
  const name = textOf(data.path);
  const params = omit(data, ['path', 'shouldReplace']);
  if (!params.screen || !NAVIGATORS.includes(name)) return { name, params };
  const inner = { ...omit(params, ['screen', 'params']), ...(isPlainObject(params.params) && params.params) };
  return { name, params: { ...params, params: inner } };
}

function open(data: ActionData): void {
  const { name, params } = readRoute(data);
  if (data.shouldReplace) navigationRef.dispatch(StackActions.replace(name, params));
  else navigationRef.navigate(name, params);
}

function openBehindLogin(data: ActionData): void {
  if (checkIsLoggedIn()) return open(data);
  const { name, params } = routeBehindLogin(readRoute(data));
  navigationRef.navigate(name, params);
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
  RESET_NAV_STACK: whenReady((data) => navigationRef.resetRoot({ index: 0, routes: [readRoute(data)] })),
  NAVIGATE_BACK: whenReady(() => goBack(navigationRef)),
  OPEN_DEEPLINK: openDeepLink,
  RESTART_APP: restart,
};
