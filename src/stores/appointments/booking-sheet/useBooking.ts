/*
 * Sends a confirmed choice either to the owner's `moveAppointment` or to `onBookSlot`, then sorts
 * the attempt that comes back. `book` lets one run through at a time and starts `submit`, which
 * awaits the attempt and hands it to `finish`. `finish` informs the owner through its optional
 * callbacks and the sheet through `onBooked` or `onNotBooked`.
 */
import { omit } from 'es-toolkit';
import { useRef, useState } from 'react';

import { readFailure } from '@/core/http';

import { obstacleIn } from '../appointmentChanges';
import { BOOKING_FAILED_MESSAGE, type BookingAttempt, SLOTS_FULL_MESSAGE } from '../consultFailures';
import { useBookSlotsData } from '../useBookSlotsData';
import { useFutureAppointments } from '../useFutureAppointments';
import type { AppointmentSheetOptions, IAppointmentChoice, IBookSlotsPayload } from './types';

const MINUTES_OF_A_SLOT = 10;

export const payloadOf = (choice: IAppointmentChoice, doctorId = ''): IBookSlotsPayload => ({
  ...omit(choice, ['time']),
  slot_time_period: MINUTES_OF_A_SLOT,
  doctor_id: doctorId,
});

interface ISheet {
  onBooked: () => void;
  /** The slots on show may be out of date. */
  onNotBooked: () => void;
}

/** Takes a confirmed choice to the back end, one at a time, and tells the customer and the owner how it went. */
export function useBooking(options: AppointmentSheetOptions, sheet: ISheet) {
  const [{ loadingFutureAppointments }, { checkFutureAppointments }] = useFutureAppointments();
  const [, { onBookSlot }] = useBookSlotsData();
  const [isBooking, setIsBooking] = useState(false);
  // Two presses can fall before the next drawing.
  const isRunning = useRef(false);

  /** False when there is nobody left to tell. */
  function reportFailure(choice: IAppointmentChoice, error: unknown): boolean {
    const { status, answer, message, hasCustomerLeft } = readFailure(error);
    // With the customer gone, neither the owner's error event nor `onNotBooked` runs.
    if (hasCustomerLeft) return false;
    // `||` rather than `??`, so that an empty message in the answer also gives way to the general
    // one.
    options.genericAppointmentErrorEvent?.(choice, { status, message: answer?.message || message });
    return true;
  }

  function finish(choice: IAppointmentChoice, attempt: BookingAttempt): void {
    if (attempt.kind === 'accepted') {
      options.genericAppointmentBookedEvent?.(choice, attempt.appointment);
      sheet.onBooked();
      if (options.genericShouldRefetch) options.genericRefetchCallback?.();
    } else if (attempt.kind === 'failed') {
      if (reportFailure(choice, attempt.error)) sheet.onNotBooked();
    } else {
      // No `status` goes with these, since no call failed. A full slot has its fixed text;
      // otherwise the attempt's own `reason` comes before the general message.
      const message = attempt.kind === 'slotFull' ? SLOTS_FULL_MESSAGE : (attempt.reason ?? BOOKING_FAILED_MESSAGE);
      options.genericAppointmentErrorEvent?.(choice, { message });
      sheet.onNotBooked();
    }
  }

  async function submit(choice: IAppointmentChoice): Promise<void> {
    options.genericAppointmentSubmitEvent?.(choice);
    // A move returns here, so the look at future appointments below is made for new bookings only.
    if (options.moveAppointment) return finish(choice, await options.moveAppointment(choice));

    const attempt = await onBookSlot(payloadOf(choice, options.doctorId), async () => {
      const next = await checkFutureAppointments({ showToast: false });
      // Thrown rather than returned, so that a failed check isn't taken for a customer without an
      // obstacle.
      if (next.kind === 'failed') throw next.error;
      return obstacleIn(next.data);
    });
    finish(choice, attempt);
  }

  function book(choice: IAppointmentChoice): void {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBooking(true);
    // `finally` frees the sheet for the next press even when an owner's callback throws.
    void submit(choice).finally(() => {
      isRunning.current = false;
      setIsBooking(false);
    });
  }

  return { book, isBooking, loadingFutureAppointments };
}
