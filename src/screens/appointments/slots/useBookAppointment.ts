/*
 * Turns a partial booking and the stored user into a complete request body, sends it, and keeps a
 * loading flag up meanwhile. Failures are logged and become `undefined`, so callers check the
 * result and need no catch for a failed request.
 */
import { getCurrentBrand } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { type UserRecord, useRawUserStore } from '@/session/user';
import { CONSULTATION_MODE, type ConsultOutcome, requestBooking } from '@/stores/appointments';

import { useBusy } from './useBusy';

const MINUTES_OF_A_SLOT = 10;

export interface IBooking {
  date?: string;
  slot?: string;
  categories?: readonly string[];
  language?: string;
  slot_time_period?: number;
  source_id?: string;
  doctor_id?: string;
  /** The answers to the follow-up questions. */
  fu_ques?: object;
  /** A call right away. */
  immediate?: boolean;
}

/**
 * Fields with `||` treat an empty string or 0 like a missing value: a `slot_time_period` of 0 is
 * sent as 10, and a language of '' as English. Fields with `??` replace only null and undefined.
 */
const bookingBody = (booking: IBooking, user: UserRecord) => ({
  date: booking.date ?? '',
  slot: booking.slot ?? '',
  mode: CONSULTATION_MODE,
  brand: getCurrentBrand(),
  phone: user.phoneNumber,
  email: user.email,
  patient_name: `${user.firstName} ${user.lastName}`,
  category: booking.categories ?? [],
  language: booking.language || 'English',
  slot_time_period: booking.slot_time_period || MINUTES_OF_A_SLOT,
  source: 'DA',
  source_id: booking.source_id || user.id,
  user_id: user.id,
  doctor_id: booking.doctor_id ?? '',
  FU_ques: booking.fu_ques ?? {},
  immediate: booking.immediate ?? false,
  app: true,
});
export type BookAppointmentRequest = ReturnType<typeof bookingBody>;

/** Books for the slots and the instant call. What the customer is told is the caller's business. */
export function useBookAppointment() {
  const [isLoading, whileLoading] = useBusy();

  /** Resolves to nothing after a failure. */
  function bookAppointment(booking: IBooking = {}): Promise<ConsultOutcome | undefined> {
    // The user is read from the store at the moment of booking, so the component neither
    // subscribes to the store nor sends a user from an earlier render.
    const body: BookAppointmentRequest = bookingBody(booking, useRawUserStore.getState().user);
    return whileLoading(requestBooking(body)).catch((error: unknown): undefined => {
      logError(error);
    });
  }

  return [{ isLoading }, { bookAppointment }] as const;
}
