import { useEffect, useEffectEvent } from 'react';
import { create } from 'zustand';

import { routeBehindLogin } from '@/actions';
import { logError } from '@/core/errors/logError';
import { RouteActions } from '@/core/navigation/routeActions';
import type { Destination } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord } from '@/core/shape';
import { textOf } from '@/lumo/src/utils/serverData';
import { isLoggedInOnThisPhone, readTarget, tradeToken } from '@/navigation/links';
import type { IScreenProps } from '@/navigation/routeTable';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { hydrateUser } from '@/session/user';

import { leaveFor } from '../leaveFor';

/** One link a run may log somebody in. */
const trade = create(() => ({ isMade: false }));

/** Resolves to whether the back end has taken the token. It may take one that logs nobody in. */
async function spend(token: string): Promise<boolean> {
  if (!token || trade.getState().isMade) return false;
  trade.setState({ isMade: true });
  try {
    await tradeToken(token);
    return true;
  } catch (error) {
    logError(error, { context: 'getAppTokenSetting' });
    return false;
  }
}

function readLinkedRoute(linkParams: unknown): Destination {
  const { appScreen, nestedScreen, screen = nestedScreen, ...fields } = anyRecord(linkParams) ?? {};
  const target = { ...fields, screen: textOf(appScreen) || SCREENS.ROOT, nestedScreen: textOf(screen) };
  const { name, params } = readTarget(target) ?? { name: SCREENS.ROOT };
  return { name, params: { ...params, handleUserHydration: true } } as Destination;
}

/** Logs the customer in with the token of a link that they have followed, and goes on to where it leads. */
export function AutoLogin(screen: IScreenProps): null {
  const { handleRefetchAppConfig } = useReFetchAppConfig('BaseScreenProcessing');

  const open = useEffectEvent(async () => {
    const { token, navigationRouteParams }: Readonly<Record<string, unknown>> = { ...screen.route.params };
    const target = readLinkedRoute(navigationRouteParams);
    const wasLoggedIn = await isLoggedInOnThisPhone();
    const isSpent = !wasLoggedIn && (await spend(textOf(token)));
    if (isSpent) await Promise.all([handleRefetchAppConfig(), hydrateUser({ source: 'Auto Login' })]);
    const { name, params } = wasLoggedIn || isSpent ? target : routeBehindLogin(target);
    leaveFor(screen, RouteActions.replace(name, params));
  });
  useEffect(() => void open(), []);

  return null;
}
