import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createPhone } from '@testing/phone';
import { createStandIn } from '@testing/standIn';

import { navigationRef } from '@/core/navigation/navigationRef';
import { refetchPageInFront } from '@/session/changes';
import { EVENT_MAP } from '@/utils/analytics';

import { slotAfter } from '../../../../backend/calendar';
import { ISHA, MEERA, NEHA, type Person, TARA } from '../../../../backend/data/people';

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const datesShown = () => screen.queryAllByTestId('appointmentDate').map(({ props }) => props.children);
const isWaiting = () => screen.queryByTestId('cart-skeleton') !== null;
const ISHAS_DATES = [slotAfter(3, 11).date, slotAfter(5, 15).date];

async function openTab(customer?: Person, standIn = createStandIn()) {
  const app = await mountApp({ customer, standIn });
  await act(() => navigationRef.navigate('CommsHomePage' as never));
  const sent = (path: string) => standIn.requests.filter((it) => it.path === `/portal/${path}`).map(({ body }) => body);
  return { ...app, sent };
}

async function chooseFromMenu(card: number, entry: string): Promise<void> {
  await fireEvent.press((await screen.findAllByTestId('editAppointmentCta'))[card]!);
  await press(entry);
}

async function confirmFirstSlot(): Promise<void> {
  const [slot] = await screen.findAllByTestId('slotChip');
  await fireEvent.press(slot!);
  // A card below the sheet may have a button of this name, too.
  await fireEvent.press(screen.getAllByText('Reschedule').at(-1)!);
}

test('a guest is sent to the login, which leads back to the tab', async () => {
  const app = await openTab();
  await app.until(() => expect(app.stack()).toHaveLength(2));
  expect(navigationRef.getRootState()?.routes[1]?.params).toMatchObject({ loginNavigationRoute: 'CommsHomePage' });
  expect(app.sent('user/content')).toEqual([]);
});

test('a failed first load can be tried again', async () => {
  const standIn = createStandIn();
  standIn.faults.set({ path: '/portal/user/content', kind: 'failing', times: 1 });
  await openTab(ISHA, standIn);
  await screen.findByText('Something went wrong');
  await press('Try again');
  await screen.findByText('View prescription');
  expect(await propertiesOf(EVENT_MAP.COMMS_CONSULT_SECTION_VIEWED)).toMatchObject([
    { 'State Viewed': 'IMAGE_UPLOAD', 'Future Appointment': true, 'Pending Appointment': false, 'Rx Exists': true },
  ]);
  expect(await propertiesOf(EVENT_MAP.COMMS_CONSULT_STATE_CARD)).toHaveLength(3);
});

test.each([{}, null])('an answer that holds %j leaves the tab bare', async (content) => {
  const app = await openTab(ISHA, standInAnswering({ 'user/content': content }));
  await app.until(() => expect(app.sent('user/content')).toHaveLength(1));
  await app.pass(500);
  expect([isWaiting(), screen.queryByText('Try again')]).toEqual([false, null]);
});

test('a skeleton stands at each return and after an own change, and a failed load gives the cards back', async () => {
  const app = await openTab(ISHA);
  const { faults } = app.standIn;
  const path = '/portal/user/content';
  await app.until(() => expect(datesShown()).toEqual(ISHAS_DATES));

  await openScreen('Cart');
  faults.set({ path, kind: 'slow', delay: 3000, times: 1 });
  await openScreen('CommsHomePage');
  await app.pass(2000);
  expect([isWaiting(), datesShown()]).toEqual([true, []]);
  await app.pass(2000);
  expect([isWaiting(), datesShown()]).toEqual([false, ISHAS_DATES]);

  await chooseFromMenu(1, 'Cancel Appointment');
  faults.set({ path, kind: 'slow', delay: 3000, times: 1 });
  await press('Yes, cancel it');
  await app.until(() => expect(isWaiting()).toBe(true));
  await app.until(() => expect([isWaiting(), datesShown()]).toEqual([false, [ISHAS_DATES[0]]]));

  faults.set({ path, kind: 'failing' });
  await act(async () => void refetchPageInFront());
  expect(isWaiting()).toBe(false);
  await openScreen('Cart');
  await openScreen('CommsHomePage');
  await app.pass(1000);
  expect([isWaiting(), datesShown(), app.sent('user/content').length]).toEqual([false, [ISHAS_DATES[0]], 5]);
});

