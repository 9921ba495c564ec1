/*
 * Joins the live conversation to sending and to incoming calls, and leaves the drawing to
 * `GroupMessages`. A typed message goes through `sendMessage`, which announces it as in progress
 * and later as sent or failed; each of these events is both kept on the phone and passed to the
 * conversation view. An incoming call opens the call screen, unless a call with another doctor is
 * running.
 */
import { useEffect, useEffectEvent } from 'react';

import { logError } from '@/core/errors/logError';
import { pathTo } from '@/core/navigation/pathTo';
import type { ICall, IChatGroup, ITextDraft } from '@/platform/chat';
import { inTurn } from '@/session/changes';
import { watchCustomer } from '@/session/customer';

import { isInCallWithAnother } from '../call/ongoingCall';
import { WithdrawButton } from '../consultation/ending/WithdrawButton';
import type { ISentEvent } from '../session/chatParts';
import { getChatService } from '../session/chatSession';
import { keepUntilSent } from '../session/unsentMessages';
import { removeCallListener, setupCallListeners } from '../session/useCometChat';
import { recordConsultationActivity } from '../shell/data/consultation';
import { SO_ROUTES } from '../shell/routeNames';
import { useCometChatStore } from '../shell/stores/useCometChatStore';
import { useActions } from '../shell/useActions';
import { GroupMessages, MenuButton } from './GroupMessages';
import { ReadingCase } from './ReadingCase';
import { SessionTrackerC } from './tracker/SessionTracker';

/**
 * A `hide` flag that is left out means that the part is shown, whereas the menu appears only if it
 * is asked for.
 */
interface IChatInterfaceProps {
  group: IChatGroup;
  onGoBack: () => void;
  onViewPrescription: () => void;
  onMenuPress: () => void;
  onEndSession: () => void;
  /** Puts a close icon into the header. */
  onWithdraw?: () => void;
  showConsultationMenu?: boolean;
  hideMessageComposer?: boolean;
  hideDoctorReadingCase?: boolean;
  hideSessionTracker?: boolean;
}

/**
 * Never rejects because of a failed sending: the error is logged and becomes an 'error' event. The
 * caller can therefore drop the promise.
 */
async function sendMessage(message: ITextDraft): Promise<void> {
  const { uiEventHandler } = useCometChatStore.getState().cometChat;
  // Taken before anything is awaited, so that an answer that arrives after a log-out is recognised
  // as belonging to somebody else and dropped.
  const isTheirs = watchCustomer();
  function tell(event: ISentEvent): void {
    // What is kept is stored on the phone.
    if (!isTheirs()) return;
    keepUntilSent(event);
    uiEventHandler?.emitMessageEvent('ccMessageSent', event);
  }
  // Stored before the request starts, so the text outlives an app that is closed while sending.
  tell({ message, status: 'inprogress' });
  try {
    // In turn, or the doctor could take an answer for that to another question.
    const sent = await inTurn(`messages ${message.guid}`, () => getChatService().sendMessage(message));
    // Without a sent message nothing more is told or recorded, and 'inprogress' remains the last
    // event.
    if (!sent) return;
    recordConsultationActivity(message.guid);
    tell({ message: sent, status: 'success' });
  } catch (error) {
    logError(error);
    tell({ message, status: 'error' });
  }
}

function useChatInterface({ group }: IChatInterfaceProps) {
  const { genericActionHandler } = useActions();
  const openCall = useEffectEvent((call: ICall) => {
    // A second call from the same doctor passes this check and opens the screen, since the first
    // one is lost by then.
    if (isInCallWithAnother(call)) {
      getChatService().rejectCall(call.getSessionId(), 'rejected').catch(logError);
      return;
    }
    genericActionHandler({
      actionName: 'APP_NAV',
      params: pathTo(SO_ROUTES.PATIENT_VIDEO_CALL, { groupId: group.guid, incoming: true, call }),
    });
  });
  // Registered once per mount, and removed by the function that the effect returns. The effect
  // event lets this one listener see the current `group` without registering anew.
  useEffect(() => removeCallListener(setupCallListeners({ onIncomingCallReceived: (call) => openCall(call) })), []);
  return { onSendMessage: (message: ITextDraft) => void sendMessage(message) };
}

export function ChatInterface(props: IChatInterfaceProps) {
  const { group, onGoBack, onViewPrescription, onMenuPress, onEndSession, onWithdraw } = props;
  // Passed on as undefined when the composer is hidden, so the conversation then has no way to
  // send.
  const { onSendMessage } = useChatInterface(props);
  return (
    <GroupMessages
      group={group}
      onBack={onGoBack}
      headerOptions={
        <>
          {props.showConsultationMenu && <MenuButton onPress={onMenuPress} />}
          {onWithdraw && <WithdrawButton onPress={onWithdraw} />}
        </>
      }
      banner={!props.hideSessionTracker && <SessionTrackerC {...{ onViewPrescription, onEndSession }} />}
      cover={!props.hideDoctorReadingCase && <ReadingCase />}
      onSendMessage={props.hideMessageComposer ? undefined : onSendMessage}
    />
  );
}
