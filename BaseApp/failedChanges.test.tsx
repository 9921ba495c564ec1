import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createPhone, type Phone } from '@testing/phone';
import type { StandIn } from '@testing/standIn';
import { type Fields, withField } from '@testing/withField';

import { API_URL } from '@/config/apiUrl';
import { toast } from '@/core/toast';
import { useGenericBottomSheetStore } from '@/stores/overlays';

import { ISHA, MEERA, type Person } from '../backend/data/people.ts';
import { TASK_IDS } from '../backend/habits/routines.ts';

jest.mock('@/core/toast/showToast', () => {
  const actual = jest.requireActual('@/core/toast/showToast');
  return { ...actual, toast: jest.fn(actual.toast) };
});

const press = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const pressLabel = async (label: string | RegExp) => fireEvent.press((await screen.findAllByLabelText(label)).at(-1)!);
const textsOf = (testID: string) =>
  screen.queryAllByTestId(testID, { includeHiddenElements: true }).map(({ props }) => String(props.children));

const ask = async (phone: Phone, path: string, field: string) =>
  withField(field, (await phone.ask('GET', path)).data).map((record) => record[field]);

interface IChange {
  customer: Person;
  /** In place of the back end's own. */
  answers?: Fields;
  /** What has happened before on another phone. */
  before?: (phone: Phone) => Promise<unknown>;
  screen: string;
  params?: object;
  /** Of the request that changes it. */
  path: string;
  method?: 'POST' | 'DELETE';
  make: () => Promise<unknown>;
  /** Its refusal changes nothing: it can be made any number of times, or the screen asks for nothing after it. */
  isRepeatable?: boolean;
  /** No request tells afterwards whether it was made. Without an answer the screen takes it that it was. */
  isUntold?: boolean;
  /** What the screen says, and the same as the back end has it. */
  shown: () => unknown;
  kept: (phone: Phone) => Promise<unknown>;
}

async function cancelFromMenu(): Promise<void> {
  await fireEvent.press((await screen.findAllByTestId('editAppointmentCta'))[0]!);
  await press('Cancel Appointment');
  await press('Yes, cancel it');
}

async function moveFromMenu(): Promise<void> {
  await fireEvent.press((await screen.findAllByTestId('editAppointmentCta'))[0]!);
  await press('Reschedule Appointment');
  await fireEvent.press((await screen.findAllByTestId('slotChip'))[0]!);
  await press(/^(Book Free Consult|Reschedule)$/);
}

const SLOT = /^\d\d:\d\d [AP]M-\d\d:\d\d [AP]M$/;
const appointments = {
  path: 'consult/cancel',
  shown: () => textsOf('appointmentTime'),
  kept: (phone: Phone) => ask(phone, 'user/content', 'appointmentTime'),
};
const onConsult = { ...appointments, customer: ISHA, screen: 'CommsHomePage' };
/** The page with nothing but the appointments, which else lie too far down for a list that isn't scrolled. */
const trackerPage = {
  type: 'HabitHome',
  pageData: {
    widgets: [
      {
        type: 'PROGRESS_TRACKER_CONTAINER',
        data: { props: { url: API_URL.GROWTH_LOGS.replace('growth/logs', 'consult/progress-tracker') } },
      },
    ],
  },
};
const onCoach = (make: () => Promise<void>) => ({
  ...appointments,
  customer: MEERA,
  screen: 'HabitHome',
  answers: { 'growth/home': { tabs: [trackerPage] } },
  async make() {
    await press('Your orders and consultations');
    await make();
  },
});

