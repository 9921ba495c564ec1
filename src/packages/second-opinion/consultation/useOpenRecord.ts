import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useCoreContext } from '@/core/coreContext';
import { logError } from '@/core/errors/logError';

import { removeCustomMessageListener, setupCustomMessageListener } from '../session/useCometChat';
import type { Id } from '../shell/data/consultation';
import { getUIKit, useCometChatStore } from '../shell/stores/useCometChatStore';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { isRecordOf } from './recordChanges';
import { isOpen, openConsultation, pollConsultation, takeCustomMessage } from './recordSteps';

const CONSULTATION_POLL_INTERVAL = 30_000;

/** Loads the consultation into the store and keeps it current. There is no `record` while the store holds another's. */
export function useOpenRecord(consultationId: Id, source?: string) {
  const userId = useCoreContext().user.id;
  const isFocused = useIsFocused();
  // A link can open the screen before the root offers the chat.
  const isChatOffered = useCometChatStore(({ loadCometChat }) => Boolean(loadCometChat));
  const uiKit = useCometChatStore(getUIKit);
  const record = useConsultationStore(({ consultationData: held }) =>
    isRecordOf(held, consultationId) ? held : undefined,
  );
  const [hasFailed, setHasFailed] = useState(false);
  const loadedFor = useRef('');

  const load = useEffectEvent(async (signal: AbortSignal) => {
    if (loadedFor.current === userId && isOpen(consultationId)) return;
    await openConsultation(consultationId, source, signal);
    if (!signal.aborted) loadedFor.current = userId;
  });
  useEffect(() => {
    if (!isFocused || !userId || hasFailed) return undefined;
    const loading = new AbortController();
    load(loading.signal).catch((error: unknown) => {
      logError(error);
      if (!loading.signal.aborted) setHasFailed(true);
    });
    return () => loading.abort();
  }, [isFocused, userId, consultationId, hasFailed, isChatOffered]);

  useEffect(() => () => setHasFailed(false), [isFocused, userId, isChatOffered]);

  const isHeld = Boolean(record);
  useEffect(() => {
    if (!isHeld) return undefined;
    const poll = setInterval(() => void pollConsultation(consultationId), CONSULTATION_POLL_INTERVAL);
    return () => clearInterval(poll);
  }, [isHeld, consultationId]);

  // One listener for all states: between two views' own, a message would be lost.
  useEffect(
    () => removeCustomMessageListener(setupCustomMessageListener((it) => takeCustomMessage(consultationId, it))),
    [consultationId, uiKit],
  );

  return { record, hasFailed, retry: () => setHasFailed(false) };
}
