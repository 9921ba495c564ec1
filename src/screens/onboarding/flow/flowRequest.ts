import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { anyRecord, filledList, filledText, needed, orElse, record, type Shaped, table, text } from '@/core/shape';
import type { OnBoardingFlowId } from '@/stores/onboarding-flow';

import { step, stepAction, stepActions } from '../steps/step';

const flowRequest = record({ type: filledText, activityType: filledText, deepLink: stepAction });

/** Empty while no flow is asked for. */
export function flowTypeOf(flowId: OnBoardingFlowId | undefined): string {
  const { type, activityType } = flowRequest(flowId) ?? {};
  return text(flowId) ?? type ?? activityType ?? '';
}

/** The action that opens what the customer was headed for. */
export const deepLinkOf = (flowId: OnBoardingFlowId | undefined) => flowRequest(flowId)?.deepLink;

export const onboardingFlow = record({
  widgetOrder: needed(filledList(text)),
  widgets: orElse(table(step), {}),
  onCompleteCallbackAction: stepActions,
});

/** As the store holds it. A skip empties the flow's id, so the flow itself remembers what was asked for. */
export type IFlow = Shaped<typeof onboardingFlow> & { flowType: string };

/** Rejects also for a refusal, and for a flow without steps. */
export async function fetchFlow(flowId: OnBoardingFlowId): Promise<IFlow> {
  const { isError, message, data } = await postResource(API_URL.ON_BOARDING, anyRecord(flowId) ?? { type: flowId });
  const flow = onboardingFlow(data);
  if (isError || !flow) throw new Error(message || 'The flow has no steps.');
  return { ...flow, flowType: flowTypeOf(flowId) };
}