test.each([
  ['a move', false, 3],
  // The second time it is asked whether the appointment has moved.
  ['a move whose answer was lost', true, 4],
])(
  'cards that could not be fetched after %s are looked up quietly, or the old time would stay',
  async (_, isLost, requests) => {
    const app = await openTab(ISHA);
    const { faults } = app.standIn;
    await chooseFromMenu(0, 'Reschedule Appointment');
    faults.set({ path: '/portal/user/content', kind: 'failing', times: 1 });
    if (isLost) faults.set({ path: '/portal/consult/reschedule-appointment', kind: 'lost', times: 1 });
    await confirmFirstSlot();
    await app.until(() => expect(app.sent('user/content')).toHaveLength(requests - 1));
    await app.pass(5000);
    expect([isWaiting(), datesShown()]).toEqual([false, ISHAS_DATES]);
    await app.pass(6000);
    expect(datesShown()).toEqual([expect.not.stringMatching(ISHAS_DATES[0]!), ISHAS_DATES[1]]);
    await app.pass(60_000);
    expect(app.sent('user/content')).toHaveLength(requests);
  },
);

test('the card whose menu was used is cancelled, also without the back end’s texts', async () => {
  const standIn = createStandIn();
  standIn.faults.set({ path: '/portal/page/ruro/da-config', kind: 'failing' });
  const app = await openTab(ISHA, standIn);
  await chooseFromMenu(1, 'Cancel Appointment');
  await press('Yes, Cancel');
  await app.until(() => expect(datesShown()).toEqual([ISHAS_DATES[0]]));
  expect(app.sent('consult/cancel')).toEqual([{ patientId: ISHA.id, appointmentId: expect.any(String) }]);
  expect(await propertiesOf(EVENT_MAP.COMMS_EDIT_APPT_CLICKED)).toHaveLength(1);
  expect(await propertiesOf(EVENT_MAP.COMMS_EDIT_APPT_ACTION_CLICKED)).toMatchObject([
    { 'User Consult State': 'UPCOMING_APPOINTMENT', 'Appointment State': 'Future', action: 'Cancel' },
  ]);
});

test('while one appointment is moved, the others can be changed too', async () => {
  const app = await openTab(ISHA);
  app.standIn.faults.set({ path: '/portal/consult/reschedule-appointment', kind: 'slow', delay: 4000, times: 1 });
  await chooseFromMenu(0, 'Reschedule Appointment');
  await confirmFirstSlot();
  await fireEvent.press(screen.getAllByTestId('backdrop', { includeHiddenElements: true }).at(-1)!);
  await fireEvent.press(screen.getAllByTestId('editAppointmentCta')[0]!);
  expect(screen.queryByText('Reschedule Appointment')).toBeNull();
  await chooseFromMenu(1, 'Reschedule Appointment');
  const slot = (await screen.findAllByTestId('slotChip'))[1]!;
  await fireEvent.press(slot);
  await app.until(() => expect(app.sent('user/content')).toHaveLength(2));
  await app.until(() => expect(datesShown()).not.toEqual(ISHAS_DATES));
  expect(slot).toBeChecked();
  await fireEvent.press(screen.getAllByTestId('backdrop', { includeHiddenElements: true }).at(-1)!);

  app.standIn.faults.set({ path: '/portal/consult/cancel', kind: 'slow', delay: 9000, times: 1 });
  for (const card of [1, 0]) {
    await chooseFromMenu(card, 'Cancel Appointment');
    await press('Yes, cancel it');
    await app.pass(8500);
  }
  await app.until(() => expect(datesShown()).toEqual([]));
});

test('who moves a second appointment while the first is long on its way reads why they have to wait', async () => {
  const app = await openTab(ISHA);
  app.standIn.faults.set({ path: '/portal/consult/reschedule-appointment', kind: 'slow', delay: 20_000, times: 1 });
  await chooseFromMenu(0, 'Reschedule Appointment');
  await confirmFirstSlot();
  await app.pass(9000);
  await fireEvent.press(screen.getAllByTestId('backdrop', { includeHiddenElements: true }).at(-1)!);
  await chooseFromMenu(1, 'Reschedule Appointment');
  await confirmFirstSlot();
  screen.getByText(/^Your last request is still on its way/);
  expect(app.sent('consult/reschedule-appointment')).toHaveLength(1);
});

test('an appointment that is still listed after its cancellation can be cancelled again', async () => {
  const app = await openTab(ISHA);
  app.standIn.faults.set({ path: '/portal/consult/cancel', kind: 'empty', times: 1 });
  await chooseFromMenu(0, 'Cancel Appointment');
  await press('Yes, cancel it');
  await app.until(() => expect(app.sent('user/content')).toHaveLength(2));
  await chooseFromMenu(0, 'Cancel Appointment');
  await press('Yes, cancel it');
  await app.until(() => expect(datesShown()).toEqual([ISHAS_DATES[1]]));
});

