import { useEffect, useEffectEvent } from 'react';

import { routeBehindLogin } from '@/actions';
import { logError } from '@/core/errors/logError';
import { RouteActions } from '@/core/navigation/routeActions';
import type { Destination } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord } from '@/core/shape';
import Loading from '@/lumo/src/components/common/Loading';
import { textOf } from '@/lumo/src/utils/serverData';
import { isLoggedInOnThisPhone, readTarget, tradeToken } from '@/navigation/links';
import type { IScreenProps } from '@/navigation/routeTable';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { hydrateUser } from '@/session/user';

import { leaveFor } from '../leaveFor';

/** A token is good for one login, so a link that is followed again has nothing to offer. */
let lastToken = '';

async function logIn(token: string): Promise<boolean> {
  if (!token || token === lastToken) return false;
  lastToken = token;
  try {
    return await tradeToken(token);
  } catch (error) {
    logError(error, { context: 'getAppTokenSetting' });
    return false;
  }
}

function readLinkedRoute(linkParams: unknown): Destination {
  const { appScreen, screen, nestedScreen = screen, ...fields } = anyRecord(linkParams) ?? {};
  const target = { ...fields, screen: textOf(appScreen) || SCREENS.ROOT, nestedScreen: textOf(nestedScreen) };
  return readTarget(target) ?? { name: SCREENS.ROOT };
}

/** Logs the customer in with the token of a link that they have followed, and goes on to where it leads. */
export function AutoLogin(screen: IScreenProps) {
  const { handleRefetchAppConfig } = useReFetchAppConfig('BaseScreenProcessing');

  const open = useEffectEvent(async () => {
    const { token, navigationRouteParams }: Readonly<Record<string, unknown>> = { ...screen.route.params };
    const target = readLinkedRoute(navigationRouteParams);
    const wasLoggedIn = await isLoggedInOnThisPhone();
    const isLoggedIn = wasLoggedIn || (await logIn(textOf(token)));
    if (isLoggedIn && !wasLoggedIn)
      await Promise.all([handleRefetchAppConfig(), hydrateUser({ source: 'Auto Login' })]);
    const { name, params } = isLoggedIn ? target : routeBehindLogin(target);
    leaveFor(screen, RouteActions.replace(name, params));
  });
  useEffect(() => void open(), []);

  return <Loading isLoading />;
}
