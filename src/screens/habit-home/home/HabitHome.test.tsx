import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf, takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { API_URL } from '@/config/apiUrl';
import { useAppConfigStore } from '@/config/appConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { getTokens } from '@/core/storage/identifiers';
import { logoutUser, sendOtp, verifyOtp } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { ISHA, MEERA, ONE_TIME_PASSWORD, type Person } from '../../../../backend/data/people.ts';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const pressTab = async (name: string) => fireEvent.press(await screen.findByRole('tab', { name }));
const asked = ({ standIn }: MountedApp, path: string) =>
  standIn.requests.filter((it) => it.path === `/portal/growth/${path}`).length;
const logIn = ({ phoneNumber }: Person) =>
  void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD }));

async function pullToRefresh(): Promise<void> {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl)).slice(-1);
  await act(async () => list!.props.refreshControl.props.onRefresh());
}

const tab = (id: string, type: string, pageData: object = {}) => ({
  id,
  type,
  title: `Tab ${id}`,
  pageData: {
    widgets: [{ type: 'DAILY_THOUGHT', data: { props: { title: `Page ${id}` } } }],
    onMountEvents: [{ action: 'TRIGGER_EVENTS', actionData: { eventName: `Shown ${id}` } }],
    ...pageData,
  },
});
const COACH = API_URL.GROWTH_LOGS.replace('logs', 'coach');
const TABS = [tab('a', 'HabitHome'), tab('b', 'TreatmentPlan')];

const mountWith = (tabs: object[], records: object = {}) =>
  mountApp({ customer: MEERA, standIn: standInAnswering({ 'growth/home': { tabs }, ...records }) });

afterEach(() => jest.restoreAllMocks());

test('a tab runs its events when it is shown, and a reload and a return come back to it', async () => {
  const app = await mountWith(TABS);
  const shown = async () => (await takeEvents()).map(([name]) => name).filter((name) => name.startsWith('Shown'));
  await open('HabitHome');
  await screen.findByText('Page a');
  await pressTab('Tab b');
  await screen.findByText('Page b');
  expect(await shown()).toEqual(['Shown a', 'Shown b']);

  await pullToRefresh();
  await app.until(async () => expect(await propertiesOf('Shown b')).toHaveLength(1));
  await open('Home');
  await open('HabitHome');
  await screen.findByText('Page b');
  expect(await shown()).toEqual(['Shown b', 'Shown b']);
  expect(asked(app, 'home')).toBe(3);
});

test.each([
  ['HabitHome', { tabId: 'b' }, 'Page b'],
  ['HabitHome', { tabId: 'nowhere' }, 'Page a'],
  ['TreatmentPlan', undefined, 'Page b'],
  ['DailyTasks', undefined, 'Page a'],
  ['HabitNavigationStack', undefined, 'Page a'],
])('%s with %j opens on "%s"', async (route, params, page) => {
  await mountWith(TABS);
  await open(route, params);
  expect(await screen.findByText(page)).toBeVisible();
});

test("a reload keeps the page's sheet", async () => {
  const firstAction = { action: 'OPEN_MODAL', actionData: { title: 'You won', image: 'https://images.example/a.png' } };
  const order = {
    type: 'ORDER',
    titleSection: { title: 'Order 7' },
    firstAction,
    footerSection: { button: { label: 'Claim', isEnable: true } },
  };
  const url = API_URL.GROWTH_LOGS.replace('growth/logs', 'consult/progress-tracker');
  const widgets = [{ type: 'PROGRESS_TRACKER_CONTAINER', data: { props: { url } } }];
  const app = await mountWith([tab('a', 'HabitHome', { widgets })], {
    'consult/progress-tracker': { staticData: { accordionOpenInitially: true }, cards: [order] },
  });
  await open('HabitHome');
  await press('Claim');
  await screen.findByText('You won');

  await pullToRefresh();
  await app.pass(2000);
  expect(asked(app, 'home')).toBe(2);
  expect(screen.getByText('You won')).toBeVisible();
});

