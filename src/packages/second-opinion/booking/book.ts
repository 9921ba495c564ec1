import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { SCREENS } from '@/core/navigation/screenNames';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { watchCustomer } from '@/session/customer';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { initializeCometChat, keepConsultInitiated, loginCometChat } from '../session/chatSession';
import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { bookConsultation, type IBooking } from '../shell/data/booking';
import { RefusalError } from '../shell/data/soClient';
import { SO_ROUTES } from '../shell/routeNames';
import { GO_BACK, type IGenericAction } from '../shell/useActions';
import type { IBookingParams } from './bookingParams';

const UNCONFIRMED = 'We could not confirm your consultation. Please check your chats.';
const OPEN_CHATS: IGenericAction = { actionName: 'APP_NAV', params: { path: SCREENS.SECOND_OPINION, screen: 'chat' } };
const REQUEST_TIMEOUT = 408;

/** Only the back end's own "no" tells that nothing was booked, and nothing charged. */
function isRefusal(error: unknown): boolean {
  const { status = 0 } = readFailure(error);
  return error instanceof RefusalError || (status >= 400 && status < 500 && status !== REQUEST_TIMEOUT);
}

const rejection = ({ doctorId }: IBookingParams): IGenericAction =>
  doctorId ? { actionName: 'REPLACE_NAV', params: { path: SO_ROUTES.DOCTOR_REJECTED, doctorId } } : GO_BACK;

/** Never fails: the consultation is paid for, and its screen tries the chat's login again. */
async function tellDoctor(booking: IBooking, params: IBookingParams): Promise<void> {
  const doctorId = booking.doctorId ?? params.doctorId;
  const loginId = booking.loginId ?? booking.patientId ?? params.patientId;
  if (loginId === undefined) return;
  if (doctorId !== undefined) keepConsultInitiated(loginId, doctorId, booking);
  await loginCometChat(loginId).catch((error: unknown) => logError(error));
}

/** Books and charges, and says where the customer goes on. Nowhere, when they have left meanwhile. */
export async function book(params: IBookingParams): Promise<IGenericAction | undefined> {
  const { doctorId, patientId, fixedPrice, role, source } = params;
  const extra = { ...params, ...useUserPreferenceStore.getState().userPreference.so };
  const isSameCustomer = watchCustomer();

  // First, so that nobody pays for a chat that can't start.
  const hasChat = await initializeCometChat().then(
    () => true,
    (error: unknown) => logError(error),
  );
  if (!isSameCustomer()) return undefined;
  if (!hasChat) return rejection(params);

  let booking: IBooking;
  try {
    booking = (await bookConsultation(doctorId, patientId, fixedPrice, role, source, extra)).data;
  } catch (error) {
    logError(error);
    if (!isSameCustomer()) return undefined;
    if (isRefusal(error)) return rejection(params);
    apiErrorToastAndEvent({ error, toastMsg: UNCONFIRMED, showToast: true });
    return OPEN_CHATS;
  }

  await tellDoctor(booking, params);
  if (!isSameCustomer()) return undefined;
  const { consultationId, redirectAction } = booking;
  trackEvent(SO_EVENT_NAMES.CONVERSATION_STARTED_SO, { doctorId: booking.doctorId ?? doctorId, consultationId });
  const path = SO_ROUTES.PATIENT_CONSULTATION;
  return redirectAction ?? { actionName: 'REPLACE_NAV', params: { path, consultationId, source } };
}
