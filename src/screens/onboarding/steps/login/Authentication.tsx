/*
 * Runs the login as one step of the onboarding flow: it puts the step's data into the auth store,
 * draws the current page inside AuthFlow and finishes once the user is logged in. The pages never
 * call onComplete; the container reacts to isLoggedIn in the user store, so a customer who is
 * logged in from the start finishes too.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useBackKey } from '@/navigation/useBackKey';
import { hydrateUnknownUser, useRawUserStore } from '@/session/user';

import { type StepProps, stepView } from '../step';
import { AuthDetailsStep } from './AuthDetailsStep';
import { AuthFlow } from './AuthFlow';
import { AuthOtp } from './AuthOtp';
import { PhoneNumberStep } from './PhoneNumberStep';
import { authSteps } from './shape';
import { useAuthStore, useAuthStoreCurrentStepsData } from './useAuthStore';
import { useHeldBackActions } from './useHeldBackActions';

/** Logs the customer in or signs them up. The back end says after each call which step follows. */
export const Authentication = stepView(authSteps, AuthenticationContainer);

function AuthenticationContainer({ data, onComplete }: StepProps<typeof authSteps>) {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const { stepsData, setStepsData, reset, back } = useAuthStore();
  const { currentStep } = useAuthStoreCurrentStepsData();
  const { runHeldBackActions } = useHeldBackActions();

  useEffect(() => void hydrateUnknownUser(), []);
  useLayoutEffect(() => setStepsData(data), [data, setStepsData]);
  // Also after a skip: the next login begins with the number.
  useEffect(() => reset, [reset]);

  // As an effect event it sees the latest onComplete, while the effect depends on isLoggedIn
  // alone. The held-back actions are not awaited.
  const complete = useEffectEvent(() => {
    void runHeldBackActions();
    reset();
    onComplete?.();
  });
  useEffect(() => {
    if (isLoggedIn) complete();
  }, [isLoggedIn]);

  useBackKey(back, currentStep !== 'PHONE');

  // Draws nothing until the layout effect has stored this step's own data.
  if (isLoggedIn || stepsData !== data) return null;
  return (
    <AuthFlow currentStep={currentStep} onBackPress={() => back()}>
      {currentStep === 'PHONE' && <PhoneNumberStep />}
      {currentStep === 'DETAILS' && <AuthDetailsStep />}
      {currentStep === 'OTP' && <AuthOtp />}
    </AuthFlow>
  );
}
