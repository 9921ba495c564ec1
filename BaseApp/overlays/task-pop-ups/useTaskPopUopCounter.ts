/*
 * Keeps the count of a counter pop-up and hands it to the submission, both as the input of the
 * actions and for their event. It starts at zero, and the button stays disabled until it is above
 * that.
 */
import { useState } from 'react';

import { showToast } from '@/core/toast';
import type { ITaskPopUpCounterProps } from '@/stores/overlays/popUpShapes';

import { useTaskSubmission } from './useTaskSubmission';

export function useTaskPopUopCounter(popUp: ITaskPopUpCounterProps) {
  const { incrementBy, decrementBy, maxCounterLimit, toastMessage } = popUp;
  const [counter, setCounter] = useState(0);
  const [state, actions] = useTaskSubmission(popUp, { counter }, { counter });
  const disableIncrementCounter = counter >= maxCounterLimit;

  // The floor matters when the step is larger than the count: 2 less 5 gives 0, not -3.
  const handleDecrementCounter = () => setCounter((count) => Math.max(count - decrementBy, 0));
  function handleIncrementCounter(): void {
    // At the limit a press only brings the toast. Below it the step is cut: 8 plus 5 under a limit
    // of 10 gives 10.
    if (disableIncrementCounter) showToast({ type: 'good', text1: toastMessage });
    else setCounter((count) => Math.min(count + incrementBy, maxCounterLimit));
  }

  return [
    { ...state, counter, disableIncrementCounter, isSubmitButtonDisabled: counter <= 0 },
    { ...actions, handleDecrementCounter, handleIncrementCounter },
  ] as const;
}
