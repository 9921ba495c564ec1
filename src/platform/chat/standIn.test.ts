import axios from 'axios';

import { createChatStandIn } from './standIn';

const DOCTOR = { uid: '7', name: 'Dr Rao' };
const HELLO = {
  id: 1,
  guid: '5',
  muid: 'm1',
  category: 'message',
  type: 'text',
  text: 'Hello',
  sender: DOCTOR,
  sentAt: '2026-01-01T10:00:00Z',
};
/**
 * Each breaks one thing: no message at all, no sender, a text that is an object, a time that is
 * none.
 */
const MISFITS = [null, { ...HELLO, sender: null }, { ...HELLO, text: {} }, { ...HELLO, sentAt: 'text' }];

/** Gives these answers in their order, after that to the login. */
async function chatWith(...answers: unknown[]) {
  const waiting = [{ user: { uid: '31', name: 'Meera' }, cursor: 0 }, ...answers];
  // The inner `data` is the back end's envelope, the outer one is axios's.
  const request = jest.spyOn(axios, 'request').mockImplementation(async () => ({ data: { data: waiting.shift() } }));
  const chat = createChatStandIn('');
  const onMessageReceived = jest.fn();
  chat.addMessageListener('test', { onMessageReceived });
  await chat.login({ authToken: 'token' });
  return { chat, request, onMessageReceived };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('news that make no sense are passed over, and not asked for again', async () => {
  // `true` answers the poll that the login starts; it is no list and counts as no news. These
  // seven follow 500 ms later.
  const events = [null, { kind: 'call' }, ...[...MISFITS, HELLO].map((message) => ({ kind: 'message', message }))];
  const { request, onMessageReceived } = await chatWith(true, events);

  // Long enough for the third poll, which has to ask for what comes after 7.
  await jest.advanceTimersByTimeAsync(1000);

  expect(onMessageReceived.mock.calls).toEqual([[HELLO]]);
  expect(request).toHaveBeenLastCalledWith(expect.objectContaining({ params: { after: events.length } }));
});

test('a conversation loses its misfits, and a group that is none is a failure', async () => {
  // The empty list goes to the login's own poll.
  const { chat } = await chatWith([], [...MISFITS, HELLO], 0);

  expect(await chat.fetchPreviousMessages('5', { limit: 30 })).toEqual([HELLO]);
  await expect(chat.getGroup('5')).rejects.toThrow('makes no sense');
});
