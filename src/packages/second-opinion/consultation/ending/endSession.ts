import { logError } from '@/core/errors/logError';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { sendCustomMessage } from '../../session/chatSession';
import { CustomMessages } from '../../shell/consultationRecord';
import { endVirtualConsultation, type Id } from '../../shell/data/consultation';
import { useConsultationStore } from '../../shell/stores/useConsultationStore';
import { useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { isRecordOf } from '../recordChanges';

export function tellFailedEnd(error: unknown): void {
  const configured = useDynamicConfigStore.getState().dynamicConfig?.endSessionError;
  apiErrorToastAndEvent({ error, showToast: true, toastMsg: configured ?? 'Something went wrong. Please try again.' });
}

/** The patient ends a running session. It never rejects: a failure is told by a toast. */
export async function endSession(consultationId: Id): Promise<void> {
  try {
    await endVirtualConsultation(consultationId);
  } catch (error) {
    tellFailedEnd(error);
    return;
  }
  const { consultationData, setConsultationStatus } = useConsultationStore.getState();
  if (!isRecordOf(consultationData, consultationId)) return;
  const { doctorId = '', patientId } = consultationData;
  sendCustomMessage(doctorId, CustomMessages.PATIENT_SESSION_DONE, { patientId }).catch((error: unknown) =>
    logError(error),
  );
  setConsultationStatus('CONSULT_COMPLETED');
}
