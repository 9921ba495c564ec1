import get from 'es-toolkit/compat/get';
import { useEffect, useEffectEvent } from 'react';

import { routeBehindLogin } from '@/actions';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { textOf } from '@/lumo/src/utils/serverData';
import type { IScreenProps } from '@/navigation/routeTable';
import { checkIsLoggedIn, hydrateUser } from '@/session/user';

export interface IHomeLink {
  /** Whoever opened the link may have logged in elsewhere. */
  hydrateUser?: unknown;
  openWebView?: unknown;
  redirectURL?: unknown;
  queries?: unknown;
}

/** The habits' own pages need to know the customer. */
function routeOfWebPage({ redirectURL, queries }: IHomeLink) {
  const url = textOf(redirectURL);
  if (!url.includes('habit')) return { name: SCREENS.WEBPAGE, params: { url } };
  return routeBehindLogin({ name: SCREENS.WEBPAGE, params: { url, trackerCode: get(queries, 'type'), from: 'HABIT' } });
}

/** Links to web pages come by way of the home page, which then lies below them. */
export function useLinkedPage({ navigation, route: { params } }: IScreenProps): void {
  const follow = useEffectEvent(async () => {
    const { hydrateUser: isLoginUnsure, openWebView, redirectURL, queries, ...others }: IHomeLink = params ?? {};
    const opensPage = openWebView && redirectURL;
    if (!isLoginUnsure && !opensPage) return;
    // Gone before all else, so that no return to the home page follows the link again.
    navigation.replaceParams(others);
    if (isLoginUnsure && !checkIsLoggedIn()) await hydrateUser({ source: 'Feed Page' });
    if (!opensPage) return;
    const page = routeOfWebPage({ redirectURL, queries });
    navigation.dispatch(RouteActions.navigate(page.name, page.params));
  });
  useEffect(() => void follow(), [params]);
}
