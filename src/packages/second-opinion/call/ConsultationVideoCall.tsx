import { createElement, useEffect } from 'react';

import { callback, filledText, flag, identifier, needed, record } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import type { ICall } from '@/platform/chat';

import { SessionTrackerC } from '../chat/tracker/SessionTracker';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import {
  getIncomingCallComponent,
  getOngoingCallComponent,
  useCometChatStore,
} from '../shell/stores/useCometChatStore';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { useConsultationVideoCall } from './useConsultationVideoCall';

export const routeParams = record({
  incoming: flag,
  // No link can make one.
  call: record({
    getStatus: needed(callback<ICall['getStatus']>()),
    getSessionId: needed(callback<ICall['getSessionId']>()),
    getCallInitiator: needed(callback<ICall['getCallInitiator']>()),
  }),
  consultation: record({
    consultationData: record({ consultationId: identifier, startedAt: filledText, prescriptionId: identifier }),
  }),
});

const CALL_SETTINGS = { enableDefaultLayout: true, startRecordingOnCallStart: true, startWithVideoMuted: true };

function ConsultationVideoCall({ call }: { call?: ICall }) {
  const IncomingCall = useCometChatStore(getIncomingCallComponent);
  const OngoingCall = useCometChatStore(getOngoingCallComponent);
  const { callState, acceptIncomingCall, declineIncomingCall, endOngoingCall, leaveEndedCall } =
    useConsultationVideoCall(call);
  if (!call || !callState || !IncomingCall || !OngoingCall) return null;

  if (callState === 'incoming') {
    return createElement(IncomingCall, {
      call,
      acceptButtonText: 'Accept Consultation',
      declineButtonText: 'Decline Consultation',
      onAccept: acceptIncomingCall,
      onDecline: declineIncomingCall,
    });
  }
  const callSettings = { ...CALL_SETTINGS, onCallEndButtonPressed: endOngoingCall, onCallEnded: leaveEndedCall };
  return (
    <>
      <SessionTrackerC hideEndSession />
      {createElement(OngoingCall, { call, callSettings })}
    </>
  );
}

export function ConsultationVideoCallScreen({ route }: IScreenProps) {
  const params = routeParams(route.params);
  const call = params?.incoming ? params.call : undefined;
  const handedRecord = call && params?.consultation?.consultationData;

  useEffect(() => {
    if (handedRecord) useConsultationStore.getState().setConsultationData(handedRecord);
  }, [handedRecord]);

  return (
    <AppLayoutLocal hideHeader>
      <ConsultationVideoCall key={call?.getSessionId()} call={call} />
    </AppLayoutLocal>
  );
}
