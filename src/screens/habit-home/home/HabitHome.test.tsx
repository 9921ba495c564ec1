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
import { refetchPageInFront } from '@/session/changes';
import { logoutUser, sendOtp, verifyOtp } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { ISHA, MEERA, ONE_TIME_PASSWORD, type Person } from '../../../../backend/data/people.ts';

/**
 * Waits for the text before pressing it, since most pages appear only after an answer.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const pressTab = async (name: string) => fireEvent.press(await screen.findByRole('tab', { name }));
/**
 * Counts requests by exact path, answered or not, so a request that fails or hangs is included.
 */
const asked = ({ standIn }: MountedApp, path: string) =>
  standIn.requests.filter((it) => it.path === `/portal/growth/${path}`).length;
/**
 * Starts the login without waiting for it; the caller waits for what follows on screen. The
 * password can be verified only after it has been sent, hence the chain.
 */
const logIn = ({ phoneNumber }: Person) =>
  void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD }));

/**
 * Calls the refresh handler directly, as there is no gesture to make here. Several mounted screens
 * may have a refresh control; the last in the tree is taken.
 */
async function pullToRefresh(): Promise<void> {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl)).slice(-1);
  await act(async () => list!.props.refreshControl.props.onRefresh());
}

/**
 * The page data is merged one level deep: a test that passes widgets replaces the whole list, and
 * with it the 'Page a' text that other tests look for.
 */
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

/**
 * The further records are laid over the home answer by path, so a test can add answers for other
 * endpoints or replace the home page itself.
 */
const mountWith = (tabs: object[], records: object = {}) =>
  mountApp({ customer: MEERA, standIn: standInAnswering({ 'growth/home': { tabs }, ...records }) });

afterEach(() => jest.restoreAllMocks());

/** Holds the next load for some seconds. */
const delayHome = ({ standIn }: MountedApp) =>
  standIn.faults.set({ path: '/portal/growth/home', kind: 'slow', delay: 3000, times: 1 });
const isWaiting = () => screen.queryByTestId('habit-skeleton') !== null;
/**
 * Keeps just the events that the tabs above report. Taking events also uses them up: a second call
 * returns what has come since the first.
 */
const mountEvents = async () => (await takeEvents()).map(([name]) => name).filter((name) => name.startsWith('Shown'));

test('a reload and a return show the skeleton, then the tab last selected, whose events run when it is selected', async () => {
  const app = await mountWith(TABS);
  await open('HabitHome');
  await screen.findByText('Page a');
  await pressTab('Tab b');
  await screen.findByText('Page b');

  async function comeBack(): Promise<void> {
    await open('Home');
    await open('HabitHome');
  }
  // The answer takes 3000 ms. After 2000 the skeleton must show and the old page must be gone;
  // after 4000 the page is back on tab b.
  for (const load of [pullToRefresh, comeBack]) {
    delayHome(app);
    await load();
    await app.pass(2000);
    expect([isWaiting(), screen.queryByText('Page b')]).toEqual([true, null]);
    await app.pass(2000);
    expect(isWaiting()).toBe(false);
    screen.getByText('Page b');
  }
  // Tab a was open first, but with two tabs its events wait for a selection, and neither reload
  // repeats those of tab b. The three requests are the first load, the pull and the return.
  expect(await mountEvents()).toEqual(['Shown b']);
  expect(asked(app, 'home')).toBe(3);
});

// A route may name a tab by id or, through its own name, by type: TreatmentPlan finds tab b. Where
// nothing matches, as with 'nowhere' or DailyTasks, the first tab opens.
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

test('the first tab that a route names shows, also after the customer has chosen another', async () => {
  await mountWith(TABS);
  await open('HabitHome');
  await pressTab('Tab b');
  await screen.findByText('Page b');
  await open('Home');
  // At this point b is the remembered choice, and the route's 'a' has to win over it. The tap that
  // follows shows that the route's wish does not pin the tab.
  await open('HabitHome', { tabId: 'a' });
  expect(await screen.findByText('Page a')).toBeVisible();
  await pressTab('Tab b');
  expect(await screen.findByText('Page b')).toBeVisible();
});

