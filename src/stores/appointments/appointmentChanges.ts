/*
 * Books, moves and cancels appointments, each as one "appointments" change run by the session's
 * change function. Booking and moving share takeSlot, which turns the answer into a BookingAttempt
 * and chooses the text for a failure. Each change also brings an isMade check that looks at the
 * back end's present state, by the list of appointments or by the next appointment. The names
 * given to moves and cancellations let any page see that one is under way.
 */
import { API_URL } from '@/config/apiUrl';
import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import { change, type IChange, LOOK_UP, refetchPageInFront, useIsChanging } from '@/session/changes';
import { watchCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { SORRY } from '@/utils/errors/apiErrorToastAndEvent';

import type { FutureAppointment } from './appointmentRecords';
import { APPOINTMENT_EXISTS_TOAST_MESSAGE, PENDING_ORDER_APPOINTMENT_TOAST_MESSAGE } from './booking-sheet/constants';
import { requestUserContent } from './consult-home/requestUserContent';
import {
  BOOKING_FAILED_MESSAGE,
  type BookingAttempt,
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
  const content = await requestUserContent({ types: 'NUDGE', version: 'v5' }, LOOK_UP);
  // An empty list in place of this error would make the check after a cancellation take the
  // appointment for gone.
  if (!content) throw new Error('The answer has no content.');
  // Cards without an appointmentId are left out, since they stand for no appointment.
  return (content.actionCards ?? []).flatMap(({ details }) => (details?.appointmentId ? [details] : []));
}

const UNHEARD = 'We got no answer. Please look at your appointments before you try again.';

/**
 * The change and the hook below have to build the same string, or a running move would go
 * unnoticed.
 */
const moveOf = (scheduleToken = '') => `move of ${scheduleToken}`;
const cancellationOf = (appointmentId = '') => `cancellation of ${appointmentId}`;

/** Whether an appointment is being cancelled or moved, whichever page the customer has begun it on. */
export function useIsAppointmentChanging(appointment: { appointmentId?: string; scheduleToken?: string }): boolean {
  const isCancelling = useIsChanging('appointments', cancellationOf(appointment.appointmentId));
  const isMoving = useIsChanging('appointments', moveOf(appointment.scheduleToken));
  return isCancelling || isMoving;
}

/** Why the customer can't book another one. */
export function obstacleIn(next?: FutureAppointment): string | undefined {
  // Comes first, so a booked appointment is the one named when an order is waiting as well.
  if (next?.scheduledAppointAvailable) return APPOINTMENT_EXISTS_TOAST_MESSAGE;
  return next?.pendingOrderAppointmentAvailable ? PENDING_ORDER_APPOINTMENT_TOAST_MESSAGE : undefined;
}

/** The same, asked anew. Rejects when nobody can tell. */
const findBookingObstacle = async () => obstacleIn(await requestFutureAppointment(LOOK_UP));

type SlotChange = Omit<IChange, 'what' | 'request' | 'refetch' | 'failureText'>;

interface ISlotRequest extends SlotChange {
  api: string;
  ask: () => Promise<ConsultOutcome>;
  /** For an answer that says no: these addresses give no reason that would help a customer. */
  refusalText: string;
  /** For a call that failed, in place of the back end's words. */
  failureText?: string;
}

/**
 * The attempt's starting value, which remains if the request never runs.
 */
const NO_ANSWER: BookingAttempt = { kind: 'failed', error: new Error('No answer') };

async function takeSlot({
  api,
  ask,
  prepare,
  refusalText,
  failureText,
  ...details
}: ISlotRequest): Promise<BookingAttempt> {
  // Taken before the first wait, so that it is bound to the customer who began the change.
  const isTheirs = watchCustomer();
  // change returns just an outcome. The callbacks leave the details here, for the failure text and
  // for the result at the end.
  const last: { attempt: BookingAttempt; obstacle?: string } = { attempt: NO_ANSWER };
  const outcome = await change({
    ...details,
    what: 'appointments',
    async prepare() {
      // An empty text counts as no obstacle.
      last.obstacle = (await prepare?.()) || undefined;
      return last.obstacle;
    },
    async request() {
      // Turns a thrown error into an attempt, so that it is recorded before its error is thrown on
      // to change.
      const attempt = await ask().catch((error: unknown) =>
        reportConsultFailure({ error, api, toastMsg: failureText, showToast: false }),
      );
      last.attempt = attempt;
      if (attempt.kind === 'failed') throw attempt.error;
      // A refusal or a full slot doesn't throw: it goes on as an answer with status false, and
      // without the back end's message.
      return { ...attempt.answer, message: undefined, status: attempt.kind === 'accepted' };
    },
    refetch: refetchPageInFront,
    failureText(reason) {
      // A full slot has its own text, whatever the caller passed. For a failed call the caller's
      // text comes before the reason, and SORRY is the last resort.
      if (last.attempt.kind === 'slotFull') return SLOTS_FULL_MESSAGE;
      return last.attempt.kind === 'refused' ? refusalText : failureText || reason || SORRY;
    },
  });
  // If the customer has changed meanwhile, the result is withheld, even an accepted one.
  if (!isTheirs()) return { kind: 'failed', error: new CustomerLeftError() };
  const { attempt, obstacle } = last;
  // The change counts as done though no accepted answer came back. Callers get an acceptance with
  // empty records, so they can't rely on a field being there.
  if (outcome === 'done' && attempt.kind !== 'accepted') return { kind: 'accepted', answer: {}, appointment: {} };
  // The obstacle goes first; otherwise the caller would get the "No answer" placeholder instead of
  // the reason.
  return obstacle ? { kind: 'refused', answer: {}, reason: obstacle } : attempt;
}

/** For a customer without an appointment: the app lets nobody book a second one. */
export const bookAppointment = (body: object, prepare?: IChange['prepare']): Promise<BookingAttempt> =>
  takeSlot({
    wish: { about: 'booking', value: body },
    api: API_URL.BOOK_APPOINTMENT,
    prepare,
    ask: () => requestBooking(body),
    refusalText: BOOKING_FAILED_MESSAGE,
    unheardText: UNHEARD,
    doneText: 'Your appointment is booked.',
    // Rests on the customer having had no appointment before: an obstacle found now is taken for
    // the new booking.
    isMade: async () => (await findBookingObstacle()) !== undefined,
  });

export const moveAppointment = (body: RescheduleAppointmentRequest): Promise<BookingAttempt> =>
  takeSlot({
    wish: { about: moveOf(body.schedule_token), value: body },
    api: API_URL.RESCHEDULE_APPOINTMENT,
    ask: () => requestReschedule(body),
    refusalText: MOVING_FAILED_MESSAGE,
    failureText: MOVING_FAILED_MESSAGE,
    unheardText: UNHEARD,
    doneText: 'Your appointment has been rescheduled',
    async isMade() {
      const moved = (await listAppointments()).find((it) => it.scheduleToken === body.schedule_token);
      // Date and time must both match the wish, as an entry that hasn't moved carries the same
      // token. A token that isn't listed gives undefined.
      return moved?.appointmentDate === body.appointment_date && moved.appointmentTime === body.slot;
    },
  });

/** Resolves to whether it is cancelled. */
export async function cancelAppointment(
  appointmentId: string,
  failureText: IChange['failureText'] = SORRY,
): Promise<boolean> {
  const outcome = await change({
    what: 'appointments',
    wish: { about: cancellationOf(appointmentId) },
    async request() {
      const { kind, answer } = await requestCancellation({
        patientId: useRawUserStore.getState().user.id,
        appointmentId,
      });
      const isAccepted = kind === 'accepted';
      // On acceptance the back end's message is dropped; on a refusal it is passed on.
      return { ...answer, message: isAccepted ? undefined : answer.message, status: isAccepted };
    },
    refetch: refetchPageInFront,
    isMade: async () => !(await listAppointments()).some((it) => it.appointmentId === appointmentId),
    failureText,
    doneText: 'Your appointment has been cancelled',
  });
  return outcome === 'done';
}
