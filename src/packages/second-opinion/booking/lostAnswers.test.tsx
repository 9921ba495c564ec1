import { act, fireEvent, screen } from '@testing-library/react-native';
import { runningForMeera } from '@testing/consultations';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { delay } from 'es-toolkit';

import { navigationRef } from '@/core/navigation/navigationRef';
import { logoutUser, sendOtp, verifyOtp } from '@/session/user';

import { KAVYA, MEERA, ONE_TIME_PASSWORD, type Person } from '../../../../backend/data/people.ts';
import { HOOKS } from '../shell/stores/useCometChatStore';

const BOOKINGS = '/so/consultations';
/** By the doctor who does only what a test says. */
const ORDER = { doctorId: 7003, patientId: 50_001, source: 'Test', fixedPrice: 99 };
const BOOKED = 'Your consultation is booked. You find it in your chats.';

const logOut = () => act(logoutUser);
const logIn = ({ phoneNumber }: Person) =>
  act(() => sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD })));
/**
 * Counts requests, not answers: a booking whose answer was lost counts as one, so a silent second
 * attempt to book would show here.
 */
const posted = ({ standIn }: MountedApp) =>
  standIn.requests.filter(({ path, method }) => path === BOOKINGS && method === 'POST').length;
/** Of all consultations of that doctor with this patient. */
const heard = ({ standIn }: MountedApp) => standIn.doctorOf(9001).heard();
/**
 * The length is compared as well because `arrayContaining` alone would pass if 9001 were heard
 * twice. For 9001 and 9002 it takes exactly two messages, one for each, in either order.
 */
const hears = (app: MountedApp, ...ids: number[]) =>
  app.until(() => {
    const news = ids.map((consultationId) => expect.objectContaining({ type: 'CONSULT_INITIATED', consultationId }));
    expect(heard(app)).toHaveLength(ids.length);
    expect(heard(app)).toEqual(expect.arrayContaining(news));
  });

/** The answer is lost, and with it the connection. */
async function bookAndLoseConnection() {
  const app = await mountApp({ customer: MEERA });
  // Without `times` this lasts until `faults.clear()`, so the app can't look the booking up in the
  // meantime. The fault on POST below is used up by the first booking, and a second one gets its
  // answer.
  app.standIn.faults.set({ path: BOOKINGS, method: 'GET', kind: 'dropped' });
  app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'lost', times: 1 });
  await open('SONewConsultation', ORDER);
  // Callers start from the point where the customer has been told that the outcome is unknown.
  await app.until(() => screen.getByText(/^We could not confirm your consultation/));
  return app;
}

// Each row gives the end of the test's name and the event after which the booking has to be
// settled. The first does nothing, as clearing the faults is the event.
test.each<[string, (app: MountedApp) => Promise<unknown>]>([
  ['the connection returns', async () => undefined],
  ['the app starts again', (app) => app.relaunchAfterKill()],
  [
    'the customer logs in again',
    async () => {
      await logOut();
      await logIn(MEERA);
    },
  ],
])('the doctor of a booking whose answer was lost hears of it once %s', async (_, go) => {
  const app = await bookAndLoseConnection();
  // Time for attempts while lookups still fail. The doctor must hear nothing before the app knows
  // the consultation.
  await app.pass(20_000);
  expect(heard(app)).toEqual([]);
  app.standIn.faults.clear();
  await go(app);
  await hears(app, 9001);
  screen.getByText(BOOKED);
  // `hears` stops at the first match, so a repeated message or booking would only turn up in this
  // extra time.
  await app.pass(20_000);
  expect([heard(app).length, posted(app)]).toEqual([1, 1]);
});

/** It is made, and its answer is on the way. */
async function bookWithLateAnswer() {
  const app = await mountApp({ customer: MEERA });
  const { fetch } = app.standIn;
  // The request goes through at once and only its answer is held for 3 seconds. That leaves a gap
  // in which the booking exists but the app doesn't know it.
  app.standIn.fetch = async (input, init) => {
    const answer = await fetch(input, init);
    if (posted(app) > 0) await delay(3000);
    return answer;
  };
  await open('SONewConsultation', ORDER);
  await app.until(() => expect(posted(app)).toBe(1));
  // The booking under way keeps its delay, since it already runs in the replaced function. Later
  // requests are answered at normal speed.
  app.standIn.fetch = fetch;
  return app;
}

