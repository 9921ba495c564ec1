import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createStandIn, type StandIn } from '@testing/standIn';
import { delay } from 'es-toolkit';

import { reminders } from '@/platform/notifications';
import { logoutUser, sendOtp, verifyOtp } from '@/session/user';

import { createBackend } from '../../../../backend/app.ts';
import { MEERA, ONE_TIME_PASSWORD as otp, ROHAN } from '../../../../backend/data/people.ts';

jest.mock('@/platform/notifications', () => jest.requireActual('@/platform/notifications/reminders.web'));

const PATH = '/portal/growth/reminder';
const [SCALP, SERUM] = ['Reminder: Massage your scalp', 'Reminder: Let the serum sink in'];
const flip = async (name: string) => fireEvent.press(await screen.findByRole('switch', { name }));
const isOn = (name: string) => screen.queryByRole('switch', { name, checked: true }) !== null;

/** What the switch says, how many reminders the phone has, and how many presses the back end has heard of. */
const state = ({ standIn }: MountedApp) => [
  isOn(SCALP),
  reminders.standIn!.scheduled().length,
  standIn.requests.filter(({ path }) => path === PATH).length,
];

async function openTasks(standIn?: StandIn) {
  const app = await mountApp({ customer: MEERA, standIn });
  await open('HabitHome');
  await screen.findByRole('switch', { name: SCALP });
  return app;
}

afterEach(() => reminders.standIn!.setAllowed(true));

test.each([
  ['on', 0, [true, 7, 1]],
  ['off', 1, [false, 0, 2]],
])('a reminder whose turning %s got no answer is as the back end has it', async (_, before, expected) => {
  const app = await openTasks();
  if (before) await flip(SCALP);
  await app.until(() => expect(state(app)[2]).toBe(before));
  app.standIn.faults.set({ path: PATH, kind: 'lost', times: 1 });
  await flip(SCALP);
  await app.pass(5000);
  expect(state(app)).toEqual(expected);
});

/** In milliseconds: when a change of a reminder is made, and how long its answer then takes. */
function createSlowStandIn({ until = 0, answer = 0 }): StandIn {
  const backend = createBackend({ brand: 'ZV' });
  async function fetch(request: Request): Promise<Response> {
    if (!request.url.endsWith(PATH)) return backend.fetch(request);
    await delay(until);
    const response = await backend.fetch(request);
    await delay(answer);
    return response;
  }
  return createStandIn('ZV', { ...backend, fetch });
}

test('the phone follows a change that is made after the app has given up', async () => {
  const app = await openTasks(createSlowStandIn({ until: 70_000 }));
  await flip(SCALP);
  await app.pass(65_000);
  expect(state(app)).toEqual([false, 0, 1]);
  await app.pass(75_000);
  expect(state(app)).toEqual([true, 7, 1]);
});

test('a reminder that was saved as the app ended is on the phone after the next visit', async () => {
  const app = await openTasks(createSlowStandIn({ answer: 5000 }));
  await flip(SCALP);
  await app.pass(1000);
  await app.relaunchAfterKill();
  expect(state(app)).toEqual([false, 0, 1]);
  await open('HabitHome');
  await app.until(() => expect(state(app)).toEqual([true, 7, 1]));
});

test('who changes their mind while it is being saved gets what they wanted last', async () => {
  const app = await openTasks();
  app.standIn.faults.set({ path: PATH, kind: 'slow', delay: 12_000, times: 1 });
  await flip(SCALP);
  await app.pass(1000);
  await flip(SCALP);
  expect(isOn(SCALP)).toBe(false);
  await app.pass(20_000);
  expect(state(app)).toEqual([false, 0, 2]);
});

