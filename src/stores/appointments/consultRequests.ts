import { API_URL } from '@/config/apiUrl';
import { fetchResource, type IAnswer, type ICallOptions, postResource } from '@/core/http';
import { anything, flag, list, openRecord, record, type Shaped } from '@/core/shape';

import {
  type BookedAppointment,
  bookedAppointment,
  type FutureAppointment,
  futureAppointment,
} from './appointmentRecords';
import { slotDate, type SlotsResponse, slotsResponse } from './slotRecords';

// One function for each address of the consultations. All reject when their call fails.

export const CONSULTATION_MODE = 'rv_call';
export type ConsultationMode = typeof CONSULTATION_MODE;

/** What became of a request that the back end has answered. */
export type ConsultOutcome =
  | { kind: 'accepted'; answer: IAnswer; appointment: BookedAppointment }
  | { kind: 'slotFull' | 'refused'; answer: IAnswer };

const verdict = record({ Slot_Full: anything, status: flag });

function outcomeOf(answer: IAnswer): ConsultOutcome {
  if (answer.isError || !answer.status) return { kind: 'refused', answer };
  if (verdict(answer.data)?.Slot_Full) return { kind: 'slotFull', answer };
  return { kind: 'accepted', answer, appointment: bookedAppointment(answer.data) ?? {} };
}

/** An answer that reports an error says nothing of what was asked, least of all that there is none. */
function dataOf({ isError, message, data }: IAnswer): unknown {
  if (isError) throw new Error(message);
  return data;
}

export const requestSlots = async (body: object): Promise<SlotsResponse | undefined> =>
  slotsResponse(dataOf(await postResource(API_URL.GET_SLOTS, body)));

export const requestFutureAppointment = async (options?: ICallOptions): Promise<FutureAppointment | undefined> =>
  futureAppointment(dataOf(await fetchResource(API_URL.FUTURE_APPOINTMENT_DETAILS, options)));

const checkPrescriptionAnswer = openRecord({
  /** A valid prescription covers the categories. */
  prescriptionAvailable: flag,
  /** A doctor can call right now. */
  iaAvailable: flag,
  availableSlots: record({ data: list(slotDate) }),
});
export type CheckPrescriptionAnswer = Shaped<typeof checkPrescriptionAnswer>;

export const requestPrescriptionCheck = async (categories: readonly string[], language: string) =>
  checkPrescriptionAnswer(dataOf(await postResource(API_URL.CHECK_PRESCRIPTIONS, { categories, language })));

export const requestBooking = async (body: object): Promise<ConsultOutcome> =>
  outcomeOf(await postResource(API_URL.BOOK_APPOINTMENT, body));

export interface IMove {
  date?: string;
  slot?: string;
  language?: string;
  isIA?: boolean;
  scheduleToken?: string;
  doctorId?: string;
}

export const rescheduleBody = ({ date, slot, language, isIA, scheduleToken, doctorId }: IMove) => ({
  appointment_date: date ?? '',
  slot: slot ?? '',
  mode: CONSULTATION_MODE,
  schedule_token: scheduleToken ?? '',
  reschedule_by: 'patient',
  selected_doctor_id_for_reschedule: doctorId ?? '',
  language: language ?? 'English',
  immediate: isIA ?? false,
  app: true,
});
export type RescheduleAppointmentRequest = ReturnType<typeof rescheduleBody>;

export const requestReschedule = async (body: RescheduleAppointmentRequest): Promise<ConsultOutcome> =>
  outcomeOf(await postResource(API_URL.RESCHEDULE_APPOINTMENT, body));

/** The back end tells its verdict beside `data`, inside it, or both; a no in either place is a no. */
export async function requestCancellation(body: { patientId: string; appointmentId?: string }) {
  const answer = await postResource(API_URL.CANCEL_APPOINTMENT, body);
  const inside = verdict(answer.data)?.status;
  const isAccepted = Boolean(answer.status ?? inside) && inside !== false;
  return { kind: isAccepted ? 'accepted' : 'refused', answer } as const;
}