test('a cancelled appointment goes without a new page, and is told', async () => {
  const url = API_URL.GROWTH_LOGS.replace('growth/logs', 'consult/progress-tracker');
  const widgets = [{ type: 'PROGRESS_TRACKER_CONTAINER', data: { props: { url } } }];
  const app = await mountWith([tab('a', 'HabitHome', { widgets })]);
  await open('HabitHome');
  await fireEvent.press(await screen.findByTestId('editAppointmentCta'));
  await press('Cancel Appointment');
  const trackers = () => app.standIn.requests.filter(({ path }) => path === '/portal/consult/progress-tracker').length;
  const before = trackers();
  // A skeleton in between would build the page anew.
  app.standIn.faults.set({ path: '/portal/growth/home', kind: 'slow', delay: 500 });
  await press('Yes, cancel it');
  await screen.findByText('Your appointment has been cancelled');
  await app.pass(2000);
  expect(screen.queryByTestId('editAppointmentCta')).toBeNull();
  expect(trackers() - before).toBe(1);
  expect(await propertiesOf('Shown a')).toHaveLength(1);
});

test('a widget that fetches its own data asks again at each visit', async () => {
  const widgets = [{ type: 'COACH_CARD_CAROUSEL', data: { props: { data: { apiConfig: { url: COACH } } } } }];
  const app = await mountWith([tab('b', 'TreatmentPlan', { widgets })]);
  for (const visits of [1, 2]) {
    await open('HabitHome');
    await app.pass(2000);
    expect(asked(app, 'coach')).toBe(visits);
    await open('Home');
  }
});

test('a page and its parts that failed are tried again together, and not beneath another screen', async () => {
  const url = API_URL.GROWTH_LOGS.replace('growth/logs', 'consult/progress-tracker');
  const trackers = ['1', '2'].map((version) => ({
    type: 'PROGRESS_TRACKER_CONTAINER',
    data: { props: { url: `${url}?v=${version}` } },
  }));
  const app = await mountWith([tab('a', 'HabitHome', { widgets: trackers })]);
  await open('HabitHome');
  await app.pass(2000);
  await open('Home');
  app.standIn.faults.set({ path: '/portal/*', kind: 'dropped' });
  await open('HabitHome');
  const before = asked(app, 'home');
  await app.pass(12_000);
  expect(asked(app, 'home') - before).toBe(1);
  await open('Cart');
  await app.pass(60_000);
  expect(asked(app, 'home') - before).toBe(1);
});

test('what is done stays counted while nothing can be loaded anew', async () => {
  const app = await mountApp({ customer: MEERA });
  await app.pass(2000);
  await open('HabitHome');
  await press('I took them');
  await screen.findByText('5 tasks pending');
  app.standIn.faults.set({ path: '/portal/*', kind: 'dropped' });
  for (const page of ['Home', 'HabitHome']) {
    await open(page);
    await app.pass(5000);
  }
  expect(screen.getByText('5 tasks pending')).toBeVisible();
});

test('an order is thanked for once, not at every return', async () => {
  await mountWith(TABS);
  await open('HabitHome', { orderId: 'ZV77' });
  await screen.findByText('Page a');
  await open('Cart');
  await act(async () => navigationRef.goBack());
  await screen.findByText('Page a');
  expect(await propertiesOf(EVENT_MAP.THANKYOU_PAGE_VIEW)).toMatchObject([{ 'Charged ID': 'ZV77', mode: 'HabitHome' }]);
});

test('the late failure of an earlier visit leaves the page of this one alone', async () => {
  const app = await mountWith(TABS);
  app.standIn.faults.set({ path: '/portal/growth/home', kind: 'silent', times: 1 });
  await open('HabitHome');
  await app.until(() => expect(asked(app, 'home')).toBe(1));
  await open('Home');
  await open('HabitHome');
  await screen.findByText('Page a');
  await app.pass(60_000);
  expect(screen.getByText('Page a')).toBeVisible();
});

test.each(['failing', 'empty'] as const)('a load that is %s says so, and "Refresh" restarts the app', async (kind) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/growth/home', kind });
  await open('HabitHome');
  await screen.findByText('Network Failure!');
  await press('Refresh');
  await app.until(() => expect(app.restarts).toHaveBeenCalledTimes(1));
});

test.each([
  ['without the page', '^growth/', 0],
  ['by a restart where no address is known to need one', '', 1],
])('a lapsed login ends, %s', async (_, unAuthorizedRegex, restarts) => {
  const app = await mountApp({ customer: MEERA });
  await act(() => useAppConfigStore.getState().setAppConfig({ unAuthorizedRegex }));
  app.standIn.faults.set({ path: '/portal/growth/home', kind: 'unauthorised' });
  await open('HabitHome');
  await app.until(async () => expect((await getTokens()).jwtToken).toBe(''));
  await app.pass(1000);
  expect(screen.queryByText('Network Failure!')).toBeNull();
  expect(app.restarts).toHaveBeenCalledTimes(restarts);
});

