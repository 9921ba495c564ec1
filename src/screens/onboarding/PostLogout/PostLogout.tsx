import { useEffect, useEffectEvent } from 'react';

import { useAppActions } from '@/actions';
import { useAppConfigStore } from '@/config/appConfig';
import { SCREENS } from '@/core/navigation/screenNames';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import type { IScreenProps } from '@/navigation/routeTable';
import { useReFetchAppConfig } from '@/session/launch-fetches';

const PAUSE = 1000;

/** Where somebody who has logged out starts anew, as a guest. */
export function PostLogout({ navigation }: IScreenProps) {
  const { handleRefetchAppConfig } = useReFetchAppConfig('PostLogout');
  const { handleAppAction } = useAppActions();

  const startAnew = useEffectEvent((flowId = '', action = '', actionData = {}) => {
    // First of all: an action that opens nothing mustn't leave the customer here.
    navigation.reset({ index: 0, routes: [{ name: SCREENS.ROOT }] });
    if (flowId && action) void handleAppAction({ action, actionData: { type: flowId, ...actionData } });
  });
  useEffect(() => {
    // As configured for the customer who leaves.
    const { flowId, action, actionData } = useAppConfigStore.getState().appConfig?.postLogoutAppNav ?? {};
    void handleRefetchAppConfig();
    const timer = setTimeout(() => startAnew(flowId, action, actionData), PAUSE);
    return () => clearTimeout(timer);
  }, [handleRefetchAppConfig]);

  return <FeedAppShell />;
}
