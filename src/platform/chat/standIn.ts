/*
 * Offers the chat interface over plain HTTP requests to a back end, with polling in place of a
 * socket. `login` stores the session and starts a loop that fetches events after a cursor and
 * hands them to the listeners; `logout` or another login replaces the session, which ends that
 * loop. Answers pass a guard before the app sees them, and call statuses are kept from both events
 * and the app's own requests.
 */
import axios from 'axios';

import { isCustomMessage, isEvent, isGroup, isLogin, isMessage } from './standInAnswers';
import type { IChatEvent, IStandInCall } from './standInEvents';
import type { CallStatus, ICall, ICallListener, IChatService, IMessageListener } from './types';

/** Milliseconds. */
const POLL_INTERVAL = 500;
const TIME_LIMIT = 10_000;

/**
 * A status without an entry, such as "ongoing", is stored but announced to nobody.
 */
const CALL_EVENTS: Partial<Record<CallStatus, keyof ICallListener>> = {
  initiated: 'onIncomingCallReceived',
  cancelled: 'onIncomingCallCancelled',
  ended: 'onCallEndedMessageReceived',
};

/**
 * Says nothing about the entries, which are checked one by one where they are used.
 */
const isList = (value: unknown): value is unknown[] => Array.isArray(value);

async function read<Data>(answer: Promise<unknown>, fits: (data: unknown) => data is Data): Promise<Data> {
  const data = await answer;
  if (!fits(data)) throw new Error('The answer of the chat makes no sense.');
  return data;
}

/** Talks to the stand-in back end at `origin`, and asks it for news where the service holds a socket. */
export function createChatStandIn(origin: string): IChatService {
  const messageListeners = new Map<string, IMessageListener>();
  const callListeners = new Map<string, ICallListener>();
  const callStatuses = new Map<string, CallStatus>();
  // The loop compares this object by identity, so a new login counts as another session even with
  // the same token.
  let session: { authToken: string; cursor: number } | undefined;

  // Plain requests: those of the HTTP core would hand the service the customer's login.
  async function ask(method: string, path: string, data?: object, authToken = session?.authToken) {
    // `login` and `logout` pass their token themselves: the first has no session yet, the second
    // has just dropped it.
    if (!authToken) throw new Error('Nobody is logged in to the chat.');
    const answer = await axios.request<{ data?: unknown } | null>({
      method,
      url: `${origin}/chat/${path}`,
      [method === 'GET' ? 'params' : 'data']: data,
      headers: { authtoken: authToken },
      timeout: TIME_LIMIT,
    });
    // Catches an empty body or plain text, such as a page from a proxy.
    if (!answer.data || typeof answer.data !== 'object') throw new Error('The chat gave no answer.');
    return answer.data.data;
  }

  // The status is looked up at each question, so a call handed out earlier stays current.
  const callOf = ({ sessionId, initiator }: IStandInCall): ICall => ({
    getStatus: () => callStatuses.get(sessionId) ?? 'ended',
    getSessionId: () => sessionId,
    getCallInitiator: () => initiator,
  });

  function deliver(event: IChatEvent): void {
    if (event.kind === 'call') {
      callStatuses.set(event.call.sessionId, event.call.status);
      const name = CALL_EVENTS[event.call.status];
      // A copy, so that listeners may add or remove themselves during the round.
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
    // A failed or senseless answer counts as no news. The cursor stays, so the next poll asks for
    // the same again.
    const events = await read(ask('GET', 'events', { after: mine.cursor }), isList).catch(() => []);
    // The session may have ended while the answer was on its way; its events are then dropped.
    if (session !== mine) return;
    // Set before delivery, so that a listener that throws doesn't stop the polling. Since it
    // starts after the answer, polls of one session don't overlap.
    setTimeout(() => void listen(mine), POLL_INTERVAL);
    for (const event of events) {
      // Counts unreadable events too, and before delivery, or they would be fetched again: from 0,
      // seven events lead to `after: 7`.
      mine.cursor += 1;
      if (isEvent(event)) deliver(event);
    }
  }

  async function changeCall(sessionId: string, status: CallStatus): Promise<void> {
    await ask('PUT', `calls/${encodeURIComponent(sessionId)}`, { status });
    // Skipped when the request fails, so the old status stays.
    callStatuses.set(sessionId, status);
  }

  const groupPath = (guid: string) => `groups/${encodeURIComponent(guid)}`;

  return {
    init: () => Promise.resolve(undefined),
    async login({ authToken }) {
      const { user, cursor } = await read(ask('POST', 'login', {}, authToken), isLogin);
      session = { authToken, cursor };
      void listen(session);
      return user;
    },
    async logout() {
      const left = session;
      // Cleared first, so the polling ends even if the request fails. Without a session no request
      // is made.
      session = undefined;
      if (left) await ask('POST', 'logout', {}, left.authToken);
    },
    async registerPushToken(token, platform, providerId) {
      await ask('PUT', 'push-token', { token, platform, providerId });
    },
    async unregisterPushToken() {
      await ask('DELETE', 'push-token');
    },

    getGroup: (guid) => read(ask('GET', groupPath(guid)), isGroup),
    // One misfit costs the page just that message, whereas a single message that doesn't fit
    // rejects.
    fetchPreviousMessages: async (guid, page) =>
      (await read(ask('GET', `${groupPath(guid)}/messages`, page), isList)).filter(isMessage),
    sendMessage: (message) => read(ask('POST', `${groupPath(message.guid)}/messages`, message), isMessage),
    sendMediaMessage: (message) => read(ask('POST', `${groupPath(message.guid)}/messages`, message), isMessage),
    sendCustomMessage: (message) => read(ask('POST', 'custom-messages', message), isCustomMessage),
    // Adding under a known id replaces the earlier listener.
    addMessageListener: (id, listener) => void messageListeners.set(id, listener),
    removeMessageListener: (id) => void messageListeners.delete(id),

    acceptCall: (sessionId) => changeCall(sessionId, 'ongoing'),
    rejectCall: changeCall,
    endCall: (sessionId) => changeCall(sessionId, 'ended'),
    addCallListener: (id, listener) => void callListeners.set(id, listener),
    removeCallListener: (id) => void callListeners.delete(id),
  };
}
