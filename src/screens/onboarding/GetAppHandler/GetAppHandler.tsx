import { useEffect, useEffectEvent } from 'react';

import { useAppConfigStore } from '@/config/appConfig';
import { namedRoute } from '@/core/navigation/namedRoute';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import Loading from '@/lumo/src/components/common/Loading';
import { textOf } from '@/lumo/src/utils/serverData';
import type { IScreenProps } from '@/navigation/routeTable';
import { hydrateUser } from '@/session/user';

import { leaveFor } from '../leaveFor';

/** Learns anew who the customer is, who may have logged in elsewhere, and opens the screen that they want. */
export function GetAppHandler(screen: IScreenProps) {
  const open = useEffectEvent(async () => {
    const { postAuthScreen, ...params }: Readonly<Record<string, unknown>> = { ...screen.route.params };
    if (useAppConfigStore.getState().appConfig?.isGetAppRoute) await hydrateUser({ source: 'Get App Handler' });
    const route = namedRoute(textOf(postAuthScreen) || SCREENS.HOME, params);
    leaveFor(screen, route && RouteActions.popTo(route.name, route.params));
  });
  useEffect(() => void open(), []);
  return <Loading isLoading mayLeave />;
}
