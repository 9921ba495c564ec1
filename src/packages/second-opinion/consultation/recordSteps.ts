import type { ICustomMessage } from '@/platform/chat';

import { getChatUser, initializeCometChat, loginCometChat } from '../session/chatSession';
import { getCometChatGroup, removeCustomMessageListener, setupCustomMessageListener } from '../session/useCometChat';
import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { getConsultationById, type Id } from '../shell/data/consultation';
import { required } from '../shell/data/soClient';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { changesOfPoll, effectOfMessage, isRecordOf, mayBegin, recordOf } from './recordChanges';

/** Milliseconds from the doctor's announcement to the session. */
const LEAD_IN = 3000;

const store = () => useConsultationStore.getState();

/** Whether the record is this consultation's, and the chat's user its patient. */
export function isOpen(consultationId: Id): boolean {
  const record = store().consultationData;
  return isRecordOf(record, consultationId) && getChatUser()?.uid === String(record.patientId);
}

/** Makes it the open consultation, unless `signal` says meanwhile that the customer looks at something else. */
export async function openConsultation(consultationId: Id, source: string | undefined, signal: AbortSignal) {
  await initializeCometChat();
  const news = { hasCome: false };
  const stopListening = removeCustomMessageListener(setupCustomMessageListener(() => (news.hasCome = true)));
  try {
    let answer = (await getConsultationById(consultationId)).data;
    if (signal.aborted) return;
    const patientId = required(answer.patient_id);
    // What the doctor does before the login is never told.
    news.hasCome ||= getChatUser()?.uid !== String(patientId);
    await loginCometChat(patientId);
    const group = await getCometChatGroup(consultationId);
    // Else an acceptance of just now would show only with the first poll.
    while (news.hasCome && !signal.aborted) {
      news.hasCome = false;
      answer = (await getConsultationById(consultationId)).data;
    }
    if (signal.aborted) return;
    const { consultationData: held, replaceConsultationData } = store();
    // An answer may lack what an earlier one had.
    const known = isRecordOf(held, consultationId) ? held : undefined;
    replaceConsultationData({ ...known, ...recordOf(answer, { consultationId, group, source }) });
  } finally {
    stopListening();
  }
}

/** Brings the record in line with the back end. A failure changes nothing. */
export async function pollConsultation(consultationId: Id): Promise<void> {
  const changesBefore = store().localChanges;
  const answer = await getConsultationById(consultationId).catch(() => undefined);
  const { consultationData, localChanges, setConsultationData } = store();
  if (!answer || localChanges !== changesBefore || !isRecordOf(consultationData, consultationId)) return;
  setConsultationData(changesOfPoll(answer.data));
}

export function takeCustomMessage(consultationId: Id, message: Pick<ICustomMessage, 'sender' | 'customData'>): void {
  const { consultationData, setConsultationData, setConsultationStatus } = store();
  const onlyCC = useDynamicConfigStore.getState().dynamicConfig?.screenConfigs?.consultation?.onlyCC;
  const effect = isRecordOf(consultationData, consultationId) && effectOfMessage(consultationData, message, onlyCC);
  if (!effect) return;
  if ('status' in effect) {
    setConsultationStatus(effect.status);
    return;
  }
  setConsultationData({ startedAt: effect.startsAt });
  trackEvent(SO_EVENT_NAMES.CONVERSATION_BILLING);
  setTimeout(() => {
    if (mayBegin(store().consultationData, consultationId)) setConsultationStatus('CONSULT_IN_PROGRESS');
  }, LEAD_IN);
}
