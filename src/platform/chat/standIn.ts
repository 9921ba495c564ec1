import axios from 'axios';

import type { IChatEvent, IStandInCall } from './standInEvents';
import type { CallStatus, ICall, ICallListener, IChatService, IChatUser, IMessageListener } from './types';

/** Milliseconds. */
const POLL_INTERVAL = 500;
const TIME_LIMIT = 10_000;

const CALL_EVENTS: Partial<Record<CallStatus, keyof ICallListener>> = {
  initiated: 'onIncomingCallReceived',
  cancelled: 'onIncomingCallCancelled',
  ended: 'onCallEndedMessageReceived',
};

/** Talks to the stand-in back end at `origin`, and asks it for news where the service holds a socket. */
export function createChatStandIn(origin: string): IChatService {
  const messageListeners = new Map<string, IMessageListener>();
  const callListeners = new Map<string, ICallListener>();
  const callStatuses = new Map<string, CallStatus>();
  let session: { authToken: string; cursor: number } | undefined;

  // Plain requests: those of the HTTP core would hand the service the customer's login.
  async function ask<Data = void>(method: string, path: string, data?: object, authToken = session?.authToken) {
    if (!authToken) throw new Error('Nobody is logged in to the chat.');
    const answer = await axios.request<{ data: Data } | undefined>({
      method,
      url: `${origin}/chat/${path}`,
      [method === 'GET' ? 'params' : 'data']: data,
      headers: { authtoken: authToken },
      timeout: TIME_LIMIT,
    });
    if (typeof answer.data !== 'object') throw new Error('The chat gave no answer.');
    return answer.data.data;
  }

  const callOf = ({ sessionId, initiator }: IStandInCall): ICall => ({
    getStatus: () => callStatuses.get(sessionId) ?? 'ended',
    getSessionId: () => sessionId,
    getCallInitiator: () => initiator,
  });

  function deliver(event: IChatEvent): void {
    if (event.kind === 'call') {
      callStatuses.set(event.call.sessionId, event.call.status);
      const name = CALL_EVENTS[event.call.status];
      if (name) for (const listener of Array.from(callListeners.values())) listener[name]?.(callOf(event.call));
      return;
    }
    for (const listener of Array.from(messageListeners.values())) {
      if (event.kind === 'custom') listener.onCustomMessageReceived?.(event.message);
      else listener.onMessageReceived?.(event.message);
    }
  }

  async function listen(mine: NonNullable<typeof session>): Promise<void> {
    if (session !== mine) return;
    const events = await ask<IChatEvent[] | undefined>('GET', 'events', { after: mine.cursor }).catch(() => []);
    if (session !== mine) return;
    setTimeout(() => void listen(mine), POLL_INTERVAL);
    for (const event of events ?? []) {
      mine.cursor += 1;
      deliver(event);
    }
  }

  async function changeCall(sessionId: string, status: CallStatus): Promise<void> {
    await ask('PUT', `calls/${encodeURIComponent(sessionId)}`, { status });
    callStatuses.set(sessionId, status);
  }

  const groupPath = (guid: string) => `groups/${encodeURIComponent(guid)}`;

  return {
    init: () => Promise.resolve(),
    async login({ authToken }) {
      const { user, cursor } = await ask<{ user: IChatUser; cursor: number }>('POST', 'login', {}, authToken);
      session = { authToken, cursor };
      void listen(session);
      return user;
    },
    async logout() {
      const left = session;
      session = undefined;
      if (left) await ask('POST', 'logout', {}, left.authToken);
    },
    registerPushToken: (token, platform, providerId) => ask('PUT', 'push-token', { token, platform, providerId }),
    unregisterPushToken: () => ask('DELETE', 'push-token'),

    getGroup: (guid) => ask('GET', groupPath(guid)),
    fetchPreviousMessages: (guid, page) => ask('GET', `${groupPath(guid)}/messages`, page),
    sendMessage: (message) => ask('POST', `${groupPath(message.guid)}/messages`, message),
    sendMediaMessage: (message) => ask('POST', `${groupPath(message.guid)}/messages`, message),
    sendCustomMessage: (message) => ask('POST', 'custom-messages', message),
    addMessageListener: (id, listener) => void messageListeners.set(id, listener),
    removeMessageListener: (id) => void messageListeners.delete(id),

    acceptCall: (sessionId) => changeCall(sessionId, 'ongoing'),
    rejectCall: changeCall,
    endCall: (sessionId) => changeCall(sessionId, 'ended'),
    addCallListener: (id, listener) => void callListeners.set(id, listener),
    removeCallListener: (id) => void callListeners.delete(id),
  };
}
