import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering, standInWith } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createPhone } from '@testing/phone';
import { createStandIn } from '@testing/standIn';

import { BRAND_CONFIG } from '@/config/brand';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useWidgetsStore } from '@/stores/widgets';

import { MEERA, TARA } from '../../../../backend/data/people.ts';

const BOOST = 'growth/boosts/routine';
const DETAILS = `${BOOST}/details`;
const at = (path: string) => BRAND_CONFIG.BASE_URL + path;
/**
 * A widget action that posts to the given path. The same path goes to asked() for counting.
 */
const call = (endpointUrl: string) => ({ action: 'ENDPOINT', actionData: { endpointType: 'POST', endpointUrl } });
/**
 * Paths are compared whole, so a count for BOOST leaves out the requests to DETAILS, although that
 * path begins with BOOST.
 */
const asked = ({ standIn }: MountedApp, path: string) =>
  standIn.requests.filter((it) => it.path === `/portal/${path}`).length;

async function open(app: MountedApp, route: string, params?: object): Promise<void> {
  await openScreen(route, params);
  await app.pass(2000);
}

async function press(app: MountedApp, text: string): Promise<void> {
  await fireEvent.press(screen.getByText(text));
  await app.pass(2000);
}

/** Shows one widget on the summary page. */
async function show(type: string, props: object, records: Record<string, unknown> = {}) {
  // The summary is written into the caller's own object, so a test that keeps hold of it can
  // change later answers without mounting the app again.
  records['growth/summary'] = { summaryPage: [{ type, data: { props } }] };
  const app = await mountApp({ customer: MEERA, standIn: standInAnswering(records) });
  await open(app, 'HabitSummaryPage');
  return app;
}

/**
 * Marks the widget with the identifier 'boost' as outdated in the store. The widget is expected to
 * fetch again and put the mark back to false.
 */
async function outdate(app: MountedApp): Promise<void> {
  await act(async () => useWidgetsStore.getState().setWidgetState('boost', true));
  await app.pass(2000);
}

const completed = (completeText: string) => ({ isCompleted: true, completeText });

test('a lazy boost falls back on its own card, asks once for each mark, and hides after a failure', async () => {
  // The first answer holds no card, so the boost has to fall back on the one in its props.
  const records: Record<string, unknown> = { [BOOST]: { data: {} } };
  const data = { ...completed('Its own'), analyticsData: { eventName: 'Boost Seen' } };
  const app = await show('BOOST', { isLazy: true, config: { identifier: 'boost', url: at(BOOST) }, data }, records);
  expect(screen.getByText('Its own')).toBeOnTheScreen();

  records[BOOST] = { header: { title: { text: 'Heading' } }, data: completed('Fetched') };
  await outdate(app);
  // Two matches, since the heading comes from the new answer's header and the other text from its
  // data.
  expect(screen.getAllByText(/^(Heading|Fetched)$/)).toHaveLength(2);
  // One request for the lazy start and one for the mark, which is false again afterwards.
  expect([asked(app, BOOST), useWidgetsStore.getState().widgets.boost]).toEqual([2, false]);
  expect(await propertiesOf('Boost Seen')).toHaveLength(1);

  // From here on the boost's requests fail. The card fetched before must go as well, not just the
  // one from the props.
  app.standIn.faults.set({ path: `/portal/${BOOST}`, kind: 'failing' });
  await outdate(app);
  expect(screen.queryByText(/^(Its own|Fetched)$/)).toBeNull();
});

test('an outdated boost of two open pages brings its news to both', async () => {
  // Without isLazy the card starts from its own data, and the mark is what brings in the fetched
  // one.
  const props = { config: { identifier: 'boost', url: at(BOOST) }, data: completed('Its own') };
  const widgets = [{ type: 'BOOST', data: { props } }];
  const standIn = standInAnswering({
    'growth/summary': { summaryPage: widgets },
    'growth/get-locker': { pageData: widgets },
    [BOOST]: { data: completed('Fetched') },
  });
  const app = await mountApp({ customer: MEERA, standIn });
  await open(app, 'HabitSummaryPage');
  await open(app, 'Locker');
  expect(screen.getByText('Its own')).toBeOnTheScreen();
  await outdate(app);
  expect(screen.getByText('Fetched')).toBeOnTheScreen();
  // The summary page was open beneath the locker when the mark was set. Going back shows whether
  // the news reached it too.
  await act(async () => navigationRef.goBack());
  await app.pass(2000);
  expect(screen.getByText('Fetched')).toBeOnTheScreen();
});

test('a boost without an address never fetches', async () => {
  const app = await show('BOOST', { isLazy: true, config: { identifier: 'boost' }, data: completed('Its own') });
  // The last requests of the launch come late.
  await app.pass(10_000);
  // Requests up to here belong to the launch and the page, so only later ones count.
  const before = app.standIn.requests.length;
  await outdate(app);
  // Comparing the paths, rather than their number, makes a failing test name the request that went
  // out.
  expect(app.standIn.requests.slice(before).map(({ path }) => path)).toEqual([]);
  expect(screen.getByText('Its own')).toBeOnTheScreen();
});

test('the collect button is ready again after a failure, and off after a success', async () => {
  const path = 'growth/boosts/streak';
  const app = await show('REWARD_COLLECT', { button: { text: 'Get it', isEnable: true }, firstAction: call(path) });
  app.standIn.faults.set({ path: `/portal/${path}`, kind: 'failing' });
  await press(app, 'Get it');
  // The second press must get through, which needs both a cleared fault and a button that is on
  // again.
  app.standIn.faults.clear();
  await press(app, 'Get it');
  await press(app, 'Get it');
  // One failed request and one that worked. The third press adds none, because the button is off
  // by then.
  expect(asked(app, path)).toBe(2);
});