test('who presses again while the page is fetched after a call without an answer is heard', async () => {
  const app = await openTasks();
  app.standIn.faults.set({ path: PATH, kind: 'dropped', times: 1 });
  app.standIn.faults.set({ path: '/portal/growth/home', kind: 'slow', delay: 8000, times: 1 });
  await flip(SCALP);
  await app.pass(2000);
  await flip(SCALP);
  await flip(SCALP);
  await app.pass(20_000);
  expect(state(app)).toEqual([true, 7, 2]);
});

test('what somebody pressed before they left isn’t sent for the next customer', async () => {
  const app = await openTasks();
  app.standIn.faults.set({ path: PATH, kind: 'slow', delay: 30_000, times: 1 });
  for (let press = 0; press < 3; press += 1) await flip(SCALP);
  await app.pass(1000);
  await act(async () => void logoutUser());
  await app.pass(3000);
  const { phoneNumber } = ROHAN;
  await act(async () => void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp })));
  await app.pass(60_000);
  expect(state(app)[2]).toBe(1);
});

test.each([
  [1, [false, 0, 2]],
  [2, [true, 7, 1]],
])('%i presses while a chosen time is being saved are heard, and ask for no other', async (presses, expected) => {
  const app = await openTasks();
  await flip(SERUM);
  app.standIn.faults.set({ path: PATH, kind: 'slow', delay: 4000, times: 1 });
  await fireEvent.press(await screen.findByText('Set reminder'));
  await app.pass(1000);
  for (let press = 0; press < presses; press += 1) await flip(SERUM);
  await app.pass(15_000);
  expect(screen.queryByText('Set reminder')).toBeNull();
  expect([isOn(SERUM), ...state(app).slice(1)]).toEqual(expected);
});

// A hasty finger is faster than the sheet.
test.each([
  [2, 'Set reminder', [true, 7, 1]],
  [3, 'Close', [false, 0, 0]],
])('%i taps before the time is asked for are over with "%s"', async (taps, answer, expected) => {
  const app = await openTasks();
  for (let tap = 0; tap < taps; tap += 1) await flip(SERUM);
  await fireEvent.press(screen.queryByText(answer) ?? screen.getByLabelText(answer));
  await app.pass(15_000);
  expect(screen.queryByText('Set reminder')).toBeNull();
  expect([isOn(SERUM), ...state(app).slice(1)]).toEqual(expected);
});

test('the switch is heard while a new time is being saved', async () => {
  const app = await openTasks();
  await flip(SERUM);
  await fireEvent.press(await screen.findByText('Set reminder'));
  await app.pass(2000);
  app.standIn.faults.set({ path: PATH, kind: 'slow', delay: 4000, times: 1 });
  await fireEvent.press(screen.getByText('Remind me'));
  await fireEvent.press(await screen.findByText('Set reminder'));
  await flip(SERUM);
  await app.pass(15_000);
  expect([isOn(SERUM), ...state(app).slice(1)]).toEqual([false, 0, 3]);
});

test('the reminders of this morning, told late, take back none that was set meanwhile', async () => {
  const app = await mountApp({ customer: MEERA });
  const { fetch } = app.standIn;
  app.standIn.fetch = async (input, init) => {
    const answer = await fetch(input, init);
    if (app.standIn.requests.at(-1)?.path === '/portal/growth/config') await delay(6000);
    return answer;
  };
  await open('HabitHome');
  await flip(SCALP);
  await app.pass(20_000);
  expect(state(app)).toEqual([true, 7, 1]);
});

test('a press while notifications are forbidden turns off no other reminder', async () => {
  const app = await openTasks();
  await flip(SCALP);
  await app.until(() => expect(state(app)).toEqual([true, 7, 1]));
  reminders.standIn!.setAllowed(false);
  await flip(SERUM);
  await screen.findByText('Notifications are off');
  reminders.standIn!.setAllowed(true);
  await fireEvent.press(screen.getByLabelText('Close'));
  await app.pass(1000);
  expect([isOn(SERUM), ...state(app)]).toEqual([false, true, 7, 1]);
});