test.each([
  ['cancel', 'refused', 'Something went wrong. Please try again.'],
  ['cancel', 'down', 'Something went wrong. Please try again later.'],
  ['reschedule-appointment', 'refused', 'Some error has occurred, Please try again!'],
  ['reschedule-appointment', 'down', 'Some error has occurred, Please try again!'],
])('consult/%s %s: the customer is told, and the cards stay', async (address, how, message) => {
  const standIn = createStandIn();
  const { fetch } = standIn;
  const path = `/portal/consult/${address}`;
  if (how === 'down') standIn.faults.set({ path, kind: 'failing' });
  else {
    standIn.fetch = async (input, init) =>
      (input instanceof Request ? input.url : String(input)).includes(path)
        ? Response.json({ isError: false, status: false, data: { status: false } })
        : fetch(input, init);
  }
  const app = await openTab(ISHA, standIn);
  await chooseFromMenu(0, address === 'cancel' ? 'Cancel Appointment' : 'Reschedule Appointment');
  await (address === 'cancel' ? press('Yes, cancel it') : confirmFirstSlot());
  await screen.findAllByText(message);
  await app.until(() => expect(datesShown()).toEqual(ISHAS_DATES));
  expect(await propertiesOf(EVENT_MAP.COMMS_RESCHEDULE_CONFIRMED)).toEqual([]);
});

test('the button of a card that asks for a new time moves that card’s appointment', async () => {
  const app = await openTab(NEHA);
  await press('Reschedule');
  await confirmFirstSlot();
  const others = [slotAfter(4, 19).date, slotAfter(5, 19).date];
  await app.until(() => expect(datesShown()).toEqual([expect.any(String), ...others]));
  within(screen.getAllByTestId('actionCard')[0]!).getByText('Reschedule');
  expect(app.sent('consult/confirm-appointment')).toHaveLength(1);
  const report = { 'Appointment State': 'Pending', Source: 'O' };
  expect(await propertiesOf(EVENT_MAP.COMMS_CONSULT_CARD_CTA_CLICKED)).toMatchObject([
    { ...report, 'User Consult State': 'RESCHEDULE' },
  ]);
  expect(await propertiesOf(EVENT_MAP.COMMS_RESCHEDULE_CONFIRMED)).toMatchObject([report]);
});

test('an appointment that is moved keeps its language, unless another one is chosen', async () => {
  const standIn = createStandIn();
  const phone = createPhone(standIn);
  await phone.logIn(TARA.phoneNumber);
  await phone.ask('POST', 'consult/book-slot', { ...slotAfter(3, 10), category: ['skin'], language: 'Hindi' });
  const app = await openTab(TARA, standIn);
  await chooseFromMenu(0, 'Reschedule Appointment');
  await confirmFirstSlot();
  await app.until(() => expect(datesShown()).not.toEqual([slotAfter(3, 10).date]));
  screen.getByText(/in Hindi$/);

  await chooseFromMenu(0, 'Reschedule Appointment');
  await fireEvent.press(await screen.findByLabelText(/^Language/));
  await press('English');
  await confirmFirstSlot();
  await screen.findByText(/in English$/);
});

test('a disabled entry tells why, and its pop-up leads on', async () => {
  const app = await openTab(ISHA);
  await press('Track your treatment');
  await fireEvent.press(await screen.findByText('No treatment yet'));
  await app.until(() => expect(screen.queryByText('No treatment yet')).toBeNull());
  expect(app.stack()).toEqual(['Root']);

  await press('Book a consultation');
  await press('Add patient details');
  expect(await propertiesOf(EVENT_MAP.COMMS_CONSULT_TRACKER_CLICKED)).toMatchObject([{ disabled: true }]);
  expect(await propertiesOf(EVENT_MAP.COMMS_POP_UP_VIEWED)).toMatchObject([
    { 'Pop up Type': 'CONSULT_TRACKER' },
    { 'Pop up Type': 'DA' },
  ]);
  expect(await propertiesOf(EVENT_MAP.COMMS_POP_UP_CLOSED)).toMatchObject([{ 'Pop up Type': 'CONSULT_TRACKER' }]);
  expect(await propertiesOf(EVENT_MAP.COMMS_POP_UP_CTA_CLICKED)).toMatchObject([{ 'Pop up Type': 'DA' }]);
});

test('an enabled entry runs its link', async () => {
  const app = await openTab(MEERA);
  await press('Track your treatment');
  await app.until(() => expect(app.route()?.name).toBe('MyProfileOrder'));
});
