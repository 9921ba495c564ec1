import { noop } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import type { IAnswer } from '@/core/http';
import { change, LOOK_UP } from '@/session/changes';

import { sendCustomMessage } from '../../session/chatSession';
import { type ConsultationStatus, CustomMessages } from '../../shell/consultationRecord';
import { endVirtualConsultation, getConsultationById, type Id } from '../../shell/data/consultation';
import { useConsultationStore } from '../../shell/stores/useConsultationStore';
import { useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../../shell/strings';
import { isRecordOf } from '../recordChanges';

interface IEnd {
  consultationId: Id;
  send: () => Promise<IAnswer>;
  /** What the consultation then is. */
  status: ConsultationStatus;
  doneText: string;
}

/** Resolves to whether the consultation has ended. Otherwise the customer has been told. */
export async function end({ consultationId, send, status, doneText }: IEnd): Promise<boolean> {
  const outcome = await change({
    what: `consultation ${consultationId}`,
    request: send,
    takeIn: () => true,
    // The record is asked for all along.
    refetch: noop,
    isMade: async () => (await getConsultationById(consultationId, LOOK_UP)).data.status === status,
    failureText: () =>
      useDynamicConfigStore.getState().dynamicConfig?.endSessionError ?? 'Something went wrong. Please try again.',
    doneText,
  });
  return outcome === 'done';
}

/** The patient ends a running session. It never rejects. */
export async function endSession(consultationId: Id): Promise<void> {
  const send = () => endVirtualConsultation(consultationId);
  const doneText = SO_STRINGS.yourSessionEnded;
  if (!(await end({ consultationId, send, status: 'CONSULT_COMPLETED', doneText }))) return;
  const { consultationData, setConsultationStatus } = useConsultationStore.getState();
  if (!isRecordOf(consultationData, consultationId)) return;
  const { doctorId = '', patientId } = consultationData;
  sendCustomMessage(doctorId, CustomMessages.PATIENT_SESSION_DONE, { patientId }).catch((error: unknown) =>
    logError(error),
  );
  setConsultationStatus('CONSULT_COMPLETED');
}