test('a tab without an id can be chosen, also where the route names a kind of tab', async () => {
  // With no id on the second tab, its selection cannot rest on the id alone.
  await mountWith([TABS[0]!, { ...TABS[1], id: undefined }]);
  await open('DailyTasks');
  await pressTab('Tab b');
  expect(await screen.findByText('Page b')).toBeVisible();
});

test('a reload without an answer, which a later one has replaced, holds nobody up', async () => {
  const app = await mountWith(TABS);
  await open('HabitHome');
  await screen.findByText('Page a');
  // The fault holds for one request, the pull's, which stays unanswered. The return then sends the
  // third request, and its answer must end the waiting although the second is still open.
  app.standIn.faults.set({ path: '/portal/growth/home', kind: 'silent', times: 1 });
  await pullToRefresh();
  await open('Home');
  await open('HabitHome');
  await app.pass(2000);
  expect([asked(app, 'home'), isWaiting()]).toEqual([3, false]);
  screen.getByText('Page a');
});

test('a page behind another tab reports its new load when it is seen', async () => {
  const analyticsData = { eventName: 'Shown page' };
  // Tab a reports through analyticsData instead of mount events, so its report comes with the load
  // and needs no selection.
  await mountWith([tab('a', 'HabitHome', { analyticsData, onMountEvents: [] }), tab('b', 'TreatmentPlan')]);
  await open('HabitHome');
  await screen.findByText('Page a');
  await pressTab('Tab b');
  await screen.findByText('Page b');
  expect(await mountEvents()).toEqual(['Shown page', 'Shown b']);
  await open('Home');
  await open('HabitHome');
  await screen.findByText('Page b');
  // The return has loaded new data for both tabs, but tab a is behind tab b, so its report is held
  // back. Selecting it below releases exactly one.
  expect(await mountEvents()).toEqual([]);
  await pressTab('Tab a');
  expect(await mountEvents()).toEqual(['Shown page']);
});

test('the button of an info card runs what the day’s page says', async () => {
  const firstAction = { action: 'ENDPOINT', actionData: { endpointType: 'POST', endpointUrl: 'growth/log-day' } };
  const card = { title: { text: 'Running low?' }, button: { text: 'Remind me', successText: 'We will', firstAction } };
  // These widgets replace the default thought, so the test waits for the card's button and not for
  // 'Page a'.
  const widgets = [{ type: 'INFO_CARD', data: { props: card } }];
  const app = await mountWith([tab('a', 'HabitHome', { widgets })]);
  await open('HabitHome');
  await press('Remind me');
  expect(await screen.findByText('We will')).toBeVisible();
  expect(asked(app, 'log-day')).toBe(1);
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
    'consult/progress-tracker': { staticData: { showAccordian: false }, cards: [order] },
  });
  await open('HabitHome');
  await press('Claim');
  await screen.findByText('You won');

  await pullToRefresh();
  await app.pass(2000);
  // Two requests prove that the reload really took place; otherwise the sheet would still be there
  // for the wrong reason.
  expect(asked(app, 'home')).toBe(2);
  expect(screen.getByText('You won')).toBeVisible();
});

test('a cancelled appointment is gone after a skeleton, and a single tab runs its events once for each load', async () => {
  const url = API_URL.GROWTH_LOGS.replace('growth/logs', 'consult/progress-tracker');
  const widgets = [{ type: 'PROGRESS_TRACKER_CONTAINER', data: { props: { url } } }];
  const app = await mountWith([tab('a', 'HabitHome', { widgets })]);
  await open('HabitHome');
  await press('Your orders and consultations');
  await fireEvent.press(await screen.findByTestId('editAppointmentCta'));
  await press('Cancel Appointment');
  // Set before the confirmation, because that is what starts the reload. Without the delay the
  // skeleton could come and go between two checks.
  delayHome(app);
  await press('Yes, cancel it');
  await app.until(() => expect(isWaiting()).toBe(true));
  await app.until(() => expect(isWaiting()).toBe(false));
  await app.pass(1000);
  expect(screen.queryByTestId('editAppointmentCta')).toBeNull();
  // One for the first load and one for the reload after the cancellation. A single tab is never
  // selected by hand, so the load itself has to run its events.
  expect(await mountEvents()).toEqual(['Shown a', 'Shown a']);
});

