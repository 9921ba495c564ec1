/*
 * Asks whether there is a prescription for given categories, and hands out the latest answer
 * together with its slots keyed by date and time range. `useLatestAnswer` decides which answer
 * counts and holds it; the hook adds the reporting of failures and a ref that tells whether a
 * first check has ended.
 */
import { useCallback, useRef } from 'react';

import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import type { IFailedCall } from './consultFailures';
import { type CheckPrescriptionAnswer, requestPrescriptionCheck } from './consultRequests';
import { mapDates } from './slotRecords';
import { useLatestAnswer } from './useLatestAnswer';

/**
 * Turns a rejection into a value, so `checkPrescription` resolves after a failure too.
 */
function logFailure(error: unknown): IFailedCall {
  apiErrorToastAndEvent({ error });
  return { kind: 'failed', error };
}

/** Whether the customer has a prescription for some categories, and when a doctor could write one. */
export function useCheckPrescription() {
  const { data, isLoading, ask, forget } = useLatestAnswer<CheckPrescriptionAnswer>();
  const isInitialCheckPrescriptionCallMade = useRef(false);

  // Owners run it from effects that depend on it.
  const checkPrescription = useCallback(
    async (categories: readonly string[], language = ''): Promise<void> => {
      // `finally` runs on success and failure alike, and before `ask` stores the outcome, so the
      // render that follows already finds the ref true.
      const request = requestPrescriptionCheck(categories, language).finally(() => {
        isInitialCheckPrescriptionCallMade.current = true;
      });
      await ask(request, logFailure);
    },
    [ask],
  );

  const state = {
    checkPrescriptionData: data,
    transformedSlots: mapDates(data?.availableSlots?.data),
    isLoadingCheckPrescriptionData: isLoading,
    isInitialCheckPrescriptionCallMade,
  };
  return [state, { checkPrescription, resetCheckPrescriptionData: forget }] as const;
}
