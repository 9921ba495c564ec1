/*
 * Plays the chat service under "/chat" and hands out the tokens that open it. A logged-in customer
 * asks for a token for one of their patients, and the service then knows the caller as that
 * patient by the `authtoken` header. Conversations and calls are further limited to the patient's
 * own. New events are fetched by position: login tells where the inbox ends, and "/events" returns
 * what came after.
 */
import { isPlainObject } from 'es-toolkit';
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';

import type { Sent } from '@/core/shape';
import type { chatToken } from '@/packages/second-opinion/shell/data/chatToken';
import type { CallStatus, IChatUser } from '@/platform/chat/types';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import { record, textOf } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';
import { newPatients } from '../booking/patientRecords.ts';
import { chatOf, type Content, doctorUser, textContent } from './chatRecords.ts';
import { consultationsOf } from './consultationRecords.ts';
import { afterMessage } from './sampleDoctors.ts';

/** What a patient can make of a call. */
const CALL_STEPS: Partial<Record<CallStatus, readonly CallStatus[]>> = {
  initiated: ['ongoing', 'rejected'],
  ongoing: ['ended'],
};

const ADDRESS_FIELDS = new Set(['avatar', 'icon', 'url']);

/** Makes the paths of pictures whole addresses. */
function okWithOrigin(c: Context, data: unknown): Response {
  const { origin } = new URL(c.req.url);
  // Goes by the field's name as well as the leading slash, so a text message such as "/hello"
  // stays as written. An address that is already whole is left alone.
  const whole = (key: string, value: unknown) =>
    ADDRESS_FIELDS.has(key) && typeof value === 'string' && value.startsWith('/') ? origin + value : value;
  // The trip through JSON reaches nested fields and yields a copy, so the stored records keep
  // their bare paths and can be served under another origin.
  return ok(c, JSON.parse(JSON.stringify(data, whole)));
}

/**
 * Gives undefined for blank text, an unknown type or an attachment without an address, which the
 * posting route turns into a 400.
 */
function contentOf({ type, text, attachment }: Record<string, unknown>): Content | undefined {
  if (type === 'text') return textOf(text) ? textContent(textOf(text)) : undefined;
  const url = isPlainObject(attachment) && textOf(attachment.url);
  return url && (type === 'image' || type === 'video') ? { category: 'message', type, attachment: { url } } : undefined;
}

/** The outside chat service, under "/chat", and the route by which our back end lets a patient in. */
export const chatService: Feature = (site) => {
  const chat = chatOf(site);

  site.pages.post('/so/chat-token', site.shared(newCustomers).only, record, (c) => {
    const patient = site.shared(newPatients).find(c.var.customer, c.req.valid('json').uid);
    if (!patient) return refuse(c, 403, 'This is none of your patients.');
    const authToken = `chat-token-${crypto.randomUUID()}`;
    // The token stands for the patient, not for the customer, since one customer may have several
    // patients.
    chat.tokens.set(authToken, { uid: String(patient.id), name: patient.name });
    return ok(c, { authToken } satisfies Sent<typeof chatToken>);
  });

  const service = new Hono<{ Variables: { user: IChatUser } }>();
  // Registered ahead of the routes below, so that they run with `user` already set and a request
  // without a known token never reaches them.
  service.use(async (c, next) => {
    const user = chat.tokens.get(c.req.header('authtoken') ?? '');
    if (!user) return refuse(c, 401, 'Nobody is logged in.');
    c.set('user', user);
    await next();
    return undefined;
  });

  // Somebody else's consultation and one that does not exist give the same 404. It throws, so
  // callers can use the result without a check.
  function groupOf(guid: string, { uid }: IChatUser) {
    const consultation = consultationsOf(site).find(guid);
    if (consultation && String(consultation.patient.id) === uid) return consultation;
    throw new HTTPException(404, { message: 'There is no such group.' });
  }

  // The cursor is the number of events so far. With 4 in the inbox the phone asks for those after
  // 4 and gets the fifth onwards, not what came before login.
  service.post('/login', (c) => ok(c, { user: c.var.user, cursor: chat.inboxOf(c.var.user.uid).length }));
  service.post('/logout', (c) => ok(c, void chat.tokens.delete(c.req.header('authtoken')!)));
  // The stand-in sends no notifications, so it has no use for the token.
  service.on(['PUT', 'DELETE'], '/push-token', (c) => ok(c));
  // Without `after` the number is NaN, which `slice` takes as 0, so the whole inbox is returned.
  service.get('/events', (c) => okWithOrigin(c, chat.inboxOf(c.var.user.uid).slice(Number(c.req.query('after')))));

  service.get('/groups/:guid', (c) => {
    const guid = c.req.param('guid');
    const { name, avatar } = doctorUser(groupOf(guid, c.var.user));
    return okWithOrigin(c, { guid, name, icon: avatar });
  });

  service.get('/groups/:guid/messages', (c) => {
    const { before = Infinity, limit = 30 } = c.req.query();
    const all = chat.messagesOf(groupOf(c.req.param('guid'), c.var.user));
    // Takes the newest messages older than `before`. With ids 1 to 50, `before` 41 and the default
    // limit, it returns 11 to 40, oldest first.
    return okWithOrigin(c, all.filter(({ id }) => id < Number(before)).slice(-Number(limit)));
  });

  service.post('/groups/:guid/messages', record, (c) => {
    const consultation = groupOf(c.req.param('guid'), c.var.user);
    const draft = c.req.valid('json');
    const [muid, content] = [textOf(draft.muid), contentOf(draft)];
    // A phone that repeats a message after a lost answer gets the stored one back. This has to
    // come before `afterMessage`, or the repetition would set off its effects a second time.
    const stored = chat.messagesOf(consultation).find((message) => message.muid === muid);
    if (stored) return okWithOrigin(c, stored);
    if (!muid || !content) return refuse(c, 400, 'This is no message.');
    afterMessage(site, consultation, textOf(draft.text));
    return okWithOrigin(c, chat.post(consultation, c.var.user, { ...content, muid }));
  });

  service.post('/custom-messages', record, (c) => {
    const { receiverId, type, customData, muid } = c.req.valid('json');
    if (!isPlainObject(customData)) return refuse(c, 400, 'This is no message.');
    const address = { receiverId: textOf(receiverId), type: textOf(type), muid: textOf(muid) };
    const message = { sender: c.var.user, ...address, customData };
    chat.sendCustom(message);
    return ok(c, message);
  });

  service.put('/calls/:sessionId', record, (c) => {
    const call = chat.calls.get(c.req.param('sessionId'));
    if (!call || String(call.consultation.patient.id) !== c.var.user.uid)
      return refuse(c, 404, 'There is no such call.');
    // A call that is 'initiated' can become 'ongoing' or 'rejected', and an 'ongoing' one 'ended'.
    // Other statuses have no next step, so ending a call that was never taken up gets 409.
    const status = CALL_STEPS[call.status]?.find((step) => step === c.req.valid('json').status);
    if (!status) return refuse(c, 409, 'This call is over.');
    chat.changeCall(call.sessionId, status);
    return ok(c);
  });

  // Comes last because Hono copies the routes that `service` has at this moment. One added
  // afterwards would not be reached.
  site.pages.route('/chat', service);
};
