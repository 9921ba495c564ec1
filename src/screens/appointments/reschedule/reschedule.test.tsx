import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { type MountedApp, mountApp } from '@testing/mountApp';
import { createPhone } from '@testing/phone';
import { createStandIn, type StandIn } from '@testing/standIn';

import { ORIGINS } from '@/config/origins';
import { navigate } from '@/core/navigation/navigationRef';
import { logoutUser } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { ISHA, ONE_TIME_PASSWORD, TARA } from '../../../../backend/data/people';

const MOVE = '/portal/consult/reschedule-appointment';
const TITLE = 'Pick a new slot';
const linkTo = (token: string) => `${ORIGINS.site}/reschedule?token=${token}`;

const see = (app: MountedApp, text: string) => app.until(() => screen.getAllByText(text));
const moves = (app: MountedApp) => app.standIn.requests.filter(({ path }) => path === MOVE);
const button = () => screen.getAllByRole('button', { name: 'Reschedule' }).at(-1)!;
const slotsReady = (app: MountedApp) => app.until(() => expect(button()).toBeEnabled());

async function tokenOfIsha(standIn: StandIn): Promise<string> {
  const phone = createPhone(standIn);
  await phone.logIn(ISHA.phoneNumber);
  return ((await phone.ask('GET', 'consult/future-appointment')).data as { scheduleToken: string }).scheduleToken;
}

async function ishaFollowsHerLink() {
  const standIn = createStandIn();
  const scheduleToken = await tokenOfIsha(standIn);
  const app = await mountApp({ standIn, customer: ISHA, link: linkTo(scheduleToken) });
  await slotsReady(app);
  return { app, scheduleToken };
}

test('a link opens the sheet each time it is followed; two quick presses move once, also on the tab below', async () => {
  const { app, scheduleToken } = await ishaFollowsHerLink();
  expect(app.stack()).toEqual(['Root']);
  await fireEvent.press(screen.getAllByLabelText('Close').at(-1)!);
  await app.until(() => expect(screen.queryByText(TITLE)).toBeNull());

  await act(async () => navigate('CommsHomePage'));
  await app.until(() => screen.getAllByText('Edit'));
  await app.openLink(linkTo(scheduleToken));
  await slotsReady(app);
  const reschedule = button();
  await act(() => Promise.all([fireEvent.press(reschedule), fireEvent.press(reschedule)]));
  await app.until(() => expect(screen.queryByText(TITLE)).toBeNull());
  expect(moves(app).map(({ body }) => body)).toMatchObject([{ schedule_token: scheduleToken }]);
  const { slot } = moves(app)[0]!.body as { slot: string };
  await see(app, slot);
  expect(app.route()?.name).toBe('CommsHomePage');
  expect(app.stack()).toEqual(['Root']);
});

test('a taken slot and a failed call are told, and the sheet stays with fresh slots until its customer leaves', async () => {
  const { app } = await ishaFollowsHerLink();
  app.standIn.faults.set({ path: MOVE, kind: 'failing', times: 1 });
  await fireEvent.press(button());
  await see(app, 'Some error has occurred, Please try again!');
  await slotsReady(app);

  const { appointment_date: date, slot } = moves(app)[0]!.body as { appointment_date: string; slot: string };
  const otherPhone = createPhone(app.standIn);
  await otherPhone.logIn(TARA.phoneNumber);
  await otherPhone.ask('POST', 'consult/book-slot', { date, slot, category: ['skin'] });
  await fireEvent.press(button());
  await see(app, 'All Slots are full');
  await app.until(() => expect(screen.queryByRole('radio', { value: { text: slot } })).toBeNull());
  expect(screen.getByText(TITLE)).toBeOnTheScreen();

  await act(async () => void logoutUser());
  await app.until(() => expect(screen.queryByText(TITLE)).toBeNull());
});

test.each([
  ['its own', 'pending', 4],
  ['no other', 'booked', 0],
])('an appointment that an order waits for is reported for %s link', async (_, token, count) => {
  const real = createStandIn();
  const answers: Record<string, object> = {
    '/portal/consult/future-appointment': {
      scheduledAppointAvailable: true,
      scheduleToken: 'booked',
      pendingOrderAppointmentAvailable: true,
      pendingOrderAppointment: { scheduleToken: 'pending', appointmentId: 'P1', category: 'skin' },
    },
    [MOVE]: {},
  };
  const fetch: typeof real.fetch = async (input, init) => {
    const data = answers[new URL(input instanceof Request ? input.url : input).pathname];
    return data ? Response.json({ status: true, data }) : real.fetch(input, init);
  };
  const app = await mountApp({ standIn: { ...real, fetch }, customer: ISHA, link: linkTo(token) });
  await slotsReady(app);
  await fireEvent.press(button());
  await app.until(() => expect(screen.queryByText(TITLE)).toBeNull());

  const events: unknown[] = [
    EVENT_MAP.PENDING_ORDER_APPOINTMENT_SEEN,
    EVENT_MAP.PENDING_ORDER_RESCHEDULE_SEEN,
    EVENT_MAP.PENDING_ORDER_RESCHEDULE_SUBMIT,
    EVENT_MAP.PENDING_ORDER_RESCHEDULE_CONFIRM,
  ];
  expect((await takeEvents()).filter(([event]) => events.includes(event))).toMatchObject(
    events.slice(0, count).map((event) => [event, { Category: 'skin' }]),
  );
});

test('a link that is not for one of the customer’s appointments says so, and offers no slot', async () => {
  const app = await mountApp({ customer: ISHA, link: linkTo('somebody-else’s') });
  await see(app, 'This appointment can’t be moved');
  expect(screen.queryByRole('button', { name: 'Reschedule' })).toBeNull();
  await fireEvent.press(screen.getByText('Close'));
  await app.until(() => expect(screen.queryByText(TITLE)).toBeNull());
});

test('a guest’s link opens the sheet after the login', async () => {
  const standIn = createStandIn();
  const app = await mountApp({ standIn, link: linkTo(await tokenOfIsha(standIn)) });
  await fireEvent.changeText(await screen.findByTestId('phoneNumber'), ISHA.phoneNumber);
  await fireEvent.press(screen.getByText('Get OTP'));
  await fireEvent.changeText(await screen.findByTestId('otp'), ONE_TIME_PASSWORD);
  await slotsReady(app);
  expect(app.stack()).toEqual(['Root']);
});

test('a guest who backs out of the login meets no blank screen', async () => {
  const app = await mountApp({ link: linkTo('any') });
  await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
  await app.until(() => fireEvent.press(screen.getByLabelText(/back/i)));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
  expect(screen.queryByText(TITLE)).toBeNull();
});

test('without a token the interstitial makes way at once', async () => {
  const app = await mountApp({ customer: ISHA });
  await act(async () => navigate('RescheduleAppointmentInterstitial'));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});
