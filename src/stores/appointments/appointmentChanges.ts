import { isEqual } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import { toast } from '@/core/toast';
import { change, type IChange, refetchPageInFront } from '@/session/changes';
import { watchCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

import { requestUserContent } from './consult-home/requestUserContent';
import {
  BOOKING_FAILED_MESSAGE,
  type BookingAttempt,
  CANCELLING_REFUSED_MESSAGE,
  MOVING_FAILED_MESSAGE,
  reportConsultFailure,
  SLOTS_FULL_MESSAGE,
} from './consultFailures';
import {
  type ConsultOutcome,
  requestBooking,
  requestCancellation,
  requestFutureAppointment,
  requestReschedule,
  type RescheduleAppointmentRequest,
} from './consultRequests';

// Of a failure the customer has been told, and the page in front shows how things stand.

/** All of the customer's appointments, as the consult tab lists them. */
export async function listAppointments() {
  const { actionCards = [] } = await requestUserContent({ types: 'NUDGE', version: 'v5' });
  return actionCards.flatMap(({ details }) => (details?.appointmentId ? [details] : []));
}

interface ISlotRequest extends Pick<IChange, 'isMade'> {
  api: string;
  ask: () => Promise<ConsultOutcome>;
  /** For when there is no answer. */
  failureText: string;
}

/** The slots' addresses give no reason for a no that would help a customer. */
async function takeSlot({ api, ask, failureText, isMade }: ISlotRequest): Promise<BookingAttempt> {
  const isTheirs = watchCustomer();
  const last: { attempt: BookingAttempt } = { attempt: { kind: 'failed', error: new Error('No answer') } };
  const outcome = await change({
    what: 'appointments',
    async request() {
      const attempt = await ask().catch((error: unknown) =>
        reportConsultFailure({ error, api, toastMsg: failureText, showToast: false }),
      );
      last.attempt = attempt;
      if (attempt.kind === 'failed') throw attempt.error;
      return { ...attempt.answer, status: attempt.kind === 'accepted' };
    },
    refetch: refetchPageInFront,
    isMade,
    failureText() {
      if (last.attempt.kind === 'slotFull') return SLOTS_FULL_MESSAGE;
      return last.attempt.kind === 'refused' ? BOOKING_FAILED_MESSAGE : failureText;
    },
  });
  if (!isTheirs()) return { kind: 'failed', error: new CustomerLeftError() };
  return outcome === 'done' && last.attempt.kind !== 'accepted'
    ? { kind: 'accepted', answer: { status: true }, appointment: {} }
    : last.attempt;
}

/** For a customer without an appointment: the app lets nobody book a second one. */
export const bookAppointment = (body: object): Promise<BookingAttempt> =>
  takeSlot({
    api: API_URL.BOOK_APPOINTMENT,
    ask: () => requestBooking(body),
    failureText: BOOKING_FAILED_MESSAGE,
    async isMade() {
      const next = await requestFutureAppointment();
      return next?.scheduledAppointAvailable === true;
    },
  });

export async function moveAppointment(body: RescheduleAppointmentRequest): Promise<BookingAttempt> {
  const find = async () => (await listAppointments()).find((it) => it.scheduleToken === body.schedule_token);
  let before: Awaited<ReturnType<typeof find>>;
  const attempt = await takeSlot({
    api: API_URL.RESCHEDULE_APPOINTMENT,
    async ask() {
      before = await find().catch(() => undefined);
      return requestReschedule(body);
    },
    failureText: MOVING_FAILED_MESSAGE,
    isMade: async () => before !== undefined && !isEqual(before, await find()),
  });
  if (attempt.kind === 'accepted') toast('success', 'Your appointment has been rescheduled');
  return attempt;
}

/** Resolves to whether it is cancelled. */
export async function cancelAppointment(appointmentId: string): Promise<boolean> {
  const outcome = await change({
    what: 'appointments',
    async request() {
      const { kind, answer } = await requestCancellation({
        patientId: useRawUserStore.getState().user.id,
        appointmentId,
      });
      return { ...answer, status: kind === 'accepted' };
    },
    refetch: refetchPageInFront,
    isMade: async () => !(await listAppointments()).some((it) => it.appointmentId === appointmentId),
    failureText: CANCELLING_REFUSED_MESSAGE,
  });
  if (outcome === 'done') toast('success', 'Your appointment has been cancelled');
  return outcome === 'done';
}
