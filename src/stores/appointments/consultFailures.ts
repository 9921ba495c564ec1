import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import type { ConsultOutcome } from './consultRequests';

export const SLOTS_FULL_MESSAGE = 'All Slots are full';
export const BOOKING_FAILED_MESSAGE =
  'Something went wrong while booking an appointment. Please select another slot or try again after sometime.';

export const MOVING_FAILED_MESSAGE = 'Some error has occurred, Please try again!';

/** A call without an answer. The customer has been told. */
export interface IFailedCall {
  kind: 'failed';
  error: unknown;
}

/** `reason` is the app's own, for what it hasn't even sent. */
export type BookingAttempt = (ConsultOutcome & { reason?: string }) | IFailedCall;

interface IFailure {
  error: unknown;
  api: string;
  toastMsg?: string;
  showToast?: boolean;
}

export function reportConsultFailure({ showToast = true, ...failure }: IFailure): IFailedCall {
  apiErrorToastAndEvent({ ...failure, showToast, event: 'DA Error (LUMO)', triggerAnalytics: true });
  return { kind: 'failed', error: failure.error };
}
