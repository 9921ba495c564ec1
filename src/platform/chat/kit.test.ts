/*
 * Runs the chat service against the kit's real classes, with spies in place of the methods that
 * would reach the network. Raw messages go through the kit's own reader first, so the tests cover
 * the whole way from the service's format to the app's. Listeners are caught as they are handed to
 * the kit, and the tests then call them by hand. Spies and clock are put back after each test.
 */
import { CometChat } from '@cometchat/chat-sdk-react-native';
import { delay } from 'es-toolkit';

import { createChatService } from './chatService.native.cometchat';

const DOCTOR = { uid: '7', name: 'Dr Rao', avatar: 'https://files.example/rao.png' };
const PATIENT = { uid: '31', name: 'Meera' };
const GROUP = { guid: '500', name: 'Dr Rao', type: 'private' };

/**
 * Wraps a person or group as the raw data does; having a `guid` makes it a group.
 */
const entity = (it: object) => ({ entity: it, entityType: 'guid' in it ? 'group' : 'user' });

/** As the service sends it, read by the kit's own reader. */
const received = (id: number, category: string, type: string, data: object, more?: object) =>
  CometChat.CometChatHelper.processMessage({
    id: String(id),
    sender: DOCTOR.uid,
    receiver: GROUP.guid,
    receiverType: 'group',
    category,
    type,
    sentAt: 1_700_000_000,
    data: { entities: { sender: entity(DOCTOR), receiver: entity(GROUP) }, ...data },
    ...more,
  });
/**
 * `more` sets fields beside the data, such as `muid` or `deletedAt`.
 */
const text = (id: number, more?: object) => received(id, 'message', 'text', { text: 'Hello' }, more);
/**
 * These entities replace the sender and receiver that `received` puts in: who did it, to whom, and
 * in which group.
 */
const notice = (id: number, action: string) =>
  received(id, 'action', 'groupMember', {
    action,
    entities: { by: entity(DOCTOR), on: entity(PATIENT), for: entity(GROUP) },
  });

/**
 * Listeners pass nothing on before a login, so tests of them have to start here.
 */
async function loggedIn() {
  jest.spyOn(CometChat, 'login').mockResolvedValue(new CometChat.User(PATIENT));
  const service = createChatService('');
  await service.login({ authToken: 'token' });
  return service;
}

/**
 * Pages are given in the order they are fetched, the newest first. Once they run out a fetch
 * brings an empty page, which ends the search for more.
 */
function keepHistory(...pages: Promise<CometChat.BaseMessage>[][]) {
  jest
    .spyOn(CometChat.MessagesRequest.prototype, 'fetchPrevious')
    .mockImplementation(() => Promise.all(pages.shift() ?? []));
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a login that takes a minute is still told, or nobody would undo it for a customer who has left', async () => {
  jest.useFakeTimers();
  jest.spyOn(CometChat, 'login').mockImplementation(async () => {
    await delay(60_000);
    return new CometChat.User(PATIENT);
  });
  const login = createChatService('').login({ authToken: 'token' });
  // One minute of the five that a login may take. The async variant lets promises settle while the
  // clock moves.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await login).toMatchObject(PATIENT);
});

test("the service's messages become ours, and those that can't be shown are left out", async () => {
  const picture = { url: 'https://files.example/a.png', name: 'a.png' };
  const report = { url: 'https://files.example/b.pdf', name: 'b.pdf' };
  // Three of the eight drop out: 4 has an action the app doesn't know, 5 is deleted, and 7 is a
  // custom message without an address. Eight is less than the limit of 30, so one fetch is enough.
  keepHistory([
    text(1, { muid: 'mine' }),
    received(2, 'message', 'image', { url: picture.url, attachments: [{ ...picture, mimeType: 'image/png' }] }),
    notice(3, 'kicked'),
    notice(4, 'banned'),
    text(5, { deletedAt: 1_700_000_100 }),
    received(6, 'message', 'audio', { url: 'https://files.example/a.mp3' }),
    received(7, 'custom', 'file', { customData: {} }),
    received(8, 'message', 'file', { attachments: [{ ...report, mimeType: 'application/pdf' }] }),
  ]);
  // The time is 1,700,000,000 seconds, turned into milliseconds and then into text. Below, message
  // 1 keeps its own `muid`, while the others get their id as text.
  const stored = { guid: '500', sender: DOCTOR, sentAt: '2023-11-14T22:13:20.000Z' };
  expect(await (await loggedIn()).fetchPreviousMessages('500', { limit: 30 })).toEqual([
    { ...stored, id: 1, muid: 'mine', category: 'message', type: 'text', text: 'Hello' },
    { ...stored, id: 2, muid: '2', category: 'message', type: 'image', attachment: picture },
    {
      ...stored,
      id: 3,
      muid: '3',
      category: 'action',
      type: 'groupMember',
      action: 'kicked',
      actionOn: PATIENT,
      message: 'Dr Rao kicked Meera',
    },
    {
      ...stored,
      id: 6,
      muid: '6',
      category: 'message',
      type: 'audio',
      attachment: { url: 'https://files.example/a.mp3' },
    },
    { ...stored, id: 8, muid: '8', category: 'message', type: 'file', attachment: report },
  ]);
});

test('a page is full as long as there are earlier messages', async () => {
  // The first fetch is as long as the limit but leaves just 4, so a second one follows. Together
  // they make [1, 2, 4], of which the last two are the page.
  keepHistory([notice(3, 'banned'), text(4)], [text(1), text(2)]);
  const page = await (await loggedIn()).fetchPreviousMessages('500', { limit: 2 });
  expect(page.map(({ id }) => id)).toEqual([2, 4]);
});

