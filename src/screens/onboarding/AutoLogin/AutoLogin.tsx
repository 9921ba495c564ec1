import { StackActions } from '@react-navigation/native';
import { isPlainObject, omit } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';

import { routeBehindLogin } from '@/actions';
import { logError } from '@/core/errors/logError';
import { SCREENS } from '@/core/navigation/screenNames';
import Loading from '@/lumo/src/components/common/Loading';
import { textOf } from '@/lumo/src/utils/serverData';
import { isLoggedInOnThisPhone, tradeToken } from '@/navigation/links';
import type { IScreenProps } from '@/navigation/routeTable';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { hydrateUser } from '@/session/user';

import { leaveFor } from '../leaveFor';
import { routeTo } from '../routeTo';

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

function readTarget(linkParams: unknown) {
  const link = isPlainObject(linkParams) ? linkParams : {};
  const { appScreen, screen, nestedScreen = screen } = link;
  const params = omit(link, ['appScreen', 'screen', 'nestedScreen', 'token', 'userLogin']);
  return routeTo(textOf(appScreen) || SCREENS.ROOT, nestedScreen, params);
}

/** Logs the customer in with the token of a link that they have followed, and goes on to where it leads. */
export function AutoLogin(screen: IScreenProps) {
  const { handleRefetchAppConfig } = useReFetchAppConfig('BaseScreenProcessing');

  const open = useEffectEvent(async () => {
    const { token, navigationRouteParams }: Readonly<Record<string, unknown>> = { ...screen.route.params };
    const target = readTarget(navigationRouteParams);
    const wasLoggedIn = await isLoggedInOnThisPhone();
    const isLoggedIn = wasLoggedIn || (await logIn(textOf(token)));
    if (isLoggedIn && !wasLoggedIn)
      await Promise.all([handleRefetchAppConfig(), hydrateUser({ source: 'Auto Login' })]);
    const { name, params } = isLoggedIn ? target : routeBehindLogin(target);
    leaveFor(screen, StackActions.replace(name, params));
  });
  useEffect(() => void open(), []);

  return <Loading isLoading />;
}
