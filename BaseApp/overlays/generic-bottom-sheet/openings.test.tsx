/*
 * Tests the sheets through the store, as an opener would use them: what a press changes, what is
 * submitted and when a sheet goes away. The actions that a sheet runs land in mockRun, which
 * records them and carries out just the opening of another sheet. Every test starts with an empty
 * store and a rendered GenericBottomSheet, then opens its sheet with open or store. Time is faked,
 * so the delays of final screens and success modals pass on demand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { faultsWhenSpoilt } from '@testing/spoil';
import { noop } from 'es-toolkit';

import type { IAppAction } from '@/core/actions';
import { showToast } from '@/core/toast';
import { resetCustomer } from '@/session/customer';
import { useGenericBottomSheetStore } from '@/stores/overlays';

import { GenericBottomSheet } from '.';
import { popUps } from '../../../backend/data/overlays/popUps.ts';
import { getSheet } from './sheetContents';

/**
 * Copies the fields, so that two openings with the same constant do not share one object.
 */
const store = (data: object) =>
  useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data: { ...data } });
/**
 * The name has to begin with mock, or Jest refuses its use in the factory below, which is hoisted
 * above the imports.
 */
const mockRun = jest.fn(async (actions: IAppAction[]) => {
  for (const { action, actionData } of actions) if (action === 'OPEN_BOTTOM_SHEET') store(actionData!);
});
jest.mock('@/actions/useAppActions', () => ({ useAppActions: () => ({ handleAppActionsAsync: mockRun }) }));
jest.mock('@/core/toast/showToast');

const COUNTER = 'TASK_POPUP_COUNTER_BOTTOMSHEET';
const LISTING = 'TASK_POPUP_LISTING';
const HERO = 'TASK_POPUP_LISTING_WITH_HERO_BANNER';
const cta = { ctaText: 'Save', actions: [{ action: 'ENDPOINT' }, { action: 'TRIGGER_EVENTS' }] };
/**
 * Save first shows the final screen, and the submission waits for the 1000 milliseconds of
 * actionTimeOut.
 */
const withFinalScreen = { cta, showFinalScreen: true, actionTimeOut: 1000, finalScreenConfig: { title: 'Thanks' } };

const open = (type: string, data: object) => act(async () => store({ type, data }));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Tries the accessibility label first, as More and Fewer are found by it, and then the visible
 * text. The presses run one after another, each on the tree the last one left.
 */
async function press(...names: string[]) {
  for (const name of names) await fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name));
}
/**
 * Reads the two actions by position, so it relies on cta listing ENDPOINT before TRIGGER_EVENTS.
 */
const submitted = () =>
  mockRun.mock.calls.map(([[call, event]]) => [call?.actionData?.endpointBody, event?.actionData?.eventData]);

// The store and the mocks outlive a test, so both are reset before rendering. Clearing the mocks
// drops their calls but keeps what mockRun does.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  useGenericBottomSheetStore.setState({ bottomSheetData: null });
  await render(<GenericBottomSheet />);
});
afterEach(() => jest.useRealTimers());

// The first counter goes 0, 3, 6 and then 7 instead of 9; the second goes 3 and then 0 instead of
// -2. Steps that are not positive count as 1, so the third goes 1, 2, 3, 2. Being cut to a bound
// raises no toast.
test.each([
  [{ incrementBy: 3, maxCounterLimit: 7 }, ['More', 'More', 'More'], '7'],
  [{ incrementBy: 3, decrementBy: 5 }, ['More', 'Fewer'], '0'],
  [{ incrementBy: 0, decrementBy: -2 }, ['More', 'More', 'More', 'Fewer'], '2'],
])('a counter with %j steps within its bounds', async (fields, presses, count) => {
  await open(COUNTER, { ...fields, toastMessage: 'Enough' });
  await press(...presses);
  expect(screen.getByText(count)).toBeVisible();
  expect(showToast).not.toHaveBeenCalled();
  expect(await takeEvents()).toEqual([['Bottom Modal Viewed', {}]]);
});

// With a limit of 0 the first press is already refused, which is when the toast appears.
test('a counter at its limit says so, and sends no 0', async () => {
  await open(COUNTER, { cta, maxCounterLimit: 0, toastMessage: 'Enough' });
  await press('More', 'Save');
  expect(showToast).toHaveBeenCalledWith({ type: 'good', text1: 'Enough' });
  expect(mockRun).not.toHaveBeenCalled();
});

/**
 * The index serves as id, so A has the id 0, which must still count as a choice.
 */
const [a, b, c] = ['A', 'B', 'C'].map((text, id) => ({ id, text, description: text, image: '' }));

