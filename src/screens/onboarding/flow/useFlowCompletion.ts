import { delay } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';

import { logError } from '@/core/errors/logError';
import { setIsOnBoardingSeenInStorage } from '@/navigation/first-screen/seenFlows';
import { watchCustomer } from '@/session/customer';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

import { useStepActions, withInput } from '../steps/useStepActions';
import { flowTypeOf, type IFlow } from './flowRequest';

const PAUSE = 1000;
const NOT_SKIPPED = { enableSkip: false, skipEntireFlow: false };

/** Android may draw the app anew over the same store. */
const completed = new WeakSet<IFlow>();

/** Once the last step is behind: a flow that was asked for by a text counts as seen, and the closing actions run. */
export function useFlowCompletion(flow: IFlow | null, currentStep: number): void {
  const { runStepActions } = useStepActions();

  const complete = useEffectEvent(async ({ flowId: ownId, onCompleteCallbackAction }: IFlow) => {
    const { flowId: idInForce, flowContext, skipOnboardingData } = useOnBoardingFlowStore.getState();
    const actions = onCompleteCallbackAction.map((action) => {
      const { actionName, actionData } = withInput(action, { eventData: { ...(skipOnboardingData ?? NOT_SKIPPED) } });
      const ownEvent = actionName === 'TRIGGER_EVENTS' && { eventData: actionData?.eventData };
      return { actionName, actionData: { ...actionData, ...flowContext, ...ownEvent } };
    });
    const isStillTheirs = watchCustomer();
    // Not after a skip of the whole flow, which empties the id, nor for a flow that has been asked for meanwhile.
    if (idInForce === ownId)
      await setIsOnBoardingSeenInStorage(ownId).catch((error: unknown) => logError(error, { context: 'seenFlow' }));
    await delay(PAUSE);
    if (!isStillTheirs()) return;

    const { flowId, resetFlowData } = useOnBoardingFlowStore.getState();
    // Another flow may have been asked for meanwhile.
    if ([flowTypeOf(ownId), ''].includes(flowTypeOf(flowId))) resetFlowData();
    void runStepActions(actions);
  });

  const finished = flow && currentStep >= flow.widgetOrder.length ? flow : null;
  useEffect(() => {
    if (!finished || completed.has(finished)) return;
    completed.add(finished);
    void complete(finished);
  }, [finished]);
}
