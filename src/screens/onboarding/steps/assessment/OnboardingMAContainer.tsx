import { partition } from 'es-toolkit';
import { useRef } from 'react';

import { useAuthStore } from '../login/useAuthStore';
import { type IStepAction, type StepProps, stepView } from '../step';
import { useStepActions, withInput } from '../useStepActions';
import { OnboardingMA } from './OnboardingMA';
import { onboardingMA } from './shape';
import type { FinishStep, IClaim } from './useMiniAssessmentScreen';

const heldBack = (action: IStepAction, claim?: IClaim) => ({
  ...(action.type === 'claimForm' ? withInput(action, { endpointBody: { ...claim } }) : action),
  action: action.actionName,
});

function Container({ data, stepData, flowId = '', onComplete }: StepProps<typeof onboardingMA>) {
  const { runStepActions } = useStepActions();
  const isFinished = useRef(false);

  const finish: FinishStep = async (extras = {}, { claimForm } = {}) => {
    // The footer link, a question's button and the final report can each ask for it.
    if (isFinished.current) return;
    isFinished.current = true;
    const [later, now] = partition(data.actions, ({ postLogin }) => postLogin === true);
    const running = runStepActions(now, { endpointBody: extras });
    useAuthStore.getState().setActionsPostLogin(later.map((action) => heldBack(action, claimForm)));
    await running;
    onComplete?.();
  };

  return <OnboardingMA {...data} stepData={stepData} flowId={flowId} onComplete={finish} onGiveUp={onComplete} />;
}

/** A category, then a few questions on it. The form is claimed once the customer has logged in. */
export const OnboardingMAContainer = stepView(onboardingMA, Container);
