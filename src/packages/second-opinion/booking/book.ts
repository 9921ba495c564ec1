import { retry, withTimeout } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { toast } from '@/core/toast';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { watchCustomer } from '@/session/customer';

import { initializeCometChat } from '../session/chatSession';
import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { bookConsultation, type IBooking } from '../shell/data/booking';
import { answerOf, wasRefused } from '../shell/data/soClient';
import { SO_ROUTES } from '../shell/routeNames';
import { SO_STRINGS } from '../shell/strings';
import { GO_BACK, type IGenericAction } from '../shell/useActions';
import type { IBookingParams } from './bookingParams';
import { dropBooking, keepBooking, noteMade, ownBookings } from './openBookings';
import { BOOKED, findMade, settleBookings } from './settleBookings';

const UNCONFIRMED = 'We could not confirm your consultation. Please check your chats.';
/** Milliseconds. The connection that lost the answer may need a moment. */
const LOOKING_AGAIN = { retries: 2, delay: 2000 };
/** Milliseconds. The customer has waited for the lost answer before. */
const LONGEST_LOOK = 10_000;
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

/** An unanswered booking shows there once it is made. */
export const LOOK_IN_CHATS: IBookingOutcome = {
  next: { actionName: 'REPLACE_NAV', params: pathTo(SCREENS.SECOND_OPINION, { screen: 'chat' }) },
  isOver: true,
};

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

  const key = keepBooking(params);
  let booking: IBooking;
  try {
    booking = (await bookConsultation(doctorId, patientId, fixedPrice, role, source, extra)).data;
  } catch (error) {
    logError(error);
    if (!isSameCustomer()) return undefined;
    if (wasRefused(error)) {
      dropBooking(key);
      return refusal(params, error);
    }
    let isAwaited = true;
    const look = () => findMade({ ...params, key }, () => isAwaited);
    const made = await withTimeout(() => retry(look, LOOKING_AGAIN), LONGEST_LOOK).catch((failure: unknown) =>
      logError(failure),
    );
    isAwaited = false;
    if (!isSameCustomer()) return undefined;
    if (!made) {
      settleBookings();
      toast('warning', UNCONFIRMED);
      return LOOK_IN_CHATS;
    }
    booking = made;
  }

  noteMade(key, booking);
  settleBookings(key);
  const { consultationId, redirectAction } = booking;
  trackEvent(SO_EVENT_NAMES.CONVERSATION_STARTED_SO, { doctorId: booking.doctorId ?? doctorId, consultationId });
  const path = SO_ROUTES.PATIENT_CONSULTATION;
  const opening = { actionName: 'REPLACE_NAV', params: { path, consultationId, source } };
  return { next: redirectAction ?? opening, isOver: true, news: BOOKED };
}

interface IUnderWay {
  booking: Promise<IBookingOutcome | undefined>;
  isTheirs: () => boolean;
}

const underWay = new Map<string, IUnderWay>();

function findUnderWay({ doctorId, patientId }: IBookingParams): IUnderWay | undefined {
  const found = underWay.get(`${doctorId}/${patientId}`);
  return found?.isTheirs() ? found : undefined;
}

/** Whether an earlier booking may still go through, so that the customer would pay for two. */
export const mayPayTwice = (params: IBookingParams): boolean =>
  !findUnderWay(params) &&
  // One that still waits for the chat isn't kept yet.
  ([...underWay.values()].some(({ isTheirs }) => isTheirs()) || ownBookings().some(({ made }) => !made));

/**
 * Books and charges. Whoever has gone back meanwhile and presses again gets the booking that is on its way. Without an
 * outcome the customer has left the app's login.
 */
export function book(params: IBookingParams): Promise<IBookingOutcome | undefined> {
  const found = findUnderWay(params);
  if (found) return found.booking;
  const what = `${params.doctorId}/${params.patientId}`;
  const mine = { booking: makeBooking(params), isTheirs: watchCustomer() };
  underWay.set(what, mine);
  return mine.booking.finally(() => underWay.get(what) === mine && underWay.delete(what));
}
