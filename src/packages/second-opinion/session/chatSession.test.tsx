import { act } from '@testing-library/react-native';
import { runningForMeera } from '@testing/consultations';
import { mountApp } from '@testing/mountApp';
import { delay } from 'es-toolkit';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import * as chat from '@/platform/chat/chatService';
import { pushMessaging } from '@/platform/push-messaging';
import { resetCustomer } from '@/session/customer';

import { MEERA } from '../../../../backend/data/people.ts';
import { MEERAS_PATIENTS } from '../../../../backend/features/second-opinion/booking/patientRecords.ts';
import { useCometChatStore } from '../shell/stores/useCometChatStore';
import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { findChatService, getChatUser, initializeCometChat, loginCometChat } from './chatSession';
import { setupCallListeners } from './useCometChat';

const [{ id: SHE }, { id: HER_SON }] = MEERAS_PATIENTS;

async function startChat() {
  jest.spyOn(pushMessaging, 'getToken').mockResolvedValue('push-token');
  const app = await mountApp({ customer: MEERA });
  await app.until(() => expect(useCometChatStore.getState().loadCometChat).toBeDefined());
  // The launch has left the chat's code alone.
  expect(findChatService()).toBeUndefined();
  // initializeCometChat throws without a configuration, so this comes first.
  useDynamicConfigStore.getState().setDynamicConfig({ credentials: { COMETCHAT_APP_ID: 'app' } });
  await initializeCometChat();
  // Leaves out the event connection and the prefix, so a request to /chat/login by POST reads
  // "POST login".
  const chatCalls = () =>
    app.standIn.requests
      .filter(({ path }) => path.startsWith('/chat/') && path !== '/chat/events')
      .map(({ method, path }) => `${method} ${path.slice('/chat/'.length)}`);
  return { app, chatCalls };
}

/** As the real kit does, the service has kept a login. Returns what it is asked from then on. */
function leaveLoggedIn(uid: number | string, startsAfter = 0): string[] {
  const asked: string[] = [];
  const note = (call: string) => async () => void asked.push(call);
  // The argument is evaluated before the one-time value is set, so this inner call still gets the
  // ordinary service. Only the next one created is the altered one.
  jest.spyOn(chat, 'createChatService').mockReturnValueOnce({
    ...chat.createChatService(''),
    async init() {
      // startService keeps this answer as earlierUid, which decides whether the first login has to
      // log somebody out.
      if (startsAfter) await delay(startsAfter);
      return String(uid);
    },
    login: () => note('login')().then(() => ({ uid: String(SHE), name: 'Meera' })),
    registerPushToken: note('register'),
    unregisterPushToken: note('unregister'),
    logout: note('logout'),
  });
  return asked;
}

/**
 * The order counts: logOut takes back the push token while the service still has its user.
 */
const [IN, OUT] = [
  ['POST login', 'PUT push-token'],
  ['DELETE push-token', 'POST logout'],
];

test('logins take turns, and only another chat user logs in anew', async () => {
  const { app, chatCalls } = await startChat();
  await loginCometChat(SHE);
  await app.pass(100);
  // Her own login finds her present and asks for nothing. The token registration it sets off
  // queues behind her son's login, finds another user there and gives up, so no second PUT comes
  // between.
  await Promise.all([String(SHE), HER_SON].map(loginCometChat));
  await app.pass(100);
  expect(chatCalls()).toEqual([...IN, ...OUT, ...IN]);
  expect(getChatUser()?.uid).toBe(String(HER_SON));
});

test('a push token that has changed arrives with the next login, also of the same user', async () => {
  const { app, chatCalls } = await startChat();
  await loginCometChat(SHE);
  await app.pass(100);
  // The second login sends no POST, as the user is the same, but every login registers the phone's
  // token again.
  jest.mocked(pushMessaging.getToken).mockResolvedValue('renewed');
  await loginCometChat(SHE);
  await app.pass(100);
  expect(chatCalls()).toEqual([...IN, 'PUT push-token']);
  expect(app.standIn.requests.findLast(({ method }) => method === 'PUT')?.body).toMatchObject({ token: 'renewed' });
});

test('a login whose turn is over when the back end lets it in leaves the next one alone', async () => {
  const { app } = await startChat();
  // The turn ends after 20,000 ms and her son's begins. When the token comes at 25,000, switchTo
  // sees that its turn is over and throws before it touches the session.
  app.standIn.faults.set({ path: '/so/chat-token', kind: 'slow', delay: 25_000, times: 1 });
  const late = loginCometChat(SHE).catch(() => 'refused');
  const next = loginCometChat(HER_SON);
  await app.pass(30_000);
  expect(await late).toBe('refused');
  await next;
  expect(getChatUser()?.uid).toBe(String(HER_SON));
});

