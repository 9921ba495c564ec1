import { isEmptyObject, isPlainObject, omit, pickBy } from 'es-toolkit';

import type { RouteName } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { textOf } from '@/lumo/src/utils/serverData';

/** How a screen asks for the login. */
export interface ILoginParams {
  /** Where somebody known goes afterwards, and somebody new. */
  loginNavigationRoute?: RouteName;
  signUpNavigationRoute?: RouteName;
  /** For that screen. */
  navigationRouteParams?: object;
  authParams?: object;
  fromPage?: string;
  setPrevPageAsInterstitial?: boolean;
  /** "true" leads to `loginNavigationRoute` in any case, also whoever is logged in already. */
  frwdIfLogdIn?: string;
  /** The login only makes way again for the screen that asked. */
  shouldSkipSignUpOrLoginNavigation?: boolean;
  /** A consultation that was chosen before the login, and the product whose page it was. */
  selectedId?: unknown;
  IASelected?: unknown;
  urlKey?: string;
}

const OWN_PARAMS = [
  'loginNavigationRoute',
  'signUpNavigationRoute',
  'navigationRouteParams',
  'authParams',
  'fromPage',
  'setPrevPageAsInterstitial',
  'frwdIfLogdIn',
  'shouldSkipSignUpOrLoginNavigation',
] as const;

/** What a caller of the login asks for. */
export interface ILoginRequest {
  /** Where somebody known goes afterwards. */
  loginRoute: string;
  /** Where somebody new goes. */
  signUpRoute: string;
  /** For that screen; nothing leaves the parameters of one that is open already. */
  params?: Readonly<Record<string, unknown>>;
  /** The first of the two as the caller named it, for the reports. */
  source?: string;
  /** The login only makes way again for the screen that asked. */
  isReturning: boolean;
  /** On to `loginRoute` in any case, also for whoever is logged in already. */
  isForwarding: boolean;
  isFromConsult: boolean;
  /** The screen below would only send a guest here again. */
  isAboveInterstitial: boolean;
}

const recordFrom = (value: unknown) => (isPlainObject(value) ? value : {});

/** Routes may name the login with parameters from links and servers. */
export function readLoginRequest(routeParams: object = {}): ILoginRequest {
  const asked: Readonly<Record<string, unknown>> = { ...routeParams };
  const [loginRoute, signUpRoute] = [textOf(asked.loginNavigationRoute), textOf(asked.signUpNavigationRoute)];
  const params = pickBy(
    { ...recordFrom(asked.authParams), ...recordFrom(asked.navigationRouteParams), ...omit(asked, OWN_PARAMS) },
    (value) => value !== undefined,
  );
  return {
    loginRoute: loginRoute || SCREENS.HOME,
    signUpRoute: signUpRoute || SCREENS.HOME,
    source: loginRoute || undefined,
    params: isEmptyObject(params) ? undefined : params,
    isReturning: asked.shouldSkipSignUpOrLoginNavigation === true,
    isForwarding: asked.frwdIfLogdIn === 'true',
    isFromConsult: asked.fromPage === 'CONSULT',
    isAboveInterstitial: asked.setPrevPageAsInterstitial === true,
  };
}
