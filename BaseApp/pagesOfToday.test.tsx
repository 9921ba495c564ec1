import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';
import { isPlainObject, mapValues } from 'es-toolkit';
import { AccessibilityInfo } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../backend/data/people.ts';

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
  const standIn = createStandIn();
  const { fetch } = standIn;
  standIn.fetch = async (input, init) => {
    const request = new Request(input, init);
    const answer = await fetch(request);
    const kept = widgets[new URL(request.url).pathname];
    if (!kept) return answer;
    const isKept = (item: unknown) => !isPlainObject(item) || !item.identifier || kept.includes(item.identifier);
    const shorten = (_: string, value: unknown) => (Array.isArray(value) ? value.filter(isKept) : value);
    return Response.json(JSON.parse(await answer.text(), shorten));
  };
  return standIn;
}

const buttons = (name: string) => screen.queryAllByRole('button', { name, disabled: false });
const asked = ({ standIn }: MountedApp, path: string) =>
  standIn.requests.filter((it) => it.path === `/portal/${path}`).length;

test('pages that stay open offer in the morning what was done the evening before', async () => {
  // The swipe then is a button.
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const app = await mountApp({ customer: MEERA, standIn: createShortPages() });
  for (const [page, offers] of Object.entries(OFFERS)) {
    const offered = () => Object.fromEntries(offers.map((offer) => [offer, buttons(offer).length]));
    jest.setSystemTime(new Date().setHours(23, 50));
    await openScreen(page);
    await app.pass(5000);
    const before = offered();
    for (const offer of offers) {
      await fireEvent.press(buttons(offer)[0] ?? screen.getByText(offer));
      await app.pass(2000);
    }
    expect([page, offered()]).toEqual([page, mapValues(before, (count) => count - 1)]);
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
  await openScreen('Search');
  app.standIn.faults.set({ path: `/portal/${path}`, kind: 'slow', delay: 3000, times: 1 });
  await act(async () => navigationRef.goBack());
  await app.pass(500);
  await fireEvent.press(buttons(offer)[0]!);
  await app.pass(6000);
  expect(buttons(offer)).toHaveLength(0);

  await openScreen('Cart');
  for (const control of ['placeOrderCta', /^method-.*CASH_ON_DELIVERY$/, /^pay-.*CASH_ON_DELIVERY$/]) {
    await app.pass(3000);
    await fireEvent.press(screen.getAllByTestId(control)[0]!);
  }
  await app.until(() => expect(app.stack()).not.toContain('CheckoutPayment'));
  await openScreen(name);
  await app.pass(3000);
  expect(buttons(offer)).toHaveLength(1);
});

test('a return to Home asks its widgets again, and reports what shows', async () => {
  const app = await mountApp({ customer: MEERA, standIn: createShortPages({ '/portal/page/home': ['coach-cards'] }) });
  for (const visit of [1, 2]) {
    await app.pass(3000);
    expect([asked(app, 'coach/cards'), await propertiesOf('Home Page Served')]).toMatchObject([
      visit,
      { length: visit },
    ]);
    await openScreen('Cart');
    await app.pass(3000);
    await act(async () => navigationRef.goBack());
  }
});

test('a pull brings back the journey that has hidden itself', async () => {
  const journey = { steps: [{ label: 'First test', status: 'active' }], config: { autoHide: true } };
  const home = [{ type: 'JOURNEY_TRACKER', data: { props: journey } }];
  const app = await mountApp({ customer: MEERA, standIn: standInAnswering({ 'page/home': home }) });
  const isShown = () => screen.queryByText('First test') !== null;
  await app.until(() => expect(isShown()).toBe(true));
  await app.until(() => expect(isShown()).toBe(false));
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl));
  await act(async () => list!.props.refreshControl.props.onRefresh());
  await app.until(() => expect(isShown()).toBe(true));
});
