import type { IChatGroup } from '@/platform/chat';

import type { SOCta } from './soCta';

/** The back end owns the true state. "SETTING_UP" is the app's own, for a record that holds nothing yet. */
export const ConsultationStatus = {
  CONSULT_INITIATED: 'CONSULT_INITIATED',
  DOCTOR_REJECTED: 'DOCTOR_REJECTED',
  READING_CASE: 'READING_CASE',
  CONSULT_IN_PROGRESS: 'CONSULT_IN_PROGRESS',
  CONSULT_COMPLETED: 'CONSULT_COMPLETED',
  PRESCRIPTION_PENDING: 'PRESCRIPTION_PENDING',
  SETTING_UP: 'SETTING_UP',
  PAYMENT_SUMMARY: 'PAYMENT_SUMMARY',
  PAYMENT_PENDING: 'PAYMENT_PENDING',
  COMPLETED: 'COMPLETED',
  INACTIVE: 'INACTIVE',
  SYSTEM_REJECTED: 'SYSTEM_REJECTED',
  PATIENT_REJECTED: 'PATIENT_REJECTED',
  PENDING_DUES: 'PENDING_DUES',
  HANDOVER: 'HANDOVER',
  CANCELED: 'CANCELED',
} as const;
export type ConsultationStatus = keyof typeof ConsultationStatus;

/** The chat messages by which the doctor's app and ours move a consultation along. We send the last two. */
export const CustomMessages = {
  DOCTOR_ACCEPTED: 'DOCTOR_ACCEPTED',
  DOCTOR_REJECTED: 'DOCTOR_REJECTED',
  DOCTOR_READING_CASE_DONE: 'DOCTOR_READING_CASE_DONE',
  DOCTOR_SESSION_DONE: 'DOCTOR_SESSION_DONE',
  PATIENT_SESSION_DONE: 'PATIENT_SESSION_DONE',
  CONSULT_INITIATED: 'CONSULT_INITIATED',
} as const;
export type CustomMessages = keyof typeof CustomMessages;

/** The chat service's type of such a message. It goes to the other's chat user, not to the group. */
export const CUSTOM_MESSAGE_TYPE = 'custominteractive';

type Id = string | number;

/** The app's copy of the consultation that is open on this phone. */
export interface ConsultationData {
  /** A number or its decimal text: compare them as numbers. */
  consultationId?: Id;
  /** The consultation's id as a text. */
  groupId?: string;
  /** The chat service's group, for its views. */
  group?: IChatGroup;
  /** When the session began, in ISO form. */
  startedAt?: string;
  status: ConsultationStatus;
  /** Also the doctor's id at the chat service. */
  doctorId?: Id;
  patientId?: Id;
  prescription_urls?: readonly string[];
  doctor_feedback?: string;
  doctor_rating?: number;
  doctor_remarks?: string;
  patient_feedback?: string;
  patient_rating?: number;
  patient_remarks?: string;
  payment_status?: string;
  /** Where the consultation was started from. */
  source?: string;
  prescriptionId?: Id;
  viewPrescriptionCta?: SOCta;
}
