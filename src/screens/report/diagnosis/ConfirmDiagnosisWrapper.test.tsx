/*
 * Drives the whole confirm-diagnosis flow through the rendered widget, with the cart, the health
 * record and navigation mocked. The helpers build a block of steps, press by visible text and read
 * back what was posted. Fake timers matter throughout: presses take effect after a delay, and the
 * visibility sensor looks at intervals. Reported events are collected with `takeEvents`, which
 * hands over those since its last call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { View } from 'react-native';

import { useGenericActions } from '@/actions';
import { AskedAt } from '@/core/answers';
import { postData } from '@/session/launch-fetches';
import { useRawUserStore } from '@/session/user';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { onMultiUpdateCartV2 } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';

import { ConfirmDiagnosisWrapper } from './ConfirmDiagnosisWrapper';
import { isHalfInWindow } from './VisibilitySensorWrapper';

// Jest hoists these mocks above the imports, so the widget already gets the mocked modules when it
// loads.
jest.mock('@/actions');
jest.mock('@/session/launch-fetches/postData');
jest.mock('@/stores/app-utilities');
// The factory keeps a real value for `CART_ADD_ACTION`, because the expected cart items below
// compare it with 'add'.
jest.mock('@/stores/cart', () => ({ CART_ADD_ACTION: 'add', onMultiUpdateCartV2: jest.fn() }));

const handleGenericAction = jest.fn();
const setHomeRefetch = jest.fn();
const analyticsData = { diagnosisConcern: 'Hair fall', diagnosisStage: 'Early' };

/**
 * The same product and path serve each step, so tests differ only in label and action.
 */
const step = (label: string, actionName: string) => ({
  products: [{ sku: 'ZV1' }],
  cta: { label, actionParams: { actionName, params: { path: 'Shop' } } },
});
const block = (...modalContents: ReturnType<typeof step>[]) => ({
  body: { cards: [{ heading: 'Early', analyticsData, modalContents }] },
});
/**
 * The first action leads to the next step, the second ends in the cart.
 */
const TWO_STEPS = block(step('Next', 'GET_RECOMMENDED_PRODUCTS'), step('Buy', 'BUY_NOW'));

/**
 * Spreads the current user, so only the login flag changes.
 */
const logIn = (isLoggedIn: boolean) => useRawUserStore.setState(({ user }) => ({ user: { ...user, isLoggedIn } }));
/**
 * Moves the fake clock on by 500 ms and lets promises and state updates settle within `act`. That
 * covers two looks of the sensor, which come 250 ms apart.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(500));
/**
 * All presses happen before the clock moves, so `press('Next', 2)` is a double press within the
 * same instant.
 */
async function press(text: string, times = 1) {
  for (let count = 0; count < times; count += 1) await fireEvent.press(screen.getByText(text));
  await wait();
}
/**
 * The backdrop is hidden from accessibility queries, hence the option to include hidden elements.
 */
const dismiss = () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
const postedTypes = () => jest.mocked(postData).mock.calls.map(([, body]) => (body as { type: string }).type);

// `clearAllMocks` forgets calls but keeps implementations, so the return values are set again for
// each test.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(useGenericActions).mockReturnValue({ handleGenericAction });
  jest.mocked(useHomePageRefetch).mockReturnValue({ isRefetch: false, setHomeRefetch });
  // No step may depend on the health record.
  jest.mocked(postData).mockRejectedValue(new Error('Offline'));
  // The user store outlives a test; without this the guest test would leave the later ones logged
  // out.
  logIn(true);
});
afterEach(() => jest.useRealTimers());

test('a guest sees nothing', async () => {
  logIn(false);
  await render(<ConfirmDiagnosisWrapper data={TWO_STEPS} />);
  expect(screen.queryByText('Early')).toBeNull();
});

test('double presses lead through the steps one at a time, to the cart', async () => {
  await render(<ConfirmDiagnosisWrapper widgetData={{ data: TWO_STEPS }} />);
  await press('Early', 2);
  await press('Next', 2);
  await press('Buy', 2);

  // Opening the card posts 'self' and Next posts 'provisional'. Buy posts nothing, so there are
  // two records for three steps, and the last one is still that of Next.
  expect(screen.queryByText('Buy')).toBeNull();
  expect(postedTypes()).toEqual(['self', 'provisional']);
  expect(jest.mocked(postData).mock.lastCall?.[1]).toEqual({
    concern: 'Hair fall',
    category: '',
    type: 'provisional',
    source: 'confirmCard',
    stage: 'Early',
    severity: '',
    age: '',
  });
  expect(jest.mocked(onMultiUpdateCartV2).mock.calls).toMatchObject([
    [{ items: [{ action: 'add', quantity: 1, product: { sku: 'ZV1' } }], isMiniCart: false }],
  ]);
  expect(handleGenericAction.mock.calls).toEqual([
    [{ actionName: 'APP_NAV', params: { path: 'Cart', isBuyTriggered: true } }],
  ]);
  // With `widgetData` but no page name the card reports 'Shop', while clicks inside the sheet
  // report the navigation hook's default, 'Home'.
  const reported = { 'Diagnosis Concern': 'Hair fall', 'Diagnosis Stage': 'Early' };
  const clicked = [EVENT_MAP.DIAGNOSIS_BOTTOM_SHEET_CLICKED, { ...reported, Page: 'Home' }];
  expect(await takeEvents()).toEqual([
    [EVENT_MAP.DIAGNOSIS_CARD_CLICKED, { ...reported, Page: 'Shop' }],
    clicked,
    clicked,
  ]);
  // Going through to the cart doesn't count as leaving the sheet, so the home page isn't
  // refreshed.
  expect(setHomeRefetch).not.toHaveBeenCalled();
});

