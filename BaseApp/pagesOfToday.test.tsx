/*
 * Runs the whole app against a test server and a clock that the tests move, to check that pages
 * show what is so today. The tests press offers on Home, the habit pages and the locker, then let
 * midnight pass, an answer come late, fail or get lost, or the customer leave and return. Most of
 * them shorten the served pages first, so that the widgets in question are drawn. Time moves
 * through `app.pass` and `app.until`, and faults have to be set before the step that makes the
 * request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';
import { isPlainObject, mapValues } from 'es-toolkit';
import { AccessibilityInfo } from 'react-native';

import { API_URL } from '@/config/apiUrl';
import { navigationRef } from '@/core/navigation/navigationRef';
import { refetchPageInFront } from '@/session/changes';

import { MEERA, ROHAN } from '../backend/data/people.ts';

/** What the cards of each page offer. They remember a press. */
const OFFERS = {
  Home: ['Yes, log it', 'I took them', 'Add to cart', 'Add both', 'Remind me later', 'Text me', 'Add to my routine'],
  HabitHome: ['I took them', 'Swipe to boost', 'I drank it', 'Add one'],
  Locker: ['Log my day'],
};
/** The widgets that have them. Of a longer page a list draws only the first few. */
const WIDGETS: Readonly<Record<string, readonly string[]>> = {
  '/portal/page/home': ['order-1', 'restock-1', 'habit-card', 'first-tasks'],
  '/portal/growth/home': ['tasks', 'streak', 'activities'],
};

/** The stand-in, with short pages. */
function createShortPages(widgets = WIDGETS) {
  // Wraps the server's `fetch`: answers for paths that `widgets` doesn't name pass through
  // untouched, and the others are rewritten.
  const standIn = createStandIn();
  const { fetch } = standIn;
  standIn.fetch = async (input, init) => {
    // Text, URL and request objects alike become one request here, so its full address can be read
    // below.
    const request = new Request(input, init);
    const answer = await fetch(request);
    const kept = widgets[new URL(request.url).pathname];
    if (!kept) return answer;
    // Only objects with an identifier that isn't listed are dropped. The reviver sees arrays at
    // each depth, so items with identifiers inside a kept widget are dropped too unless they are
    // listed.
    const isKept = (item: unknown) => !isPlainObject(item) || !item.identifier || kept.includes(item.identifier);
    const shorten = (_: string, value: unknown) => (Array.isArray(value) ? value.filter(isKept) : value);
    // This is a new answer with status 200; the status and headers of the first one aren't carried
    // over.
    return Response.json(JSON.parse(await answer.text(), shorten));
  };
  return standIn;
}

/**
 * Counts only enabled buttons, so an offer that is greyed out and one that is gone both give an
 * empty list.
 */
const buttons = (name: string) => screen.queryAllByRole('button', { name, disabled: false });
/**
 * Counts the requests for a path since the server began, or since its `requests` were last
 * emptied.
 */
const asked = ({ standIn }: MountedApp, path: string) =>
  standIn.requests.filter((it) => it.path === `/portal/${path}`).length;

test('pages that stay open offer in the morning what was done the evening before', async () => {
  // The swipe then is a button.
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  // A customer with data for all three pages; the app stays mounted throughout, so later pages
  // open on top of what earlier ones left.
  const app = await mountApp({ customer: MEERA, standIn: createShortPages() });
  for (const [page, offers] of Object.entries(OFFERS)) {
    const offered = () => Object.fromEntries(offers.map((offer) => [offer, buttons(offer).length]));
    // Ten minutes before midnight of whatever day it is by now. The page before has already moved
    // the clock past midnight, so each page gets an evening of its own.
    jest.setSystemTime(new Date().setHours(23, 50));
    await openScreen(page);
    await app.pass(5000);
    const before = offered();
    for (const offer of offers) {
      // Where no enabled button bears the label, the text itself is pressed.
      await fireEvent.press(buttons(offer)[0] ?? screen.getByText(offer));
      await app.pass(2000);
    }
    // Each label must have lost exactly one button. The page's name is compared along with the
    // counts so that a failure tells which page it was.
    expect([page, offered()]).toEqual([page, mapValues(before, (count) => count - 1)]);
    // From shortly after 23:50 this leads to about 00:05, with the page still open and nothing
    // pressed, so the page has to renew its offers by itself.
    await app.pass(15 * 60 * 1000);
    expect([page, offered()]).toEqual([page, before]);
  }
});