test.each([
  ['the same customer’s', undefined],
  ['the next customer’s', resetCustomer],
])('a login that the service answers after the next one, %s, gives way to it', async (_, leave) => {
  const { createChatService } = chat;
  // Has to be in place before startChat, because the service is created once a run.
  jest.spyOn(chat, 'createChatService').mockImplementationOnce((origin) => {
    const service = createChatService(origin);
    // The real kit may take minutes.
    const login = jest.fn(service.login).mockImplementationOnce((it) => delay(25_000).then(() => service.login(it)));
    return { ...service, login };
  });
  const { app, chatCalls } = await startChat();
  const late = loginCometChat(SHE).catch(() => 'refused');
  await app.pass(1000);
  // Nobody is logged in yet, so leaving queues no log-out. The late login has to notice by itself
  // that its customer has gone.
  if (leave) await act(leave);
  const next = loginCometChat(HER_SON);
  await app.pass(30_000);
  expect(await late).toBe('refused');
  await next;
  expect(getChatUser()?.uid).toBe(String(HER_SON));
  const logins = chatCalls().filter((call) => call.startsWith('POST'));
  // Her son's login goes out at about 20,000 ms, when her turn is over. Hers reaches the back end
  // at about 25,000 and displaces his, so she is logged out and he is logged in once more.
  expect(logins).toEqual(['POST login', 'POST login', 'POST logout', 'POST login']);
});

test('a login doesn’t wait for a push token, and one that comes too late is nobody’s', async () => {
  const { app, chatCalls } = await startChat();
  let arrive = (_token: string): void => undefined;
  // Holds back just the first token, the one asked for after her login. Her son's registration
  // gets the usual answer.
  jest.spyOn(pushMessaging, 'getToken').mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await loginCometChat(SHE);
  await loginCometChat(HER_SON);
  // By now the chat user is no longer the one for whom this token was asked, so the registration
  // drops it.
  arrive('push-token');
  await app.pass(100);
  expect(chatCalls()).toEqual(['POST login', ...OUT, ...IN]);
});

test('when the customer leaves nothing arrives any more', async () => {
  const { app, chatCalls } = await startChat();
  const { doctor } = await runningForMeera(app.standIn);
  const onIncomingCallReceived = jest.fn();
  // Only after startChat: without a service the listeners would silently go nowhere.
  setupCallListeners({ onIncomingCallReceived });
  await loginCometChat(SHE);
  await app.pass(100);

  // Taking back the push token is the first step of the log-out. While it hangs the service still
  // has her logged in, so the doctor's call can arrive, and only the check for a chat user stops
  // it.
  app.standIn.faults.set({ path: '/chat/push-token', kind: 'slow', times: 1 });
  await act(resetCustomer);
  doctor.call();
  await app.pass(5000);
  expect(onIncomingCallReceived).not.toHaveBeenCalled();
  await loginCometChat(HER_SON);
  await app.pass(100);
  expect(chatCalls()).toEqual([...IN, ...OUT, ...IN]);
});

test('a login that is answered after the customer has left is undone', async () => {
  const { app, chatCalls } = await startChat();
  app.standIn.faults.set({ path: '/chat/login', kind: 'slow' });
  const outcome = loginCometChat(SHE).catch(() => 'refused');
  // A customer who left before the turn began would be refused without a request, so the login has
  // to be on its way first.
  await app.until(() => expect(chatCalls()).toEqual(['POST login']));
  await act(resetCustomer);
  await app.pass(4000);
  // The login undoes itself with a log-out and rejects before it would register a push token,
  // hence no PUT.
  expect([await outcome, getChatUser(), chatCalls()]).toEqual(['refused', undefined, ['POST login', ...OUT]]);
});

test('a customer who leaves in a run without the chat takes its notifications along', async () => {
  const { CHAT_APP_ID } = ProtectedStorageAsync.keys;
  const asked = leaveLoggedIn(SHE);
  const app = await mountApp({ customer: MEERA });
  // The chat isn't started in this run. The stored app id is what remains of the earlier one, and
  // it goes once the log-out is done.
  await ProtectedStorageAsync.setItem(CHAT_APP_ID, 'app');
  await act(resetCustomer);
  await app.pass(100);
  expect([asked, await ProtectedStorageAsync.getItem(CHAT_APP_ID)]).toEqual([['unregister', 'logout'], '']);
});

test('a chat that is slow to start holds up no log-out, and is left all the same', async () => {
  const asked = leaveLoggedIn(SHE, 15_000);
  const app = await mountApp({ customer: MEERA });
  await ProtectedStorageAsync.setItem(ProtectedStorageAsync.keys.CHAT_APP_ID, 'app');
  const hasLeft = jest.fn();
  // The callback doesn't return the log-out's promise, so act doesn't wait for it and the test can
  // see when it settles.
  await act(async () => void resetCustomer().then(hasLeft));
  // Leaving waits 2000 ms at most for the chat. The service starts at 15,000, still within its own
  // limit of 20,000, and the log-out follows then.
  await app.pass(3000);
  expect(hasLeft).toHaveBeenCalled();
  await app.pass(15_000);
  expect(asked).toEqual(['unregister', 'logout']);
});

test.each([
  ['somebody else is logged out first', HER_SON, ['unregister', 'logout']],
  // A log-out would spend the token that the back end may hand out again.
  ['the same user stays', SHE, []],
])('after an earlier run, %s', async (_, earlier, before) => {
  const asked = leaveLoggedIn(earlier);
  const { app } = await startChat();
  await loginCometChat(SHE);
  await app.pass(100);
  expect(asked).toEqual([...before, 'login', 'register']);
  // Stored before the login, so that a later run can end it even without the chat's configuration.
  expect(await ProtectedStorageAsync.getItem(ProtectedStorageAsync.keys.CHAT_APP_ID)).toBe('app');
});
