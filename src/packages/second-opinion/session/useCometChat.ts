/*
 * Gathers what screens need of the chat into one constant object: the session's own functions, and
 * thin wrappers that send messages and manage listeners. Ids become strings here, as the service
 * is given them. Sending needs the service and rejects without one, whereas adding or removing a
 * listener then does nothing.
 */
import { uuid } from 'expo';

import type { IAttachment, ICall, ICustomMessage, ITextDraft } from '@/platform/chat';

import type { Id } from '../shell/data/consultation';
import {
  findChatService,
  getChatService,
  getChatUser,
  initializeCometChat,
  loginCometChat,
  registerPushNotificationToken,
  sendCustomMessage,
} from './chatSession';

export const getCometChatGroup = async (consultationId: Id) => getChatService().getGroup(String(consultationId));

/**
 * Each call makes a new muid, by which unsent messages are told apart. To send a message again,
 * reuse the draft instead of building another.
 */
export const textMessage = (groupId: Id, text: string): ITextDraft => ({
  guid: String(groupId),
  muid: uuid.v4(),
  category: 'message',
  type: 'text',
  text,
});

const sendTextMessage = async (groupId: Id, text: string) => getChatService().sendMessage(textMessage(groupId, text));

/**
 * Any kind other than "video", also none at all, is sent as an image.
 */
const sendMediaMessage = async (groupId: Id, attachment: IAttachment, kind?: string) =>
  getChatService().sendMediaMessage({
    guid: String(groupId),
    muid: uuid.v4(),
    category: 'message',
    type: kind === 'video' ? 'video' : 'image',
    attachment,
  });

/** The service's log-out takes a while. What arrives meanwhile is the former user's. */
const whileLoggedIn =
  <Event>(listener?: (event: Event) => void) =>
  (event: Event): void => {
    // Asked at each event, not when the listener is added, so a listener may be set up before the
    // login.
    if (getChatUser()) listener?.(event);
  };

export function setupCustomMessageListener(onCustomMessageReceived: (message: ICustomMessage) => void): string {
  const id = uuid.v4();
  findChatService()?.addMessageListener(id, { onCustomMessageReceived: whileLoggedIn(onCustomMessageReceived) });
  // The id comes back even if there was no service to listen to; removing it later does no harm.
  return id;
}

interface ICallListeners {
  onIncomingCallReceived?: (call: ICall) => void;
  onCallEndedMessageReceived?: (call: ICall) => void;
  onIncomingCallCancelled?: (call: ICall) => void;
}

export function setupCallListeners(listeners: ICallListeners): string {
  const id = uuid.v4();
  findChatService()?.addCallListener(id, {
    onIncomingCallReceived: whileLoggedIn(listeners.onIncomingCallReceived),
    onCallEndedMessageReceived: whileLoggedIn(listeners.onCallEndedMessageReceived),
    onIncomingCallCancelled: whileLoggedIn(listeners.onIncomingCallCancelled),
  });
  return id;
}

/** Both return an effect's clean-up. */
export const removeCustomMessageListener = (id: string) => (): void => findChatService()?.removeMessageListener(id);
export const removeCallListener = (id: string) => (): void => findChatService()?.removeCallListener(id);

const OPERATIONS = {
  initializeCometChat,
  loginCometChat,
  registerPushNotificationToken,
  getCometChatGroup,
  sendCustomMessage,
  sendTextMessage,
  sendMediaMessage,
  setupCustomMessageListener,
  removeCustomMessageListener,
  setupCallListeners,
  removeCallListener,
};

/** The functions never change, so an effect may depend on them. */
export const useCometChat = () => OPERATIONS;