test('a reward that is collected stays so after the failure of what follows, whatever else is called', async () => {
  const reward = {
    button: { text: 'Get it', isEnable: true },
    firstAction: call('collect'),
    secondAction: call('tell'),
  };
  const widgets = {
    REWARD_COLLECT: reward,
    RESTOCK: { list: [{ title: 'Oil', buttonText: 'Remind me', ...call('oil') }] },
  };
  // Gives each entry the form { type, data: { props } }, so the keys above serve as widget types.
  const summaryPage = Object.entries(widgets).map(([type, props]) => ({ type, data: { props } }));
  const standIn = standInWith({
    'growth/summary': { data: { summaryPage } },
    collect: { status: true, data: { rewardsCollected: true } },
    tell: { status: false },
    oil: { status: true, data: {} },
  });
  const app = await mountApp({ customer: MEERA, standIn });
  await open(app, 'HabitSummaryPage');
  await press(app, 'Get it');
  // Another widget's call starts and ends while the reward is spent. The reward button must not
  // take the end of that call for its own.
  await press(app, 'Remind me');
  // The count for 'tell' proves that the second action did run, and so that its refusal is what
  // the button withstood.
  expect([asked(app, 'oil'), asked(app, 'tell')]).toEqual([1, 1]);
  expect(screen.getByRole('button', { name: 'Get it' })).toBeDisabled();
});

test('a bonus whose answer was lost is not offered again', async () => {
  const standIn = createStandIn();
  const phone = createPhone(standIn);
  await phone.logIn(MEERA.phoneNumber);
  // The streak is claimed by a plain request before the app starts, so the summary page opens with
  // that already known to the back end.
  await phone.ask('POST', 'growth/boosts/streak');
  const app = await mountApp({ customer: MEERA, standIn });
  await open(app, 'HabitSummaryPage');
  // Only one request loses its answer. The button still has to change its text and stay off, since
  // the bonus itself was granted.
  standIn.faults.set({ path: '/portal/growth/boosts/bonus', kind: 'lost', times: 1 });
  await press(app, 'Get bonus');
  expect(screen.getByRole('button', { name: 'Got it' })).toBeDisabled();
});

test('an activity whose call succeeds and whose add is refused shows no success', async () => {
  const add = { action: 'ADD_TO_CART', actionData: { product: { sku: 'UNKNOWN' } } };
  const cta = { label: 'Go', successText: 'Added', firstAction: call('growth/activities/water'), secondAction: add };
  const app = await show('ACTIVITY_CARDS', { data: [{ data: [{ key: 'Cups', value: 0 }], cta }] });
  await press(app, 'Go');
  // The button keeps its own label instead of the successText, and can be pressed again.
  expect(screen.getByRole('button', { name: 'Go' })).toBeEnabled();
  expect(screen.getByText('-')).toBeOnTheScreen();
});

test('boost details that fail can be tried again, and call neither strangers nor by an unknown method', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: `/portal/${DETAILS}`, kind: 'failing' });
  await open(app, 'BoostDetails', { config: { url: at(DETAILS), method: 'GET' } });
  app.standIn.faults.clear();
  await press(app, 'Try again');
  expect(screen.getByText('Claim your points')).toBeOnTheScreen();

  // The first address lacks a method and the second points to another host. Both must end in the
  // failure block without a request to the details.
  for (const config of [{ url: at(DETAILS) }, { url: `https://elsewhere.example/portal/${DETAILS}`, method: 'GET' }]) {
    await open(app, 'BoostDetails', { config });
    expect(screen.getByText('Try again')).toBeOnTheScreen();
  }
  await open(app, 'BoostDetails', { config: { url: at(DETAILS), method: 'GET' } });
  // The failed request, the one after 'Try again' and the last opening make three; the two refused
  // configs add nothing.
  expect(asked(app, DETAILS)).toBe(3);
  expect(await propertiesOf('Habit Boost Details Viewed')).toHaveLength(1);
});

test('boost details that are refused show what the refusal holds', async () => {
  // The refusal carries a boost of its own, and that must be shown in place of a general failure.
  const refusal = { isError: true, data: { boost: { title: 'Back tomorrow' } } };
  await open(await mountApp({ customer: MEERA, standIn: standInWith({ [DETAILS]: refusal }) }), 'BoostDetails', {
    config: { url: at(DETAILS), method: 'GET' },
  });
  expect(screen.getByText('Back tomorrow')).toBeOnTheScreen();
});

test('boost details that stay open are those of the day', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'BoostDetails', { config: { url: at(DETAILS), method: 'GET' } });
  await app.turn('background');
  // Moves the clock on by one day while the app is in the background, so the details on screen
  // belong to the day before.
  jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  // On the way back a phone often has no network yet.
  app.standIn.faults.set({ path: `/portal/${DETAILS}`, kind: 'dropped', times: 1 });
  await app.turn('active');
  await app.pass(1000);
  // getByText throws if nothing matches, so this line is a check in itself: the details stay on
  // screen although the request was dropped.
  screen.getByText('Claim your points');
  await open(app, 'Cart');
  await act(async () => navigationRef.goBack());
  await app.pass(1000);
  // Three requests over the opening, the return to the app and the return from the cart.
  expect(asked(app, DETAILS)).toBe(3);
});

test("Tara's spoilt boosts show what fits", async () => {
  await open(await mountApp({ customer: TARA }), 'HabitSummaryPage');
  // The pattern is anchored at both ends, so longer texts that merely contain these words don't
  // count.
  expect(screen.getAllByText(/^A spoilt (boost|task|card)$/)).toHaveLength(3);
});