test('a single tab has no bar, and a coach page that fails can be tried again', async () => {
  const apiConfig = { method: 'GET', url: COACH };
  const app = await mountWith([tab('c', 'YourCoach', { apiConfig })]);
  app.standIn.faults.set({ path: '/portal/growth/coach', kind: 'failing' });
  await open('HabitHome');
  await screen.findByText('Try again');
  app.standIn.faults.clear();
  await press('Try again');
  await screen.findByText('Thought of the day');
  expect(screen.queryByText('Tab c')).toBeNull();
});

test("the coach's tab is asked anew at each visit, also after a failure, which takes nothing away", async () => {
  const thought = { title: 'Hi Meera' };
  const coach = { pageData: { widgets: [{ type: 'DAILY_THOUGHT', data: { props: thought } }] } };
  const app = await mountWith([tab('c', 'YourCoach', { apiConfig: { method: 'GET', url: COACH } })], {
    'growth/coach': coach,
  });
  async function visit(kind?: 'failing'): Promise<void> {
    app.standIn.faults.clear();
    if (kind) app.standIn.faults.set({ path: '/portal/growth/coach', kind });
    await open('Home');
    await open('HabitHome');
    await app.pass(2000);
  }
  await visit('failing');
  expect(screen.getByText('Try again')).toBeVisible();
  await visit();
  expect(screen.getByText('Hi Meera')).toBeVisible();
  thought.title = 'Hi Asha';
  await visit('failing');
  expect(screen.getByText('Hi Meera')).toBeVisible();
  await visit();
  expect(screen.getByText('Hi Asha')).toBeVisible();
});

test('a coach page that cannot be asked for is no skeleton for ever', async () => {
  await mountWith([tab('c', 'YourCoach', { apiConfig: { url: API_URL.GROWTH_LOGS } })]);
  await open('HabitHome');
  expect(await screen.findByText('Try again')).toBeVisible();
});

test.each(['HabitHome', 'DailyTasks'])(
  'a guest on %s gets the login once, and the home tab without it',
  async (route) => {
    const app = await mountApp({ standIn: standInAnswering({ 'growth/home': { tabs: TABS } }) });
    await open(route);
    await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
    await act(async () => navigationRef.goBack());
    await app.pass(1000);
    expect([app.stack(), app.route()?.name, asked(app, 'home')]).toEqual([['Root'], 'Home', 0]);

    await open(route);
    await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
    await act(async () => logIn(MEERA));
    expect(await screen.findByText('Page a')).toBeVisible();
  },
);

test('a guest of an app that has only the coach gets the login again', async () => {
  const standIn = createStandIn();
  // The stand-in lays these over its own tabs, one by one. The fourth is the coach.
  const off = { isEnable: false };
  standIn.configure({ bottomTabs: { tabs: [off, off, off, {}, off, off] } });
  const app = await mountApp({ standIn });
  await app.until(() => expect(app.stack()).toEqual(['Root', 'Auth']));
  await act(async () => navigationRef.goBack());
  await app.until(() => expect(app.stack()).toEqual(['Root', 'Auth']));
});

test("the next customer finds neither the last one's page nor their tab", async () => {
  const app = await mountWith(TABS);
  await open('HabitHome');
  await pressTab('Tab b');
  await open('Home');
  await act(async () => void logoutUser());
  await app.pass(2000);
  expect(screen.queryByText('Page b', { includeHiddenElements: true })).toBeNull();
  await act(async () => logIn(ISHA));
  await app.pass(2000);
  await open('HabitHome');
  expect(await screen.findByText('Page a')).toBeVisible();
});

test('reminders are asked for once a day, and again after a failure', async () => {
  const app = await mountWith([tab('a', 'HabitHome', { enableReminder: true })]);
  async function visit(): Promise<number> {
    await open('HabitHome');
    await screen.findByText('Page a');
    await app.pass(1000);
    await open('Home');
    return asked(app, 'config');
  }
  jest.setSystemTime(new Date().setHours(9));
  app.standIn.faults.set({ path: '/portal/growth/config', kind: 'failing', times: 1 });
  expect([await visit(), await visit(), await visit()]).toEqual([1, 2, 2]);
  jest.setSystemTime(new Date().setHours(24));
  expect(await visit()).toBe(3);
  // The phone's clock was wrong, and is set right.
  jest.setSystemTime(new Date().setHours(-24));
  expect([await visit(), await visit()]).toEqual([4, 4]);
});