// In a single choice the second B leaves B chosen. With multiSelect it takes B away again, so CBAB
// ends as C, A. The hero sheet names its field after the list or the grid that the choice came
// from.
test.each([
  [LISTING, { list: [a, b, c] }, 'ABB', { selectedElements: [b] }, 'B'],
  [LISTING, { list: [a, b, c], multiSelect: true }, 'CBAB', { selectedElements: [c, a] }, 'C, A'],
  [HERO, { list: [a, b], gridList: [c] }, 'B', { selectedListElements: [b] }, 'B'],
  [HERO, { gridList: [a, b], displayGrid: true, multiSelect: true }, 'BA', { selectedGridElements: [b, a] }, 'B, A'],
])('%s sends its options whole, in the order of choosing (%#)', async (type, fields, presses, data, optionLabels) => {
  await open(type, { ...fields, cta });
  // The first Save comes before any choice and must send nothing; the single submission expected
  // below proves it.
  await press('Save', ...presses.split(''), 'Save');
  expect(submitted()).toEqual([[{ data }, { optionLabels }]]);
  expect(screen.queryByText('Save')).toBeNull();
});

// A has a banner of its own and B has none, so choosing B brings back the sheet's. With
// multiSelect the sheet's banner stays throughout, and a sheet without a banner shows none even
// for A.
test.each([
  [{ heroBannerImageUrl: 'https://a.example/own' }, ['own', 'chosen', 'own']],
  [{ heroBannerImageUrl: 'https://a.example/own', multiSelect: true }, ['own', 'own', 'own']],
  [{ displayHeroBannerImage: false, lottieUrl: 'https://a.example/own' }, ['own', 'played', 'own']],
  [{}, [undefined, undefined, undefined]],
])('the banner follows a single choice: %j', async (fields, banners) => {
  // Takes the last part of the first matching address in the rendered tree, or undefined when no
  // banner is drawn.
  const banner = () => JSON.stringify(screen.toJSON()).match(/a\.example\/(\w+)/)?.[1];
  const list = [{ ...a, heroBannerImage: 'https://a.example/chosen', lottie: 'https://a.example/played' }, b];
  await open(HERO, { ...fields, list });
  const seen = [banner()];
  for (const name of ['A', 'B']) seen.push(await press(name).then(banner));
  expect(seen).toEqual(banners);
});

test('two presses in one moment submit once', async () => {
  await open(COUNTER, withFinalScreen);
  await press('More');
  const button = screen.getByText('Save');
  // Both presses go to the same button within one act, before the final screen can be waited for.
  await act(() => Promise.all([fireEvent.press(button), fireEvent.press(button)]));
  await pass(999);
  expect(screen.getByText('Thanks')).toBeVisible();
  expect(mockRun).not.toHaveBeenCalled();
  // The last millisecond ends the final screen, and only then is the counter sent and the sheet
  // closed.
  await pass(1);
  expect(submitted()).toEqual([[{ data: { counter: 1 } }, { counter: 1 }]]);
  expect(screen.queryByText('Thanks')).toBeNull();
});

// The first sheet's timer runs out while the second is open. Its submission still goes out for the
// same customer but is dropped after resetCustomer, and in both cases the second sheet stays open
// at 0.
test.each([
  ['the same customer', noop, 1],
  ['the next customer', resetCustomer, 0],
])('a final screen’s late timer leaves alone the newer sheet of %s', async (_, meanwhile, submissions) => {
  await open(COUNTER, withFinalScreen);
  await press('More', 'Save');
  await act(async () => meanwhile());
  await open(COUNTER, withFinalScreen);
  await pass(1000);
  expect(screen.getByText('0')).toBeVisible();
  expect(mockRun).toHaveBeenCalledTimes(submissions);
  // One view for each opening, although both sheets have the same type and fields.
  expect((await takeEvents()).filter(([name]) => name === 'Bottom Modal Viewed')).toHaveLength(2);
});

// Read replaces the promo with the terms while its press is still being handled, so the promo's
// own closing must not take the terms away.
test('a promo button leaves open the sheet that it opens, and without an action only closes', async () => {
  const terms = { action: 'OPEN_BOTTOM_SHEET', actionData: { type: COUNTER, data: { title: 'Terms' } } };
  const config = { primaryCTAText: 'Later', primaryCTA: {}, secondaryCTAText: 'Read', secondaryCTA: terms };
  await act(async () => store({ type: 'OPEN_DA_CHAT_BOTTOMSHEET', config }));
  await press('Later');
  expect(screen.queryByText('Later')).toBeNull();
  expect(mockRun).not.toHaveBeenCalled();
  await act(async () => store({ type: 'OPEN_DA_CHAT_BOTTOMSHEET', config }));
  await press('Read');
  expect(screen.getByText('Terms')).toBeVisible();
});

// Both modals have the same type and delay, so without a new mount the second would stay as hidden
// as Fine left the first.
test('a second success modal in a row shows', async () => {
  for (const title of ['First', 'Second']) {
    await act(async () => store({ type: 'OPEN_DELETE_SUCCESS_MODAL', title, cta: [{ text: 'Fine' }] }));
    await pass(1000);
    expect(screen.getByText(title)).toBeVisible();
    await press('Fine');
  }
});

// Renders the content by itself, without frame or store. No address is needed, as getSheet asks
// for one just for web sheets.
test.each(['water', 'sleep', 'mood'] as const)('the %s pop-up bears spoilt data', async (name) => {
  const { type, ...sent } = popUps('https://a.example')[name].actionData;
  const { Content } = getSheet(type, undefined)!;
  expect(await faultsWhenSpoilt(<Content {...sent} closeBottomSheet={noop} />)).toEqual([]);
});
