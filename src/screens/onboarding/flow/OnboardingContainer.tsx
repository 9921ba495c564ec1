import { useEffect, useEffectEvent } from 'react';

import { useEventSwitch } from '@/actions';
import { useCurrentScreen } from '@/navigation/state';
import { useBackKey } from '@/navigation/useBackKey';
import { exit } from '@/platform/app';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';
import { useAnimationOverlayStore } from '@/stores/overlays';
import { EVENT_MAP } from '@/utils/analytics';

import type { IStep } from '../steps/step';
import { flowTypeOf, type IFlow } from './flowRequest';
import { isOverSkeleton } from './isOverSkeleton';
import { OnboardingFlow, PassOver } from './OnboardingFlow';
import { useFlowCompletion } from './useFlowCompletion';
import { useOnBoardingData } from './useOnBoardingData';

/** Runs the flow that the store names, a step at a time, over all screens. */
export function OnboardingContainer() {
  const flowId = useOnBoardingFlowStore((state) => state.flowId);
  const currentStep = useOnBoardingFlowStore((state) => state.currentStep);
  const flow = useOnBoardingData(flowId);
  useFlowCompletion(flow, currentStep);
  if (!flow || currentStep >= flow.widgetOrder.length) return null;
  return <CurrentStep key={`${flowTypeOf(flow.flowId)}-${currentStep}`} flow={flow} place={currentStep} />;
}

function CurrentStep({ flow, place }: { flow: IFlow; place: number }) {
  const { onEventSwitch } = useEventSwitch();
  const id = flow.widgetOrder[place]!;
  const step = Object.hasOwn(flow.widgets, id) ? flow.widgets[id] : undefined;

  // A double press or a late answer would jump over the next step, perhaps the login.
  function isCurrent(): boolean {
    const { flowData, currentStep } = useOnBoardingFlowStore.getState();
    return flowData === flow && currentStep === place;
  }

  function moveOn(): void {
    if (isCurrent()) useOnBoardingFlowStore.getState().moveToNextStep();
  }

  function skip({ type, enableSkip, skipEntireFlow }: IStep): void {
    if (!isCurrent()) return;
    const eventData = { stepId: type, flowId: flow.flowId, enableSkip, skipEntireFlow };
    void onEventSwitch('TRIGGER_EVENTS', { eventName: EVENT_MAP.ON_BOARDING_SKIP, eventData });
    if (!enableSkip || !skipEntireFlow) moveOn();
    else useOnBoardingFlowStore.getState().skipOnboarding(flow, { enableSkip, skipEntireFlow });
  }

  // Unanswered, the back key would move the screens under the flow. A step with a way back listens later, so it is asked first.
  useBackKey(exit, !!step);

  // The screen that waits may open later, for the same flow.
  const isAwaited = useCurrentScreen(isOverSkeleton);
  if (!step) return isAwaited ? <PassOver onPass={moveOn} /> : null;
  if (step.type === 'ANIMATION') return <AnimationStep step={step} onEnd={moveOn} />;
  return <OnboardingFlow flowId={flow.flowId} stepData={step} onMoveToNextStep={moveOn} onSkip={() => skip(step)} />;
}

function AnimationStep({ step, onEnd }: { step: IStep; onEnd: () => void }) {
  // A copy, so that a step that stands twice in a row plays twice.
  const play = useEffectEvent(() => useAnimationOverlayStore.getState().setAnimationData({ ...step.data }, onEnd));
  useEffect(() => play(), []);
  return null;
}