test.each([
  ['Home', 'Add to cart', 'page/home'],
  ['HabitHome', 'Add one', 'growth/home'],
])('%s keeps an addition through an answer of before it, and offers it again once it is bought', async (...page) => {
  const [name, offer, path] = page;
  const app = await mountApp({ customer: MEERA, standIn: createShortPages() });
  await openScreen(name);
  await app.pass(5000);
  // The order makes the race: the page is asked at 0 ms, the press comes at 500, and the answer,
  // which knows nothing of the press, arrives at about 3000. The addition has to outlast it.
  app.standIn.faults.set({ path: `/portal/${path}`, kind: 'slow', delay: 3000, times: 1 });
  await act(async () => void refetchPageInFront());
  await app.pass(500);
  await fireEvent.press(buttons(offer)[0]!);
  await app.pass(6000);
  expect(buttons(offer)).toHaveLength(0);

  await openScreen('Cart');
  // Places the order, chooses cash on delivery and pays. The pause before each press lets the next
  // control appear.
  for (const control of ['placeOrderCta', /^method-.*CASH_ON_DELIVERY$/, /^pay-.*CASH_ON_DELIVERY$/]) {
    await app.pass(3000);
    await fireEvent.press(screen.getAllByTestId(control)[0]!);
  }
  // The payment screen must have left the stack before the page is opened again, or the order
  // might not be through yet.
  await app.until(() => expect(app.stack()).not.toContain('CheckoutPayment'));
  await openScreen(name);
  await app.pass(3000);
  // The bought item is no longer in the cart, so it is on offer once more.
  expect(buttons(offer)).toHaveLength(1);
});

test.each([
  ['HabitSummaryPage', 'summary', 'Swipe to boost', 'boosts/streak', 'You have claimed this boost for today.'],
  ['Locker', 'get-locker', 'Log my day', 'log-day', 'Logged for today'],
])('after a lost answer %s shows what is so as soon as it can be had', async (name, page, offer, call, done) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const app = await mountApp({ customer: MEERA });
  await openScreen(name);
  await app.pass(3000);
  // Each fault holds for one request. The press gets no answer, and the first attempt to renew the
  // page fails as well, so only a further attempt can show the outcome.
  app.standIn.faults.set({ path: `/portal/growth/${call}`, kind: 'lost', times: 1 });
  app.standIn.faults.set({ path: `/portal/growth/${page}`, kind: 'failing', times: 1 });
  await fireEvent.press(buttons(offer)[0]!);
  await app.pass(1000);
  // After one second the page can't know yet, and must not claim that it is done.
  expect(screen.queryByText(done)).toBeNull();
  await app.until(() => screen.getByText(done));
  expect(buttons(offer)).toHaveLength(0);
});

test('a task that is done further down Home counts at its top', async () => {
  const standIn = createShortPages({ '/portal/page/home': ['habit-card', 'first-tasks'] });
  // Both widgets are kept because the count at the top comes from one and the press goes to the
  // other.
  const app = await mountApp({ customer: MEERA, standIn });
  await screen.findByText('6 tasks pending');
  await fireEvent.press(buttons('I took them')[0]!);
  await app.until(() => expect(screen.getByText('5 tasks pending')).toBeOnTheScreen());
});

test('a boost that was claimed isn’t offered again when its page can’t be renewed', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const app = await mountApp({ customer: MEERA });
  await openScreen('HabitSummaryPage');
  await app.pass(3000);
  app.standIn.faults.set({ path: '/portal/growth/summary', kind: 'failing', times: 1 });
  await fireEvent.press(buttons('Swipe to boost')[0]!);
  await app.pass(1000);
  // Two requests: the one that opened the page and the failed one after the press. The offer has
  // to be gone although the second brought nothing.
  expect([asked(app, 'growth/summary'), buttons('Swipe to boost').length]).toEqual([2, 0]);
});

test('a boost whose news couldn’t be had is gone until the next load of its page', async () => {
  const app = await mountApp({
    customer: MEERA,
    standIn: createShortPages({ '/portal/growth/home': ['routine', 'tasks'] }),
  });
  await openScreen('HabitHome');
  await screen.findByText('Boost your day');
  app.standIn.faults.set({ path: '/portal/growth/boosts/routine', kind: 'failing', times: 1 });
  await fireEvent.press(buttons('I did it')[0]!);
  // A full minute, so that a late retry would show the boost and fail the test.
  await app.pass(60_000);
  expect(screen.queryByText('Boost your day')).toBeNull();
  await openScreen('Cart');
  // Coming back from the cart loads the page again, and the fault held for one request only, so
  // this time the boost appears.
  await act(async () => navigationRef.goBack());
  await app.until(() => screen.getByText('Swipe to claim'));
});

test('a count-down that ended while the phone slept begins anew with the new day', async () => {
  const app = await mountApp({ customer: MEERA });
  jest.setSystemTime(new Date().setHours(23, 50));
  await openScreen('HabitSummaryPage');
  await screen.findByText('Ends in');
  // With no `times`, the delay holds for each request from here on. That leaves a gap in which the
  // ended count-down must be gone before the new one starts.
  app.standIn.faults.set({ path: '/portal/growth/summary', kind: 'slow', delay: 2000 });
  await app.turn('background');
  // Moves the clock from 23:50 to 7:50 the next day without running the timers in between, as when
  // a phone sleeps.
  jest.setSystemTime(Date.now() + 8 * 60 * 60 * 1000);
  await app.turn('active');
  await app.until(() => expect(screen.queryByText('Ends in')).toBeNull());
  await app.until(() => screen.getByText('Ends in'));
});