test('a widget that fetches its own data asks again at each visit', async () => {
  const widgets = [{ type: 'COACH_CARD_CAROUSEL', data: { props: { data: { apiConfig: { url: COACH } } } } }];
  const app = await mountWith([tab('b', 'TreatmentPlan', { widgets })]);
  // The count equals the number of the visit: leaving and coming back makes the widget ask once
  // more, and the 2000 ms bring no extra request.
  for (const visits of [1, 2]) {
    await open('HabitHome');
    await app.pass(2000);
    expect(asked(app, 'coach')).toBe(visits);
    await open('Home');
  }
});

test('a failed load ends the page that was there, and is reported; what the app looks up by itself leaves it alone', async () => {
  const app = await mountWith(TABS);
  await open('HabitHome');
  await screen.findByText('Page a');
  app.standIn.faults.set({ path: '/portal/growth/home', kind: 'failing' });
  // This is the app's own lookup, not the customer's. It fails without a skeleton and leaves page
  // a in place, though it counts as the second request.
  await act(async () => void refetchPageInFront());
  expect(isWaiting()).toBe(false);
  await app.pass(1000);
  expect(asked(app, 'home')).toBe(2);
  screen.getByText('Page a');

  // Each return asks once and fails: 3 requests after the first, 4 after the second. A whole
  // minute passes each time to show that nothing is retried in between.
  for (const visits of [1, 2]) {
    await open('Home');
    await open('HabitHome');
    await screen.findByText('Network Failure!');
    await app.pass(60_000);
    expect(asked(app, 'home')).toBe(2 + visits);
  }
  // Two reports for three failures: the lookup in the background is not among them. toMatchObject
  // also compares the length of the list.
  expect(await propertiesOf(EVENT_MAP.APP_LAUNCH_FAILED)).toMatchObject([
    { failure_block: 'HabitHome' },
    { failure_block: 'HabitHome' },
  ]);
});

test('an order is thanked for once, not at every return', async () => {
  await mountWith(TABS);
  await open('HabitHome', { orderId: 'ZV77' });
  await screen.findByText('Page a');
  await open('Cart');
  // Going back uncovers the same route with its orderId still among the params, so the params
  // alone cannot decide whether to report.
  await act(async () => navigationRef.goBack());
  await screen.findByText('Page a');
  expect(await propertiesOf(EVENT_MAP.THANKYOU_PAGE_VIEW)).toMatchObject([{ 'Charged ID': 'ZV77', mode: 'HabitHome' }]);
});