/** Which of the day's tasks are done, and what the ring counts. */
const tasks = {
  customer: MEERA,
  screen: 'HabitHome',
  isRepeatable: true,
  shown: () => [
    ...new Set(
      screen
        .queryAllByTestId(/^habitTask-/, { includeHiddenElements: true })
        .filter((task) => within(task).queryByText(/^(Done|Collected)$/, { includeHiddenElements: true }))
        .map(({ props }) => Number(String(props.testID).split('-')[1])),
    ),
    screen.queryByText(/tasks pending$/, { includeHiddenElements: true })?.props.children,
  ],
  async kept(phone: Phone) {
    const { data } = await phone.ask('GET', 'growth/home?version=v2');
    const done = withField('status', data).filter(({ status, title }) => status === 'COMPLETED' && title);
    const header = withField('subText', data).find(({ subText }) => String(subText).endsWith('tasks pending'));
    return [...new Set(done.map(({ id }) => id)), header?.subText];
  },
};
const finish = (phone: Phone, kind: 'plain' | 'video') => phone.ask('POST', 'growth/task', { taskId: TASK_IDS[kind] });

const CHANGES: Record<string, IChange> = {
  'the cancellation of an order': {
    customer: MEERA,
    screen: 'MyProfileOrder',
    path: 'order/v2/cancelOrder',
    async make() {
      await fireEvent.press(within(await screen.findByTestId('order-ZV100248')).getByText('Cancel order'));
      await press('I found a better price');
      await press('Continue');
      await press('Yes, cancel');
    },
    shown: () => textsOf('orderStatus'),
    kept: (phone) => ask(phone, 'order', 'status'),
  },
  'the cancellation of an appointment on Consult': { ...onConsult, make: cancelFromMenu },
  'the move of an appointment on Consult': { ...onConsult, path: 'consult/reschedule-appointment', make: moveFromMenu },
  'the cancellation of an appointment on Coach': onCoach(cancelFromMenu),
  'the move of an appointment on Coach': { ...onCoach(moveFromMenu), path: 'consult/reschedule-appointment' },
  'the cancellation of an appointment on Home': {
    ...appointments,
    customer: MEERA,
    screen: 'Home',
    async make() {
      await press('Edit');
      await press('Cancel');
    },
    shown: () => screen.queryAllByText(SLOT).map(({ props }) => props.children),
  },
  'a habit task': { ...tasks, path: 'growth/task', make: () => press('I took them') },
  'a habit reward': {
    ...tasks,
    before: (phone) => Promise.all([finish(phone, 'plain'), finish(phone, 'video')]),
    path: 'growth/reward',
    make: () => press('Collect'),
  },
  'the deletion of a saved card': {
    customer: MEERA,
    screen: 'SavedPaymentMethods',
    path: 'wallet/delete-card',
    async make() {
      await pressLabel('Delete Visa 4111-XXXXXXXX-1111');
      await fireEvent.press(await screen.findByRole('button', { name: /^Delete$/ }));
    },
    shown: () => screen.queryAllByText(/ \d{4}-X+-\d{4}$/).map(({ props }) => String(props.children).split(' ').at(-1)),
    kept: (phone) => ask(phone, `wallet/list-cards?customerId=${MEERA.juspayCustomerId}`, 'card_number'),
  },
  'the deletion of an address': {
    customer: MEERA,
    screen: 'MyProfileAddress',
    path: 'address/V2',
    method: 'DELETE',
    async make() {
      await fireEvent.press((await screen.findAllByTestId('deleteAddressButton'))[0]!);
      await fireEvent.press(await screen.findByTestId('Delete'));
    },
    shown: () => textsOf('deliveryName'),
    kept: (phone) => ask(phone, 'address/V2', 'fullName'),
  },
  'the deletion of the account': {
    customer: MEERA,
    screen: 'Home',
    path: 'user/v2',
    async make() {
      const data = { type: 'OPEN_DELETE_ACCOUNT_BOTTOMSHEET' };
      await act(async () => useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data }));
      await press('Delete Anyway');
      await press('Other');
      await fireEvent.changeText(screen.getByLabelText('Tell us more'), 'Moving abroad');
      await press('Continue');
      await fireEvent.changeText(screen.getByLabelText('Type DELETE'), 'delete');
      await pressLabel('Delete My Account');
    },
    shown: () => screen.queryAllByText('Hi Meera').length > 0,
    kept: async (phone) => (await phone.ask('GET', 'user')).data?.isLoggedIn,
  },
  'a like': {
    customer: MEERA,
    screen: 'SOQuestion',
    params: { id: 101 },
    path: '../so/likes',
    isRepeatable: true,
    isUntold: true,
    make: () => pressLabel('Like question, 4 likes'),
    shown: () => Number(/\d+/.exec(screen.getByLabelText(/ question, \d+ likes$/).props.accessibilityLabel)),
    // Others see it.
    async kept({ ask: askAs }) {
      await askAs('POST', 'auth/logout', {});
      const { data } = await askAs('GET', '../so/questions/101');
      return withField('likeCount', data)[0]?.likeCount;
    },
  },
  'a new name': {
    customer: MEERA,
    screen: 'MyProfileEdit',
    path: 'user',
    async make() {
      await fireEvent.changeText(await screen.findByDisplayValue('Meera'), 'Mira');
      await press('Save');
    },
    shown: () => screen.queryAllByText(/^Hi /, { includeHiddenElements: true }).map(({ props }) => props.children)[0],
    kept: async (phone) => `Hi ${String((await phone.ask('GET', 'user')).data?.firstName)}`,
  },
};

