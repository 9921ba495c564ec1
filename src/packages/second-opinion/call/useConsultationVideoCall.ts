import { useIsFocused } from '@react-navigation/native';
import { noop, withTimeout } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { logError } from '@/core/errors/logError';
import { toast } from '@/core/toast';
import { useBackKey } from '@/navigation/useBackKey';
import { type ICall, requestCallPermissions } from '@/platform/chat';
import { isOffline } from '@/platform/network';

import { getChatService, getChatUser } from '../session/chatSession';
import { removeCallListener, setupCallListeners } from '../session/useCometChat';
import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { recordConsultationActivity } from '../shell/data/consultation';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { GO_BACK, useActionsWhileFocused } from '../shell/useActions';
import { holdCall } from './ongoingCall';

const VIDEO_CALL_ACTIVITY_INTERVAL = 60_000;
/** Milliseconds. The service gives up sooner, which a phone in the background doesn't hear. */
const LONGEST_RING = 60_000;
/** Milliseconds. Some phones never tell that an answer is lost. */
const PATIENCE = 10_000;
const NOT_STARTED = "The video call can't be started. Please try again, or continue in the chat.";

/** Null for a call that neither rings nor runs. */
type CallState = 'incoming' | 'ongoing' | null;

function stateOf(call?: ICall): CallState {
  const status = call?.getStatus();
  if (status === 'initiated') return 'incoming';
  return status === 'ongoing' ? 'ongoing' : null;
}

const report = (status: string) => trackEvent(SO_EVENT_NAMES.CONVERSATION_CALL_UPDATE, { status });

/** The screen stays as long as there is a call, and not a moment longer. */
function useStayWhile(hasCall: boolean): void {
  const isFocused = useIsFocused();
  const { genericActionHandler } = useActionsWhileFocused();
  const leave = useEffectEvent(() => genericActionHandler(GO_BACK));
  useEffect(() => {
    if (isFocused && !hasCall) leave();
  }, [isFocused, hasCall]);
  useBackKey(noop, hasCall);
}

/** For one call. */
export function useConsultationVideoCall(currentCall?: ICall) {
  const consultationId = useConsultationStore(({ consultationData }) => consultationData.consultationId);
  // After a log-out the frame of the screen draws it anew, and the call is over.
  const [callState, setCallState] = useState(() => (getChatUser() ? stateOf(currentCall) : null));
  const hasCall = callState !== null;
  const isOpen = useRef(false);
  const isAccepting = useRef(false);
  /** Whatever the service has answered: an answer may be lost, or come late. */
  const mayRun = useRef(callState === 'ongoing');
  const sessionId = currentCall?.getSessionId() ?? '';
  useStayWhile(hasCall);

  useEffect(() => {
    if (!currentCall) return undefined;
    report('incoming');
    function close(call: ICall): void {
      if (call.getSessionId() === sessionId) setCallState(null);
    }
    return removeCallListener(
      setupCallListeners({ onCallEndedMessageReceived: close, onIncomingCallCancelled: close }),
    );
  }, [currentCall, sessionId]);

  const stopRinging = useEffectEvent(() => {
    if (isAccepting.current) toast('warning', NOT_STARTED);
    setCallState(null);
  });
  useEffect(() => {
    if (callState !== 'incoming') return undefined;
    const limit = setTimeout(() => stopRinging(), LONGEST_RING);
    return () => clearTimeout(limit);
  }, [callState]);

  const endForDoctor = () => void getChatService().endCall(sessionId).catch(logError);

  // However it comes to its end: a link or a log-out may take the screen away, and the doctor may have gone without a word.
  const letGo = useEffectEvent(() => {
    isOpen.current = false;
    if (mayRun.current && stateOf(currentCall)) endForDoctor();
  });
  useEffect(() => {
    isOpen.current = hasCall;
    return hasCall ? () => letGo() : undefined;
  }, [hasCall]);

  useEffect(
    () => (callState === 'ongoing' && currentCall ? holdCall(currentCall) : undefined),
    [callState, currentCall],
  );

  useEffect(() => {
    if (callState !== 'ongoing' || !consultationId) return undefined;
    const heartbeat = setInterval(() => recordConsultationActivity(consultationId), VIDEO_CALL_ACTIVITY_INTERVAL);
    return () => clearInterval(heartbeat);
  }, [callState, consultationId]);

  function reportPress(status: string): void {
    if (consultationId) recordConsultationActivity(consultationId);
    report(status);
  }

  async function acceptCall(): Promise<void> {
    const isRepeated = mayRun.current;
    mayRun.current = true;
    try {
      await getChatService().acceptCall(sessionId);
    } catch (error) {
      // The service takes no call twice: an earlier press has worked, and its answer was lost.
      if (!isRepeated || (await isOffline())) throw error;
    }
    if (isOpen.current) setCallState('ongoing');
    else endForDoctor();
  }

  async function take(): Promise<void> {
    const isHeard = await requestCallPermissions();
    // The customer may have declined meanwhile, or the doctor given up.
    if (!isOpen.current || !stateOf(currentCall)) return;
    if (!isHeard) {
      toast('warning', "To take the call, allow the microphone in your phone's settings.");
      return;
    }
    await withTimeout(acceptCall, PATIENCE);
  }

  async function accept(): Promise<void> {
    if (isAccepting.current || !isOpen.current) return;
    isAccepting.current = true;
    reportPress('accept');
    try {
      await take();
    } catch (error) {
      logError(error);
      if (isOpen.current) toast('warning', NOT_STARTED);
    }
    isAccepting.current = false;
  }

  /** Nobody is kept in a call until the service has answered. */
  function leave(status: 'reject' | 'end'): void {
    if (!isOpen.current) return;
    isOpen.current = false;
    reportPress(status);
    if (status === 'reject') getChatService().rejectCall(sessionId, 'rejected').catch(logError);
    setCallState(null);
  }

  return {
    callState,
    acceptIncomingCall: () => void accept(),
    declineIncomingCall: () => leave('reject'),
    endOngoingCall: () => leave('end'),
    leaveEndedCall: () => setCallState(null),
  };
}