test('the late failure of an earlier visit leaves the page of this one alone', async () => {
  const app = await mountWith(TABS);
  // Only the first request hangs. The second visit gets its answer at once, and the minute at the
  // end gives the first one time to fail.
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

// The expression tells which addresses need a login. When it covers growth/, the login ends with
// no restart; when it is empty, one restart follows.
test.each([
  ['without the page', '^growth/', 0],
  ['by a restart where no address is known to need one', '', 1],
])('a lapsed login ends, %s', async (_, unAuthorizedRegex, restarts) => {
  const app = await mountApp({ customer: MEERA });
  // Set after mounting, so that the configuration loaded at the start does not overwrite it.
  await act(() => useAppConfigStore.getState().setAppConfig({ unAuthorizedRegex }));
  app.standIn.faults.set({ path: '/portal/growth/home', kind: 'unauthorised' });
  await open('HabitHome');
  // An empty token is the sign that the login has ended. The second after it leaves time for a
  // restart or an error page that should not come.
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
  // The fault has no limit of times, so it must be lifted before the retry or that would fail as
  // well.
  app.standIn.faults.clear();
  await press('Try again');
  await screen.findByText('Thought of the day');
  expect(screen.queryByText('Tab c')).toBeNull();
});

test("the coach's tab is asked anew at each visit, also after a failure", async () => {
  const thought = { title: 'Hi Meera' };
  const coach = { pageData: { widgets: [{ type: 'DAILY_THOUGHT', data: { props: thought } }] } };
  const app = await mountWith([tab('c', 'YourCoach', { apiConfig: { method: 'GET', url: COACH } })], {
    'growth/coach': coach,
  });
  // Clears the last fault before setting a new one, so each visit fails or succeeds on its own.
  // The way through Home makes the next opening a new visit.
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
  expect(screen.queryByText('Hi Meera')).toBeNull();
  await visit();
  expect(screen.getByText('Hi Asha')).toBeVisible();
});

test('a coach page that cannot be asked for is no skeleton for ever', async () => {
  // Unlike the other coach tabs, this one has no method in its apiConfig. The page has to offer a
  // retry instead of waiting for an answer.
  await mountWith([tab('c', 'YourCoach', { apiConfig: { url: API_URL.GROWTH_LOGS } })]);
  await open('HabitHome');
  expect(await screen.findByText('Try again')).toBeVisible();
});

test.each(['HabitHome', 'DailyTasks'])(
  'a guest on %s gets the login once, and the home tab without it',
  async (route) => {
    // No customer is given, so the app starts without a login.
    const app = await mountApp({ standIn: standInAnswering({ 'growth/home': { tabs: TABS } }) });
    await open(route);
    await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
    await act(async () => navigationRef.goBack());
    await app.pass(1000);
    // After the login is dismissed, the guest stands on Home with no login left on the stack, and
    // the habit page has not been requested. Opening the route again must bring the login back.
    expect([app.stack(), app.route()?.name, asked(app, 'home')]).toEqual([['Root'], 'Home', 0]);

    await open(route);
    await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
    // The login started here has to lead on to the page the guest wanted, with no second opening
    // of the route.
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
  // No route is opened here: the login has to appear by itself, and again after it is dismissed,
  // as the one remaining tab has nothing for a guest.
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
  // Hidden elements are included, because a page that stays mounted behind another screen would
  // otherwise escape the search.
  expect(screen.queryByText('Page b', { includeHiddenElements: true })).toBeNull();
  await act(async () => logIn(ISHA));
  await app.pass(2000);
  await open('HabitHome');
  // The tabs are the same for both customers, so opening on tab a shows that the choice of tab b
  // was dropped with the login.
  expect(await screen.findByText('Page a')).toBeVisible();
});

test('reminders are asked for once a day, and again after a failure', async () => {
  const app = await mountWith([tab('a', 'HabitHome', { enableReminder: true })]);
  async function visit(): Promise<number> {
    await open('HabitHome');
    await screen.findByText('Page a');
    await app.pass(1000);
    await open('Home');
    // The total so far, not the requests of this visit, so an unchanged number means that nothing
    // was asked.
    return asked(app, 'config');
  }
  jest.setSystemTime(new Date().setHours(9));
  app.standIn.faults.set({ path: '/portal/growth/config', kind: 'failing', times: 1 });
  // The first request fails, so the second visit asks again; that one succeeds, and the third
  // visit on the same day asks nothing.
  expect([await visit(), await visit(), await visit()]).toEqual([1, 2, 2]);
  // Hour 24 rolls over into hour 0 of the next day, which allows a third request. Hour -24 further
  // down goes back a full day from there.
  jest.setSystemTime(new Date().setHours(24));
  expect(await visit()).toBe(3);
  // The phone's clock was wrong, and is set right.
  jest.setSystemTime(new Date().setHours(-24));
  // An earlier date counts as another day too, so the first visit asks for the fourth time and the
  // second does not. A check for later dates alone would stay silent until the clock caught up.
  expect([await visit(), await visit()]).toEqual([4, 4]);
});
