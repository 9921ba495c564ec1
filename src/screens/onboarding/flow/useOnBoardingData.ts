import { useEffect, useEffectEvent } from 'react';

import { useEventSwitch } from '@/actions';
import { logError } from '@/core/errors/logError';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { type OnBoardingFlowId, useOnBoardingFlowStore } from '@/stores/onboarding-flow';
import { EVENT_MAP, triggerAnalyticsEvents } from '@/utils/analytics';

import { fetchFlow, flowTypeOf, type IFlow } from './flowRequest';
import { isOverSkeleton } from './isOverSkeleton';

/** Fetches the flow that is asked for. Until it is there, the one before it runs on. */
export function useOnBoardingData(flowId: OnBoardingFlowId | undefined): IFlow | null {
  const flow = useOnBoardingFlowStore(({ flowData }) => flowData as IFlow | null);
  const { onEventSwitch } = useEventSwitch();
  const askedType = flowTypeOf(flowId);
  const missingType = askedType === flowTypeOf(flow?.flowId) ? '' : askedType;

  const handleFetchData = useEffectEvent(async (signal: AbortSignal) => {
    triggerAnalyticsEvents(EVENT_MAP.GROWTH_ON_BOARDING_VIEWED, { Type: missingType });
    const fetched = await fetchFlow(flowId!).catch((error: unknown) => logError(error, { context: 'fetchFlow' }));
    const store = useOnBoardingFlowStore.getState();
    if (signal.aborted || flowTypeOf(store.flowId) !== missingType) return;
    if (fetched) return store.setFlowData(fetched);
    if (fetched === null && !isOverSkeleton()) {
      // As before, so that it can be asked for again.
      useOnBoardingFlowStore.setState({ flowId: (store.flowData as IFlow | null)?.flowId });
      return;
    }
    void onEventSwitch('APP_NAV', pathTo(SCREENS.ROOT));
    store.resetFlowData();
  });
  useEffect(() => {
    if (!missingType) return undefined;
    const request = new AbortController();
    void handleFetchData(request.signal);
    return () => request.abort();
  }, [missingType]);

  return flow;
}
