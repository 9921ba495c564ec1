/*
 * Decides, without side effects, where a form link or a link to a site page goes. Both wait until
 * the login has been read; only the page needs a login, while the form link acts for guests too.
 */
import { isEmptyObject } from 'es-toolkit';

import { SCREENS } from '@/core/navigation/screenNames';
import type { IExit } from '@/navigation/hooks';

import type { IVisitor } from '../useVisitor';

export interface IFormLink {
  action?: string;
  actionData?: Readonly<Record<string, unknown>>;
}

export function formLinkStep({ isKnown }: IVisitor, { action, actionData = {} }: IFormLink): 'wait' | 'act' | 'tabs' {
  if (!isKnown) return 'wait';
  return action && !isEmptyObject(actionData) ? 'act' : 'tabs';
}

/** None while the customer isn't known. */
export function formPageExit({ isKnown, isLoggedIn }: IVisitor, url: string): IExit | undefined {
  if (!isKnown) return undefined;
  if (isLoggedIn) return { route: SCREENS.WEBPAGE, params: { url, from: 'LUMO', type: 'WebPage' } };
  const here = SCREENS.FORM_CART_AND_REPORT_INTERSTITIAL;
  // The login gets this screen's name along with `url`, with which the screen can decide again
  // afterwards.
  const params = { signUpNavigationRoute: here, loginNavigationRoute: here, navigationRouteParams: { url } };
  return { route: SCREENS.AUTH, params };
}
