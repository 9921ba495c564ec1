import { noop } from 'es-toolkit';

import { hasStandIns } from '../stand-in';
import { createChatStandIn } from './standIn';
import type { IChatService } from './types';

/**
 * A function, so that the rejected promise arises at the call, where it can be caught.
 */
const refuse = () => Promise.reject(new Error("This build lacks the chat service's kit."));

/**
 * Listener methods return no promise to reject, so they do nothing.
 */
const WITHOUT_KIT: IChatService = {
  init: refuse,
  login: refuse,
  logout: refuse,
  registerPushToken: refuse,
  unregisterPushToken: refuse,
  getGroup: refuse,
  fetchPreviousMessages: refuse,
  sendMessage: refuse,
  sendMediaMessage: refuse,
  sendCustomMessage: refuse,
  addMessageListener: noop,
  removeMessageListener: noop,
  acceptCall: refuse,
  rejectCall: refuse,
  endCall: refuse,
  addCallListener: noop,
  removeCallListener: noop,
};

/** One for the run. Where real money is taken no doctor is pretended: there the start-up rejects. */
export const createChatService = (standInOrigin: string): IChatService =>
  hasStandIns() ? createChatStandIn(standInOrigin) : WITHOUT_KIT;