type Fate = 'refused' | 'lost' | 'broken' | 'silent';

const wholePath = ({ path }: IChange) => new URL(path, 'http://stand.in/portal/').pathname;

/**
 * The next request to the path is refused because it has been made already, has its answer lost, breaks the back end once
 * it is made, or gets none.
 */
function decide({ standIn }: MountedApp, change: IChange, fate: Fate): void {
  const { method = 'POST', isRepeatable } = change;
  const whole = wholePath(change);
  const isBroken = fate === 'broken';
  if (fate !== 'refused' && !isBroken) return standIn.faults.set({ path: whole, method, kind: fate, times: 1 });
  const { fetch } = standIn;
  standIn.fetch = async (input, init) => {
    const request = new Request(input, init);
    const isIt = request.method === method && new URL(request.url).pathname === whole;
    const answer = isIt && isRepeatable && !isBroken ? undefined : await fetch(request);
    if (answer && !isIt) return answer;
    standIn.fetch = fetch;
    return Response.json({ isError: true, message: 'It is so already.' }, { status: isBroken ? 500 : 409 });
  };
}

test.each(
  Object.entries(CHANGES).flatMap(([name, change]) =>
    (['refused', 'lost', 'broken', 'silent'] as const)
      .filter((fate) => !(change.isUntold && ['broken', 'silent'].includes(fate)))
      .map((fate) => ({ name, fate, ...change })),
  ),
)('$name that is $fate leaves the screen as the back end has it', async ({ fate, ...change }) => {
  const standIn = standInAnswering(change.answers ?? {});
  const phone = createPhone(standIn);
  await phone.logIn(change.customer.phoneNumber);
  await change.before?.(phone);
  const app = await mountApp({ customer: change.customer, standIn });
  await openScreen(change.screen, change.params);
  await app.until(() => expect(change.shown()).toBeTruthy());
  decide(app, change, fate);
  jest.mocked(toast).mockClear();
  await change.make();
  await app.pass(fate === 'silent' ? 65_000 : 3000);
  const kept = await change.kept(phone);
  await app.until(() => expect(change.shown()).toEqual(kept));
  const isToldOfFailure = jest.mocked(toast).mock.calls.some(([kind, text]) => kind === 'warning' && text);
  // The other two have been made.
  expect(isToldOfFailure).toBe(['refused', 'silent'].includes(fate));
  // A back end may take a second one for another wish.
  const isIt = ({ path, method }: StandIn['requests'][number]) =>
    path === wholePath(change) && method === (change.method ?? 'POST');
  expect(app.standIn.requests.filter(isIt).length).toBeLessThanOrEqual(1);
});
