import { useEffect, useEffectEvent } from 'react';

import { routeBehindLogin } from '@/actions';
import { namedRoute } from '@/core/navigation/namedRoute';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import Loading from '@/lumo/src/components/common/Loading';
import { textOf } from '@/lumo/src/utils/serverData';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';

import { leaveFor } from '../leaveFor';

function readTarget(routeParams: object = {}) {
  const { target, targetScreen, ...params }: Readonly<Record<string, unknown>> = { ...routeParams };
  return namedRoute(textOf(target) || SCREENS.ROOT, targetScreen ? { screen: targetScreen, params } : params);
}

/** For links and actions that lead to a screen behind the login. */
export function AuthCheck(screen: IScreenProps) {
  // Until then a customer of the last run looks like a guest.
  const isUserKnown = useRawUserStore(({ isUserHydration, user }) => !isUserHydration || user.isLoggedIn);
  const decide = useEffectEvent(() => {
    const target = readTarget(screen.route.params);
    const route = target && routeBehindLogin(target);
    leaveFor(screen, route && RouteActions.replace(route.name, route.params));
  });
  useEffect(() => {
    if (isUserKnown) decide();
  }, [isUserKnown]);
  return <Loading isLoading mayLeave />;
}
