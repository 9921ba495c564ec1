import type { IAnswer } from '@/core/http';
import { type ConsultOutcome, SLOTS_FULL_MESSAGE } from '@/stores/appointments';

/** How a booking or a move went, for the host of the slots to tell. */
export interface BookingOutcome {
  /** The whole answer, after a success alone. */
  data: IAnswer | null;
  message: string;
  isError: boolean;
}

export const NO_OUTCOME: BookingOutcome = { data: null, message: '', isError: false };

/** Takes nothing for a call that failed. */
export const toBookingOutcome = (outcome?: ConsultOutcome): BookingOutcome =>
  outcome?.kind === 'accepted'
    ? { ...NO_OUTCOME, data: outcome.answer }
    : { data: null, message: outcome?.kind === 'slotFull' ? SLOTS_FULL_MESSAGE : '', isError: true };
