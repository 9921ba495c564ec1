import { retry, withTimeout } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { toast } from '@/core/toast';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { watchCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

import { initializeCometChat, keepConsultInitiated, loginCometChat } from '../session/chatSession';
import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { bookConsultation, type IBooking } from '../shell/data/booking';
import { getConsultationById } from '../shell/data/consultation';
import { getVirtualConsultations } from '../shell/data/consultationList';
import { answerOf, wasRefused } from '../shell/data/soClient';
import { SO_ROUTES } from '../shell/routeNames';
import { SO_STRINGS } from '../shell/strings';
import { GO_BACK, type IGenericAction } from '../shell/useActions';
import type { IBookingParams } from './bookingParams';

const UNCONFIRMED = 'We could not confirm your consultation. Please check your chats.';
const BOOKED = 'Your consultation is booked. You find it in your chats.';
/** Milliseconds. The connection that lost the answer may need a moment. */
const LOOKING_AGAIN = { retries: 2, delay: 2000 };
/** Milliseconds. The customer can't leave meanwhile, and has waited for the lost answer before. */
const LONGEST_LOOK = 10_000;
const OPEN_CHATS: IGenericAction = {
  actionName: 'APP_NAV',
  params: pathTo(SCREENS.SECOND_OPINION, { screen: 'chat' }),
};
/** Here it is the customer who can do something about it. */
const ASKS_OF_CUSTOMER: Partial<Record<number, string>> = {
  401: 'Please login again.',
  402: 'Your wallet holds too little for this consultation.',
};

export interface IBookingOutcome {
  /** Where the customer goes on. */
  next: IGenericAction;
  /** The consultation may have been paid: no way back may lead into its booking again. */
  isOver: boolean;
  /** For a customer who has left the screen meanwhile. They have been told already when there is none. */
  news?: string;
}

/** Back on the offer, the wallet can be topped up. */
function refusal({ doctorId, patientId, source }: IBookingParams, error?: unknown): IBookingOutcome {
  const answer = answerOf(error);
  // A "no" that comes with status 200 names its reason itself.
  const reason = readFailure(error).status ?? Number(answer?.errorCode);
  const demand = ASKS_OF_CUSTOMER[reason];
  if (demand) {
    toast('warning', answer?.message || demand);
    const offer = pathTo(SO_ROUTES.START_CONSULTATION, { doctorId, patientId, source });
    return { next: reason === 402 ? { actionName: 'REPLACE_NAV', params: offer } : GO_BACK, isOver: false };
  }
  const rejected = pathTo(SO_ROUTES.DOCTOR_REJECTED, { doctorId });
  return {
    next: doctorId ? { actionName: 'REPLACE_NAV', params: rejected } : GO_BACK,
    isOver: false,
    news: SO_STRINGS.doctorIsNotAvailableAtTheMoment,
  };
}

/** Nobody waits for it: the consultation is paid for, and its screen tries the chat's login again. */
async function tellDoctor(booking: IBooking, params: IBookingParams): Promise<void> {
  const doctorId = booking.doctorId ?? params.doctorId;
  const loginId = booking.loginId ?? booking.patientId ?? params.patientId;
  if (loginId === undefined) return;
  if (doctorId !== undefined) await keepConsultInitiated(loginId, doctorId, booking);
  await loginCometChat(loginId);
}

/** A booking whose answer was lost, if it was made: the doctor hears of it only from the app. */
async function findMade({ doctorId, patientId }: IBookingParams): Promise<IBooking | undefined> {
  const { active } = (await getVirtualConsultations(useRawUserStore.getState().user.id)).data.groupedConsultations;
  const records = await Promise.all(
    active.map(async ({ id }) => ({ ...(await getConsultationById(id)).data, consultationId: id })),
  );
  const made = records.find(
    (it) =>
      it.status === 'CONSULT_INITIATED' &&
      String(it.doctor_id) === String(doctorId) &&
      String(it.patient_id) === String(patientId),
  );
  return made && { consultationId: made.consultationId, doctorId, patientId };
}

async function makeBooking(params: IBookingParams): Promise<IBookingOutcome | undefined> {
  const { doctorId, patientId, fixedPrice, role, source } = params;
  const extra = { ...params, ...useUserPreferenceStore.getState().userPreference.so };
  const isSameCustomer = watchCustomer();

  // First, so that nobody pays for a chat that can't start.
  const hasChat = await initializeCometChat().then(
    () => true,
    (error: unknown) => logError(error),
  );
  if (!isSameCustomer()) return undefined;
  if (!hasChat) return refusal(params);

  let booking: IBooking;
  try {
    booking = (await bookConsultation(doctorId, patientId, fixedPrice, role, source, extra)).data;
  } catch (error) {
    logError(error);
    if (!isSameCustomer()) return undefined;
    if (wasRefused(error)) return refusal(params, error);
    const made = await withTimeout(() => retry(() => findMade(params), LOOKING_AGAIN), LONGEST_LOOK).catch(
      (failure: unknown) => logError(failure),
    );
    if (!isSameCustomer()) return undefined;
    if (!made) {
      toast('warning', UNCONFIRMED);
      return { next: OPEN_CHATS, isOver: true };
    }
    booking = made;
  }

  tellDoctor(booking, params).catch((error: unknown) => logError(error));
  if (!isSameCustomer()) return undefined;
  const { consultationId, redirectAction } = booking;
  trackEvent(SO_EVENT_NAMES.CONVERSATION_STARTED_SO, { doctorId: booking.doctorId ?? doctorId, consultationId });
  const path = SO_ROUTES.PATIENT_CONSULTATION;
  const opening = { actionName: 'REPLACE_NAV', params: { path, consultationId, source } };
  return { next: redirectAction ?? opening, isOver: true, news: BOOKED };
}

const underWay = new Map<string, Promise<IBookingOutcome | undefined>>();

/**
 * Books and charges. Whoever has gone back meanwhile and presses again gets the booking that is on its way. Without an
 * outcome the customer has left the app's login.
 */
export function book(params: IBookingParams): Promise<IBookingOutcome | undefined> {
  const what = `${params.doctorId}/${params.patientId}`;
  const booking = underWay.get(what) ?? makeBooking(params).finally(() => underWay.delete(what));
  underWay.set(what, booking);
  return booking;
}