test('the doctor of a booking during which the phone ends the app hears of it at the next start', async () => {
  const app = await bookWithLateAnswer();
  await app.relaunchAfterKill();
  await hears(app, 9001);
  // The restarted app has found the first booking and not made another.
  expect(posted(app)).toBe(1);
});

test('a booking during which the customer logs out is settled under their own next login', async () => {
  const app = await bookWithLateAnswer();
  await logOut();
  // Longer than the 3 seconds of delay, so the answer comes in while nobody is logged in.
  await app.pass(5000);
  await logIn(KAVYA);
  // Emptied in place, so that what is checked below was sent under the second customer's login.
  app.standIn.requests.length = 0;
  await app.pass(20_000);
  expect(app.standIn.requests.filter(({ path }) => path.startsWith('/so/'))).toEqual([]);
  await logOut();
  await logIn(MEERA);
  await hears(app, 9001);
});

test("the chat that is open isn't broken off to tell another patient's doctor", async () => {
  const app = await bookAndLoseConnection();
  // The running chat is for patient 50002, the unanswered booking for patient 50001.
  const { consultationId, doctor } = await runningForMeera(app.standIn, 50_002);
  await open('SOPatientConsultation', { consultationId });
  await app.until(() => screen.getByText('Session active'));
  app.standIn.faults.clear();
  // The booking could be looked up by now, so it is the open chat that holds the message back. The
  // doctor's words arriving next show that the chat still receives.
  await app.pass(10_000);
  doctor.say('Are you there?');
  await app.until(() => screen.getByText('Are you there?'));
  expect(heard(app)).toEqual([]);
  await act(async () => navigationRef.goBack());
  await hears(app, 9001);
});

test('who has followed a link during a booking hears there that it was made', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'slow', delay: 5000 });
  await open('SONewConsultation', ORDER);
  // The link must be followed after the request has gone out and before its answer, which takes 5
  // seconds.
  await app.until(() => expect(posted(app)).toBe(1));
  await open('SOBookmarks');
  await app.until(() => screen.getByText(BOOKED));
  expect(app.route()?.name).toBe('SOBookmarks');
  await act(async () => navigationRef.goBack());
  // The booking screen under the bookmarks has given way to the chat, so going back can't land on
  // a form that books again.
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SOPatientConsultation']));
});

test('a booking without an answer lets the customer go, and tells them later', async () => {
  const app = await mountApp({ customer: MEERA });
  // Gives the booking screen something beneath it to go back to.
  await open('SOBookmarks');
  app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'slow', delay: 40_000 });
  await open('SONewConsultation', ORDER);
  await app.until(() => expect(posted(app)).toBe(1));
  // At first there is no way back; 10 seconds later there is one, though the answer is still
  // outstanding.
  expect(screen.queryByLabelText('Back')).toBeNull();
  await app.pass(10_000);
  await fireEvent.press(screen.getByLabelText('Back'));
  expect(app.stack()).toEqual(['Root', 'SOBookmarks']);
  // With the 10 seconds before, this reaches the 40 seconds of the delay. The news then shows
  // where the customer is, without moving them.
  await app.pass(30_000);
  screen.getByText(BOOKED);
  await hears(app, 9001);
  expect(app.stack()).toEqual(['Root', 'SOBookmarks']);
});

test('nobody pays for another consultation while one is unanswered, unless they say so', async () => {
  const app = await bookAndLoseConnection();
  await act(async () => navigationRef.goBack());
  // The question comes up for another doctor too, not just for the one whose booking is open.
  await open('SONewConsultation', { ...ORDER, doctorId: 7001 });
  await fireEvent.press(await screen.findByText('No'));
  await app.until(() => screen.getByRole('tab', { name: 'Chats', selected: true }));
  expect(posted(app)).toBe(1);

  // Lookups still fail here, but the lost answer was used up by the first booking, so this one
  // opens its chat. Clearing the faults afterwards lets the first be settled as well.
  await open('SONewConsultation', ORDER);
  await fireEvent.press(await screen.findByText('Yes'));
  await app.until(() => expect(app.route()?.name).toBe('SOPatientConsultation'));
  app.standIn.faults.clear();
  await hears(app, 9001, 9002);
});

