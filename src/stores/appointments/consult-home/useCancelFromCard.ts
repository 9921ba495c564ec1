/*
 * Sends cancellations and turns each outcome into a boolean, with a toast for a refusal or a
 * failed call. Different appointments can be cancelled side by side, while a repeated request for
 * the same one is turned away.
 */
import { useRef, useState } from 'react';

import { toast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { CANCELLING_REFUSED_MESSAGE } from '../consultFailures';
import { requestCancellation } from '../consultRequests';

async function cancel(payload: { appointmentId: string }): Promise<boolean> {
  try {
    const { kind } = await requestCancellation({ patientId: useRawUserStore.getState().user.id, ...payload });
    if (kind === 'refused') toast('warning', CANCELLING_REFUSED_MESSAGE);
    return kind === 'accepted';
  } catch (error) {
    apiErrorToastAndEvent({ error, showToast: true });
    return false;
  }
}

/** Cancels any of a page's appointments. A customer whose doctor still waits for them hears of it. */
export function useCancelFromCard() {
  const [callsUnderWay, setCallsUnderWay] = useState(0);
  const asked = useRef(new Set<string>());

  /** True when this call has cancelled it. */
  async function cancelAppointment(payload: { appointmentId: string }): Promise<boolean> {
    // A ref changes at once, so a second press before the next drawing is caught too. It gets
    // false, although the first call may still succeed.
    if (asked.current.has(payload.appointmentId)) return false;
    asked.current.add(payload.appointmentId);
    // A count rather than a flag: when one of two calls ends, it goes from 2 to 1 and `isLoading`
    // stays true.
    setCallsUnderWay((count) => count + 1);
    const isCancelled = await cancel(payload);
    // `cancel` catches its failures, so this is reached after them as well, and the customer can
    // try again.
    asked.current.delete(payload.appointmentId);
    setCallsUnderWay((count) => count - 1);
    return isCancelled;
  }

  return [{ isLoading: callsUnderWay > 0 }, { cancelAppointment }] as const;
}
