/*
 * Moves the current appointment to another slot. The inner hook sends the request, keeps the raw
 * answer and reports it to analytics. The outer one builds the body, turns the result into an
 * outcome for rendering, and reports a second event when a pending order is tied to the
 * appointment.
 */
import { useState } from 'react';

import type { IAnswer } from '@/core/http';
import {
  bookedAppointment,
  type ConsultOutcome,
  type IMove,
  moveAppointment,
  type RescheduleAppointmentRequest,
  rescheduleBody,
  useAppointmentDetails,
  usePendingAppointmentAnalytics,
} from '@/stores/appointments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { type BookingOutcome, NO_OUTCOME, toBookingOutcome } from './bookingOutcome';
import { useBusy } from './useBusy';

/** The reports count every answer, whatever it says, and all of them under hair. */
function reportAnswer({ data }: IAnswer, appointmentId?: string): void {
  // An answer without an appointment is reported with blanks. With a date of 'Mon' and times
  // '10:00' and '10:10', the slot reads 'Mon,  10:00 to 10:10'.
  const { appointmentDate = '', slotStartTime = '', slotEndTime = '' } = bookedAppointment(data) ?? {};
  analytics.push({ appointmentId });
  analytics.trigger(EVENT_MAP.APPOINTMENT_RESCHEDULED, {
    Category: 'hair',
    Language: '',
    IA: false,
    Slot_Selected: `${appointmentDate},  ${slotStartTime} to ${slotEndTime}`,
  });
}

function useRescheduleAppointmentAPI() {
  const { appointmentId } = useAppointmentDetails().state;
  const [response, setResponse] = useState<Partial<IAnswer>>({});
  const [isLoading, whileLoading] = useBusy();

  /** Resolves to nothing after a failure. */
  async function rescheduleAppointment(body: RescheduleAppointmentRequest): Promise<ConsultOutcome | undefined> {
    const attempt = await whileLoading(moveAppointment(body));
    // A failed attempt has no answer to keep, so the earlier response stays and nothing is
    // reported.
    if (attempt.kind === 'failed') return undefined;
    setResponse(attempt.answer);
    reportAnswer(attempt.answer, appointmentId);
    return attempt;
  }

  return [{ response, isLoading }, { rescheduleAppointment }] as const;
}

/** Moves an appointment to what `SlotsComponent` has handed to its host. */
export function useRescheduleAppointment() {
  const { appointmentDetails: details } = useAppointmentDetails().state;
  const [{ isLoading: isRescheduleInProgress }, api] = useRescheduleAppointmentAPI();
  const { onRescheduleConfirm } = usePendingAppointmentAnalytics().actions;
  const [rescheduleAppointmentData, setData] = useState(NO_OUTCOME);

  async function rescheduleAppointment(move: IMove = {}): Promise<BookingOutcome> {
    // Built once, so that the analytics below report the same language, date and slot as the
    // request.
    const body = rescheduleBody(move);
    const outcome = toBookingOutcome(await api.rescheduleAppointment(body));
    // The outcome is stored for rendering and also returned, so a caller can act on it without
    // waiting for the next render.
    setData(outcome);
    // A refused, full or failed move must not be reported as a confirmed one, so errors leave
    // here.
    if (outcome.isError) return outcome;

    // Without details, or without a pending order, the move is complete and just this event is
    // left out. A pending order without a category is reported with an empty one.
    if (details?.pendingOrderAppointmentAvailable) {
      const category = details.pendingOrderAppointment?.category ?? '';
      onRescheduleConfirm(category, body.language, body.immediate, body.appointment_date, body.slot);
    }
    return outcome;
  }

  return { state: { rescheduleAppointmentData, isRescheduleInProgress }, actions: { rescheduleAppointment } };
}
