import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import {
  anyRecord,
  converted,
  filledList,
  filledText,
  needed,
  orElse,
  record,
  type Shaped,
  table,
  text,
} from '@/core/shape';
import type { OnBoardingFlowId } from '@/stores/onboarding-flow';

import { step, stepActions } from '../steps/step';
import { ON_BOARDING_WIDGET_MAP } from '../steps/widgetMap';

const flowRequest = record({ type: filledText, activityType: filledText });

/** Empty while no flow is asked for. */
export function flowTypeOf(flowId: OnBoardingFlowId | undefined): string {
  const { type, activityType } = flowRequest(flowId) ?? {};
  return text(flowId) ?? type ?? activityType ?? '';
}

/** "ANIMATION" plays in the animation overlay. */
const stepToShow = converted(step, (sent) =>
  sent.type === 'ANIMATION' || Object.hasOwn(ON_BOARDING_WIDGET_MAP, sent.type) ? sent : undefined,
);

export const onboardingFlow = record({
  widgetOrder: needed(filledList(text)),
  widgets: orElse(table(stepToShow), {}),
  onCompleteCallbackAction: stepActions,
});

/** As the store holds it. A skip empties the store's id, so the flow itself remembers by which it was asked for. */
export type IFlow = Shaped<typeof onboardingFlow> & { flowId: OnBoardingFlowId };

/** Resolves to nothing for a flow without steps. */
export async function fetchFlow(flowId: OnBoardingFlowId): Promise<IFlow | null> {
  const { isError, message, data } = await postResource(API_URL.ON_BOARDING, anyRecord(flowId) ?? { type: flowId });
  if (isError) throw new Error(message);
  const flow = onboardingFlow(data);
  return flow ? { ...flow, flowId } : null;
}
