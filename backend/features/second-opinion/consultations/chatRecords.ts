/*
 * Keeps the chat's state in memory: conversations by consultation, inboxes of events by user,
 * calls by session and users by token. What happens is written to its record and also pushed as an
 * event into the inbox of whoever should learn of it. Inboxes are only added to here, so a
 * position in one can serve a reader as a cursor. Users of `chatOf` on one site share the same
 * state.
 */
import type { IChatEvent, IStandInCall } from '@/platform/chat/standInEvents';
import type { CallStatus, IChatMessage, IChatUser, ICustomMessage, IMessageContent } from '@/platform/chat/types';

import { avatarOf } from '../../../data/experts.ts';
import type { Site } from '../../../site.ts';
import type { Consultation } from './consultationRecords.ts';

/**
 * The condition is always true and is there to make the type distribute: `Omit` is applied to each
 * kind of content by itself. Applied to the union as a whole, it would keep just the fields common
 * to all kinds.
 */
type Unaddressed<Content> = Content extends unknown ? Omit<Content, 'guid' | 'muid'> & { muid?: string } : never;
export type Content = Unaddressed<IMessageContent>;

/** Addresses of pictures are paths here. The service makes them whole on their way out. */
export const doctorUser = ({ doctor }: Consultation): IChatUser => ({
  uid: String(doctor.id),
  name: doctor.name,
  avatar: avatarOf(doctor.name, ''),
});

export const patientUser = ({ patient }: Consultation): IChatUser => ({ uid: String(patient.id), name: patient.name });

export const textContent = (text: string): Content => ({ category: 'message', type: 'text', text });

function newChat() {
  const messages = new Map<number, IChatMessage[]>();
  const inboxes = new Map<string, IChatEvent[]>();
  const calls = new Map<string, IStandInCall & { consultation: Consultation }>();
  let lastMessageId = 0;

  // Creates the inbox at first use and returns the stored array itself, so a push by the caller
  // lands in the record.
  function inboxOf(uid: string): IChatEvent[] {
    if (!inboxes.has(uid)) inboxes.set(uid, []);
    return inboxes.get(uid)!;
  }

  function messagesOf({ id }: Consultation): IChatMessage[] {
    if (!messages.has(id)) messages.set(id, []);
    return messages.get(id)!;
  }

  // The session must already be in `calls`, as the lookup is not checked. The event goes to the
  // patient's inbox alone, without the consultation that the record holds.
  function changeCall(sessionId: string, status: CallStatus): void {
    const call = calls.get(sessionId)!;
    call.status = status;
    const event: IChatEvent = { kind: 'call', call: { sessionId, status, initiator: call.initiator } };
    inboxOf(patientUser(call.consultation).uid).push(event);
  }

  return {
    /** Who may log in with which token. */
    tokens: new Map<string, IChatUser>(),
    inboxOf,
    messagesOf,
    calls,
    changeCall,

    /** Adds to a consultation's conversation. */
    post(consultation: Consultation, sender: IChatUser, content: Content, at = new Date()): IChatMessage {
      const id = ++lastMessageId;
      const guid = String(consultation.id);
      // The order of the spread matters: a `muid` in the content replaces the default, such as
      // "m7", while `id`, `guid` and `sender` come later and cannot be overridden by it.
      const message: IChatMessage = { muid: `m${id}`, ...content, id, guid, sender, sentAt: at.toISOString() };
      messagesOf(consultation).push(message);
      for (const { uid } of [patientUser(consultation), doctorUser(consultation)]) {
        // The sender gets no event for their own message.
        if (uid !== sender.uid) inboxOf(uid).push({ kind: 'message', message });
      }
      return message;
    },

    sendCustom(message: ICustomMessage): void {
      const inbox = inboxOf(message.receiverId);
      // A custom message that is sent again under the same `muid` is kept once. One without a
      // `muid` cannot be recognised and is added each time.
      const isThere = inbox.some((event) => event.kind === 'custom' && event.message.muid === message.muid);
      if (!message.muid || !isThere) inbox.push({ kind: 'custom', message });
    },

    /** The doctor calls the patient. */
    ring(consultation: Consultation): void {
      const sessionId = `call-${calls.size + 1}`;
      // Stored first, because `changeCall` looks the session up. Its event is what lets the
      // patient's phone ring.
      calls.set(sessionId, { sessionId, status: 'initiated', initiator: doctorUser(consultation), consultation });
      changeCall(sessionId, 'initiated');
    },
  };
}

/** What the chat service knows. */
export const chatOf = ({ shared }: Site) => shared(newChat);