/** A card whose call is made once for each answer that it came with. */
const ORDER = {
  titleSection: { title: 'Order 7' },
  footerSection: { button: { label: 'Text me', isEnable: true } },
  firstAction: { action: 'ENDPOINT', actionData: { endpointType: 'POST', endpointUrl: 'growth/log-day' } },
};
/**
 * The same order as a widget, for the two containers whose answers hold widgets; the first
 * container takes it as a plain card.
 */
const CARD = [{ type: 'PROGRESS_TRACKER', data: { props: { data: ORDER } } }];
const own = { url: API_URL.GROWTH_LOGS };
const concerns = [{ id: 'hair', title: 'Hair', apiConfig: own }];

test.each([
  ['PROGRESS_TRACKER_CONTAINER', own, { staticData: { showAccordian: false }, cards: [{ ...ORDER, type: 'ORDER' }] }],
  ['TREATMENT_PLAN_WIDGETS', { concerns }, { widgets: CARD }],
  ['TREATMENT_CONCERNS', { data: { concerns } }, { treatmentPlan: CARD }],
])('a card of %s, which fetches its own data, is done until that has come anew', async (type, props, answer) => {
  // The page brings only the container. Its card comes from the second call, to the logs, which is
  // the one that the test slows down.
  const tabs = [{ type: 'TreatmentPlan', pageData: { widgets: [{ type, data: { props } }] } }];
  const standIn = standInAnswering({ 'growth/home': { tabs }, 'growth/logs': answer });
  const app = await mountApp({ customer: MEERA, standIn });
  await openScreen('HabitHome');
  await app.pass(3000);
  await fireEvent.press(buttons('Text me')[0]!);
  await app.pass(3000);
  expect(buttons('Text me')).toHaveLength(0);

  await openScreen('Cart');
  // Set only once the cart is open, so the delay meets the reload on return. Two seconds after it
  // the card must still be done, and at five, with the answer in, on offer again.
  app.standIn.faults.set({ path: '/portal/growth/logs', kind: 'slow', delay: 3000 });
  await act(async () => navigationRef.goBack());
  await app.pass(2000);
  expect(buttons('Text me')).toHaveLength(0);
  await app.pass(3000);
  expect(buttons('Text me')).toHaveLength(1);
});

test('a return to Home asks its widgets again, and reports what shows', async () => {
  const app = await mountApp({ customer: MEERA, standIn: createShortPages({ '/portal/page/home': ['coach-cards'] }) });
  for (const visit of [1, 2]) {
    await app.pass(3000);
    // On each visit both totals equal its number: one more request for the cards and one more
    // report of the page.
    expect([asked(app, 'coach/cards'), await propertiesOf('Home Page Served')]).toMatchObject([
      visit,
      { length: visit },
    ]);
    await openScreen('Cart');
    await app.pass(3000);
    await act(async () => navigationRef.goBack());
  }
});

test.each(['slow', 'lost'] as const)('Home shows what was booked on it, though the answer was %s', async (kind) => {
  const standIn = createShortPages({ '/portal/page/home': ['appointment', 'confirm-diagnosis'] });
  const app = await mountApp({ customer: ROHAN, standIn });
  // Takes the last match, since the same text may be on the screen more than once.
  const press = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
  await press('Advanced stage');
  await press('Ask a doctor about it');
  await app.pass(3000);
  await fireEvent.press((await screen.findAllByTestId('slotChip'))[0]!);
  app.standIn.faults.set({ path: '/portal/consult/book-slot', kind, times: 1 });
  await press(/^Book/);
  await app.until(() => screen.getByText('You are booked'));
  // Whichever way the answer fails to come in time, the customer ends on Home with no other screen
  // above it.
  expect(app.stack()).toEqual(['Root']);
});

test('a pull on Home fetches the configuration alone, and shows for a second', async () => {
  const app = await mountApp({ customer: MEERA });
  await screen.findByText('Hi Meera');
  await app.pass(3000);
  // Forgets the requests of the launch, so the list at the end holds those of the pull alone.
  app.standIn.requests.length = 0;
  // Looked up anew at each call, because the props found belong to one render and `refreshing`
  // changes with the next.
  const pullSign = () =>
    screen.container.queryAll(({ props }) => Boolean(props.refreshControl))[0]!.props.refreshControl.props;
  await act(async () => pullSign().onRefresh());
  // The sign still shows at 900 ms and is gone at 1100, which brackets the second.
  await app.pass(900);
  expect(pullSign().refreshing).toBe(true);
  await app.pass(200);
  expect(pullSign().refreshing).toBe(false);
  expect(app.standIn.requests.map(({ path }) => path)).toEqual(['/portal/utility/app-config-merge']);
});
