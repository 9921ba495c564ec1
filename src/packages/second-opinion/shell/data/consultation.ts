import { noop } from 'es-toolkit';

import { encoded } from '@/config/apiUrl';
import { type ICallOptions, patchResource } from '@/core/http';
import {
  address,
  converted,
  filledText,
  identifier,
  isoTime,
  list,
  needed,
  number,
  record,
  type Shaped,
} from '@/core/shape';

import type { ConsultationStatus } from '../consultationRecord';
import { soCta } from '../soCta';
import { accepted, getSO, postSO, required, soUrl } from './soClient';

export type Id = string | number;

/** `consultationPath(7, '/menu')` */
export const consultationPath = (consultationId: Id, rest = ''): string =>
  `so/consultations/${encoded(consultationId)}${rest}`;

export const virtualConsultation = record({
  /** One that the app doesn't know is kept, and has no view. */
  status: needed(converted(filledText, (status) => status as ConsultationStatus)),
  start_time: isoTime,
  doctor_id: identifier,
  patient_id: identifier,
  prescription_id: identifier,
  prescription_urls: list(address),
  prescriptionPdfUrl: address,
  payment_status: filledText,
  patient_rating: number,
  source: filledText,
  viewPrescriptionCta: soCta,
});
export type VirtualConsultationRecord = Shaped<typeof virtualConsultation>;

export const getConsultationById = async (consultationId: Id, options?: ICallOptions) => ({
  data: required(virtualConsultation((await getSO(consultationPath(consultationId), undefined, options)).data)),
});

export interface IConsultationChanges {
  status?: 'PATIENT_REJECTED';
  patientRating?: number;
  patientFeedback?: string;
  patientRemarks?: string;
  doctorRating?: number;
  doctorFeedback?: string;
  doctorRemarks?: string;
}

/** Rejects, so whoever doesn't wait for it catches. */
export const updateVirtualConsultation = (consultationId: Id, fields: IConsultationChanges) =>
  accepted(patchResource(soUrl(consultationPath(consultationId)), fields));

export const endVirtualConsultation = (consultationId: Id) => postSO(consultationPath(consultationId, '/end'), {});

/** Takes what is still open from the wallet. Rejects when that holds too little. */
export const completePayment = (consultationId: Id) => postSO(consultationPath(consultationId, '/settle'), {});

/** Nobody waits for it, and it never fails. */
export const recordConsultationActivity = (consultationId: Id): void =>
  void postSO(consultationPath(consultationId, '/activity'), {}).catch(noop);