test('leaving the sheet after its first step refreshes the home page, and drops a press that still waits', async () => {
  await render(<ConfirmDiagnosisWrapper data={TWO_STEPS} />);
  await press('Early');
  await dismiss();
  // Nothing was confirmed yet: the sheet was closed while still on its first step.
  expect(setHomeRefetch).not.toHaveBeenCalled();

  await press('Early');
  await press('Next');
  // Pressed without moving the clock, so this press is still waiting when the sheet is dismissed.
  await fireEvent.press(screen.getByText('Buy'));
  await dismiss();
  await wait();
  // The two dismissals together give one refresh, from the second, which came after Next.
  expect(setHomeRefetch.mock.calls).toEqual([[true]]);
  expect(onMultiUpdateCartV2).not.toHaveBeenCalled();
  expect(screen.queryByText('Next')).toBeNull();
});

// Columns: the action, the records posted, the number of navigations, and whether the sheet stays
// open. An unknown action leaves only the 'self' record of opening the card.
test.each([
  ['APP_NAV', ['self', 'provisional'], 1, true],
  ['APP_AUTH_NAV', ['self', 'provisional'], 1, true],
  ['DOCTOR_APPOINTMENT', ['self', 'provisional'], 0, false],
  ['SOMETHING_NEW', ['self'], 0, true],
])('%s before the last step', async (actionName, posted, navigations, staysOpen) => {
  await render(<ConfirmDiagnosisWrapper data={block(step('Go', actionName), step('Buy', 'BUY_NOW'))} />);
  await press('Early');
  await press('Go');
  expect(postedTypes()).toEqual(posted);
  expect(handleGenericAction).toHaveBeenCalledTimes(navigations);
  expect(screen.queryByText('Go') !== null).toBe(staysOpen);
});

// In a window 800 high a row of 200 at 700 shows 100, exactly half, which still counts; at 701 it
// shows 99. The hidden row has no area, so it never counts as seen.
test.each([
  ['half in at the bottom', { x: 0, y: 700 }, true],
  ['less than half in', { x: 0, y: 701 }, false],
  ['scrolled past', { x: 0, y: -150 }, false],
  ['on the tab beside', { x: 360, y: 100 }, false],
  ['hidden', { x: 0, y: 0, height: 0 }, false],
])('a row that is %s', (_, frame, isSeen) => {
  expect(isHalfInWindow({ width: 360, height: 200, ...frame }, { width: 360, height: 800 })).toBe(isSeen);
});

test('the cards are reported once for each answer of their page, when they have come into the window', async () => {
  // Starts far below the window; the mocked measurement reads this variable at each look, so
  // changing it acts as scrolling.
  let top = 5000;
  const measure = jest.spyOn(View.prototype, 'measureInWindow');
  measure.mockImplementation((tell) => (tell as (...frame: number[]) => void)(0, top, 360, 200));
  const page = (askedAt: number) => (
    <AskedAt value={askedAt}>
      <ConfirmDiagnosisWrapper data={TWO_STEPS} />
    </AskedAt>
  );
  await render(page(1));
  // The test renderer lays nothing out, and the sensor doesn't start looking before a layout
  // event.
  await fireEvent(screen.getByTestId('visibilitySensor'), 'layout');
  await wait();
  expect(await takeEvents()).toEqual([]);

  top = 100;
  await wait();
  // A second wait proves that cards which stay in the window aren't reported again.
  await wait();
  const lists = {
    CTA: [''],
    'Diagnosis Category': [''],
    'Diagnosis Concern': ['Hair fall'],
    'Diagnosis Stage': ['Early'],
    'Diagnosis Severity': [''],
  };
  const viewed = [EVENT_MAP.DIAGNOSIS_CARD_VIEWED, { ...lists, Page: 'Home' }];
  expect(await takeEvents()).toEqual([viewed]);

  // A new `askedAt` stands for a fresh answer of the page, which makes the same cards count once
  // more.
  await screen.rerender(page(2));
  await wait();
  expect(await takeEvents()).toEqual([viewed]);
});