test('who has gone back while the chat was opening for one doctor is asked before they pay another', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('SOBookmarks');
  const { loadCometChat } = HOOKS.useCometChatStore.getState();
  // Holds up the opening of the chat for 15 seconds. The customer goes back after 10, when the
  // chat can't have opened yet.
  HOOKS.useCometChatStore.setState({ loadCometChat: () => delay(15_000).then(loadCometChat) });
  await open('SONewConsultation', ORDER);
  await app.pass(10_000);
  await fireEvent.press(screen.getByLabelText('Back'));
  await open('SONewConsultation', { ...ORDER, doctorId: 7001 });
  await fireEvent.press(await screen.findByText('No'));
  await hears(app, 9001);
  expect(posted(app)).toBe(1);
});

test('a booking that never got an answer asks nobody whether to pay again two days later', async () => {
  const app = await bookAndLoseConnection();
  // Two days exceed the 24 hours that openBookings.ts allows. The age is checked by the shape
  // handed to the storage, hence the restart, which has the list read again.
  jest.setSystemTime(Date.now() + 2 * 24 * 60 * 60_000);
  await app.relaunchAfterKill();
  await open('SONewConsultation', { ...ORDER, doctorId: 7001 });
  await app.until(() => expect(posted(app)).toBe(2));
});

test('two bookings of the same doctor whose answers were lost are two consultations, each told of once', async () => {
  const app = await bookAndLoseConnection();
  // The fault of the first booking is spent, so the second needs its own. Neither booking then has
  // a known consultation, and the two must not be matched to the same one.
  app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'lost', times: 1 });
  await open('SONewConsultation', ORDER);
  await fireEvent.press(await screen.findByText('Yes'));
  await app.until(() => expect(posted(app)).toBe(2));
  await app.pass(10_000);
  app.standIn.faults.clear();
  await app.relaunchAfterKill();
  await app.pass(20_000);
  await hears(app, 9001, 9002);
});

test('a doctor whose chat service answers nothing hears of a booking once', async () => {
  const app = await mountApp({ customer: MEERA });
  // Two answers are lost and the third comes through, which makes three requests. The doctor must
  // still hear a single message.
  app.standIn.faults.set({ path: '/chat/custom-messages', kind: 'lost', times: 2 });
  await open('SONewConsultation', ORDER);
  await app.until(() =>
    expect(app.standIn.requests.filter(({ path }) => path === '/chat/custom-messages').length).toBe(3),
  );
  await hears(app, 9001);
});

test('who was told to look for a booking that never arrived hears that there is none', async () => {
  const app = await mountApp({ customer: MEERA });
  // Unlike `lost`, `dropped` keeps the request from arriving, so there is no consultation to find.
  app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'dropped', times: 1 });
  await open('SONewConsultation', ORDER);
  await app.until(() => screen.getByText(/^We could not confirm your consultation/));
  // The app has to keep looking for a while before it may say that nothing was booked.
  await app.pass(110_000);
  await app.until(() => screen.getByText(/^Your consultation was not booked/));
  // Nothing asks whether to pay again.
  await open('SONewConsultation', ORDER);
  await app.until(() => expect(app.route()?.name).toBe('SOPatientConsultation'));
});

test('a booking that a slow line finds only after the customer was let go is told to them', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: BOOKINGS, method: 'POST', kind: 'lost', times: 1 });
  // The list and the single consultation each take 6 seconds, twice, so the first message the
  // customer sees is that the booking couldn't be confirmed.
  app.standIn.faults.set({ path: BOOKINGS, method: 'GET', kind: 'slow', delay: 6000, times: 2 });
  app.standIn.faults.set({ path: `${BOOKINGS}/9001`, method: 'GET', kind: 'slow', delay: 6000, times: 2 });
  await open('SONewConsultation', ORDER);
  await app.until(() => screen.getByText(/^We could not confirm your consultation/));
  await app.until(() => screen.getByText(BOOKED));
  await hears(app, 9001);
  expect(posted(app)).toBe(1);
});
