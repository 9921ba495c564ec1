import { isEqual } from 'es-toolkit';

import { anyRecord, text } from '@/core/shape';
import type { LinkFields, ReadLink } from '@/navigation/routeTable';

/** These screens lead on. What a link may not open itself, it can't have opened by them either. */

export function linkToLogin(link: LinkFields, readLink: ReadLink) {
  const { loginNavigationRoute, signUpNavigationRoute, frwdIfLogdIn, fromPage, ...fields } = link;
  function read(name: unknown) {
    const target = readLink(name, fields);
    // A login that leads to itself would never end.
    return target?.name === 'Auth' ? undefined : target;
  }
  const [afterLogin, afterSignUp] = [read(loginNavigationRoute), read(signUpNavigationRoute)];
  const navigationRouteParams = (afterLogin ?? afterSignUp)?.params;
  const params = {
    frwdIfLogdIn: text(frwdIfLogdIn),
    fromPage: text(fromPage),
    loginNavigationRoute: afterLogin?.name,
    // Both get the same parameters, and each allows only its own.
    signUpNavigationRoute: isEqual(afterSignUp?.params, navigationRouteParams) ? afterSignUp?.name : undefined,
    navigationRouteParams,
  };
  return { name: 'Auth', params } as const;
}

export function linkBehindLogin({ target = 'Root', targetScreen, ...fields }: LinkFields, readLink: ReadLink) {
  const next = readLink(target, targetScreen ? { ...fields, screen: targetScreen } : fields);
  return next && ({ name: 'AuthCheck', params: { ...next.params, target: next.name } } as const);
}

export function linkBehindGetApp({ postAuthScreen = 'Home', ...fields }: LinkFields, readLink: ReadLink) {
  const next = readLink(postAuthScreen, fields);
  return next && ({ name: 'GetApp', params: { ...next.params, postAuthScreen: next.name } } as const);
}

/**
 * A login by a token could be one as somebody else. Only the link service brings a record, which no web address can
 * hold.
 */
export function linkWithToken({ token, navigationRouteParams }: LinkFields) {
  const link = anyRecord(navigationRouteParams);
  return link && ({ name: 'AutoLogin', params: { token: text(token), navigationRouteParams: link } } as const);
}