test('a picture goes out by its address, under the id that the sender chose', async () => {
  // Capital letters and a dot in the query: the ending has to be read as "jpg", not as "b".
  const url = 'https://files.example/rash.JPG?signature=a.b';
  const send = jest
    .spyOn(CometChat, 'sendMediaMessage')
    .mockReturnValue(received(9, 'message', 'image', { attachments: [{ url }] }, { muid: 'mine' }));
  const draft = { guid: '500', muid: 'mine', category: 'message', type: 'image', attachment: { url } } as const;
  expect(await (await loggedIn()).sendMediaMessage(draft)).toMatchObject({ ...draft, id: 9 });
  // The answer above is made up by the spy, so what went out is checked by itself.
  expect(send.mock.lastCall?.[0]).toMatchObject({
    receiverId: '500',
    receiverType: 'group',
    muid: 'mine',
    data: { attachments: [{ url, mimeType: 'image/jpeg' }] },
  });
});

test('listeners hear messages, notices and custom messages, and nothing once the log-out has begun', async () => {
  // The spies keep the kit from registering anything, and keep the listener objects for the test.
  const ofMessages = jest.spyOn(CometChat, 'addMessageListener').mockReturnValue();
  const ofGroups = jest.spyOn(CometChat, 'addGroupListener').mockReturnValue();
  // Even a log-out that fails has to silence the listeners.
  jest.spyOn(CometChat, 'logout').mockRejectedValue(new Error('Offline'));
  const service = await loggedIn();
  const heard = jest.fn();
  service.addMessageListener('id', { onMessageReceived: heard, onCustomMessageReceived: heard });
  const [messages, groups] = [ofMessages.mock.lastCall?.[1], ofGroups.mock.lastCall?.[1]];
  const customData = { type: 'CONSULT_STARTED' };
  const entities = { sender: entity(DOCTOR), receiver: entity(PATIENT) };
  // Addressed to a user, as the service passes on no other custom messages.
  const toPatient = { receiver: PATIENT.uid, receiverType: 'user' };
  // Prepared in advance, so that nothing is awaited between the start of the log-out and this
  // message's arrival.
  const last = await text(4);

  messages?.onTextMessageReceived?.(await text(1));
  // The handler given as `onMemberAddedToGroup` is called by this name on the kit's listener.
  groups?.onGroupMemberAddedToGroup(await notice(2, 'added'));
  messages?.onCustomMessageReceived?.(
    await received(3, 'custom', 'custominteractive', { customData, entities }, toPatient),
  );
  // Not awaited yet: the next message has to arrive while the log-out is under way.
  const leaving = service.logout();
  messages?.onTextMessageReceived?.(last);
  await expect(leaving).rejects.toThrow('Offline');

  // Lists must be equally long to match, so this also proves that message 4 wasn't heard.
  expect(heard.mock.calls.flat()).toMatchObject([
    { id: 1 },
    { id: 2, action: 'added' },
    { receiverId: '31', type: 'custominteractive', customData, sender: DOCTOR },
  ]);
});

/**
 * The call has a session id but no caller; a test that needs one sets it.
 */
async function listenForCalls() {
  const ofCalls = jest.spyOn(CometChat, 'addCallListener').mockReturnValue();
  const service = await loggedIn();
  const onIncomingCallReceived = jest.fn();
  service.addCallListener('id', { onIncomingCallReceived });
  const ringing = new CometChat.Call(PATIENT.uid, 'video', 'user');
  ringing.setSessionId('call-1');
  return { service, ringing, onIncomingCallReceived, ofCalls };
}

test('a call rings, runs once it is taken, and is over when the other one says so', async () => {
  const { service, ringing, onIncomingCallReceived, ofCalls } = await listenForCalls();
  ringing.setCallInitiator(new CometChat.User(DOCTOR));

  ofCalls.mock.lastCall?.[1].onIncomingCallReceived?.(ringing);
  // The same object is asked to the end of the test, which shows that its status follows the
  // events.
  const [call] = onIncomingCallReceived.mock.lastCall;
  expect([call.getSessionId(), call.getStatus(), call.getCallInitiator()]).toEqual(['call-1', 'initiated', DOCTOR]);
  jest.spyOn(CometChat, 'acceptCall').mockResolvedValue(ringing);
  await service.acceptCall('call-1');
  expect(call.getStatus()).toBe('ongoing');
  // The other side hangs up: this comes as an event, not as the result of a request.
  ofCalls.mock.lastCall?.[1].onCallEndedMessageReceived?.(ringing);
  expect(call.getStatus()).toBe('ended');
});

test("a call without its caller rings all the same, and ends for them when its acceptance wasn't heard", async () => {
  const { service, ringing, onIncomingCallReceived, ofCalls } = await listenForCalls();
  ofCalls.mock.lastCall?.[1].onIncomingCallReceived?.(ringing);
  expect(onIncomingCallReceived.mock.lastCall[0].getCallInitiator()).toMatchObject({ name: '' });

  // With the acceptance failed the kit holds no active call, so `endCall` has to decline it
  // instead.
  jest.spyOn(CometChat, 'acceptCall').mockRejectedValue(new Error('Offline'));
  await expect(service.acceptCall('call-1')).rejects.toThrow('Offline');
  const told = jest.spyOn(CometChat, 'rejectCall').mockResolvedValue(ringing);
  await service.endCall('call-1');
  expect(told).toHaveBeenCalledWith('call-1', 'rejected');
});
