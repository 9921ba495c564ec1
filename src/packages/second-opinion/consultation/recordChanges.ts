import { isoTime } from '@/core/shape';
import type { IChatGroup, ICustomMessage } from '@/platform/chat';

import { type ConsultationData, type ConsultationStatus, CustomMessages } from '../shell/consultationRecord';
import type { Id, VirtualConsultationRecord } from '../shell/data/consultation';

export const isRecordOf = (record: ConsultationData, consultationId: Id | undefined): boolean =>
  Number(record.consultationId) === Number(consultationId);

/** What an answer lacks of these two, the record keeps: the doctor's message may have overtaken the start time. */
export const changesOfPoll = (answer: VirtualConsultationRecord) => ({
  status: answer.status,
  doctorId: answer.doctor_id,
  patientId: answer.patient_id,
  prescriptionId: answer.prescription_id,
  ...(answer.start_time && { startedAt: answer.start_time }),
  ...(answer.viewPrescriptionCta && { viewPrescriptionCta: answer.viewPrescriptionCta }),
});

export const recordOf = (
  answer: VirtualConsultationRecord,
  { consultationId, group, source }: { consultationId: Id; group: IChatGroup; source?: string },
): ConsultationData => ({ ...changesOfPoll(answer), consultationId, group, source: answer.source ?? source });

/** Whether the conversation is open for the doctor's messages and calls. `onlyCC` opens it without an acceptance. */
export const isLiveChat = (status: ConsultationStatus, onlyCC = false): boolean =>
  status === 'READING_CASE' || status === 'CONSULT_IN_PROGRESS' || (onlyCC && status === 'CONSULT_INITIATED');

export type IMessageEffect = { status: ConsultationStatus } | { startsAt: string | undefined };

/** What a custom message does to the record; most do nothing. */
export function effectOfMessage(
  record: ConsultationData,
  { sender, customData }: Pick<ICustomMessage, 'sender' | 'customData'>,
  onlyCC = false,
): IMessageEffect | undefined {
  const isLive = isLiveChat(record.status, onlyCC);
  if (!isLive && record.status !== 'CONSULT_INITIATED') return undefined;

  // Anybody can write a doctor's id into a message. Only its sender is vouched for.
  const doctor = String(record.doctorId);
  const namesDoctor = isLive ? customData.doctorId === record.doctorId : String(customData.doctorId) === doctor;
  if (sender.uid !== doctor || !namesDoctor) return undefined;
  // One doctor may have two consultations with the same patient.
  const { consultationId = record.consultationId, startedAt } = customData;
  if (Number(consultationId) !== Number(record.consultationId)) return undefined;

  switch (customData.type) {
    case CustomMessages.DOCTOR_ACCEPTED:
      return { status: 'READING_CASE' };
    case CustomMessages.DOCTOR_REJECTED:
      return { status: 'DOCTOR_REJECTED' };
    case CustomMessages.DOCTOR_READING_CASE_DONE:
      return isLive ? { startsAt: isoTime(startedAt) } : undefined;
    case CustomMessages.DOCTOR_SESSION_DONE:
      return isLive ? { status: 'CONSULT_COMPLETED' } : undefined;
    default:
      return undefined;
  }
}

/** Whether a session that was announced a moment ago may still begin. */
export const mayBegin = (record: ConsultationData, consultationId: Id | undefined): boolean =>
  isRecordOf(record, consultationId) && isLiveChat(record.status, true);
