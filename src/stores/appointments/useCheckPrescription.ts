import { useCallback, useRef, useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { flag, list, openRecord, record, type Shaped } from '@/core/shape';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { mapDates, slotDate } from './slotRecords';

export const checkPrescriptionAnswer = openRecord({
  /** A valid prescription covers the categories. */
  prescriptionAvailable: flag,
  /** A doctor can call right now. */
  iaAvailable: flag,
  availableSlots: record({ data: list(slotDate) }),
});
export type CheckPrescriptionAnswer = Shaped<typeof checkPrescriptionAnswer>;

/** Null after a failure. */
async function askForCoverage(categories: readonly string[], language: string) {
  try {
    const { data } = await postResource(API_URL.CHECK_PRESCRIPTIONS, { categories, language });
    return checkPrescriptionAnswer(data);
  } catch (error) {
    apiErrorToastAndEvent({ error });
    return null;
  }
}

/** Whether the customer has a prescription for some categories, and when a doctor could write one. */
export function useCheckPrescription() {
  const [checkPrescriptionData, setAnswer] = useState<CheckPrescriptionAnswer>();
  const [isLoadingCheckPrescriptionData, setIsLoading] = useState(false);
  const isInitialCheckPrescriptionCallMade = useRef(false);
  const lastCall = useRef(0);

  // Owners run it from effects that depend on it.
  const checkPrescription = useCallback(async (categories: readonly string[], language = ''): Promise<void> => {
    lastCall.current += 1;
    const call = lastCall.current;
    setIsLoading(true);
    const answer = await askForCoverage(categories, language);
    isInitialCheckPrescriptionCallMade.current = true;
    if (call !== lastCall.current) return;
    if (answer !== null) setAnswer(answer);
    setIsLoading(false);
  }, []);

  const state = {
    checkPrescriptionData,
    transformedSlots: mapDates(checkPrescriptionData?.availableSlots?.data),
    isLoadingCheckPrescriptionData,
    isInitialCheckPrescriptionCallMade,
  };
  return [state, { checkPrescription, resetCheckPrescriptionData: () => setAnswer(undefined) }] as const;
}
