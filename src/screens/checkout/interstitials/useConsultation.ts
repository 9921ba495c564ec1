import { uniq } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';

import { useRawUserStore } from '@/session/user';
import { type CheckPrescriptionAnswer, useCheckPrescription } from '@/stores/appointments';
import type { CartRecord } from '@/stores/cart';

/** The slots of the first time range, for the events of the checkout. */
function listFirstSlots(answer?: CheckPrescriptionAnswer): string {
  const slots = answer?.availableSlots?.data?.[0]?.times[0]?.data?.slots ?? [];
  return slots.map(({ data }) => data).join(',') || 'NA';
}

/** What is known by now of the consultation that the cart needs. Nobody waits for the answer. */
export function useConsultation({ hasRx = false, rxCategories = [] }: CartRecord['rxStatus']) {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const [{ checkPrescriptionData: answer }, { checkPrescription }] = useCheckPrescription();
  const isNeeded = hasRx && isLoggedIn;
  const categories = uniq(rxCategories);

  // Each answer about the cart brings a new list of the same categories.
  const question = isNeeded ? categories.join() : null;
  const ask = useEffectEvent(() => void checkPrescription(categories));
  useEffect(() => {
    if (question !== null) ask();
  }, [question]);

  return {
    prescriptionAvailable: answer?.prescriptionAvailable ?? false,
    iaAvailable: answer?.iaAvailable ?? false,
    appointmentAvailable: isNeeded,
    slotsAvailable: listFirstSlots(answer),
    // A slot is chosen in the cart, which this way passes by.
    slotsChosen: undefined,
  };
}
