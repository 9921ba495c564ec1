/*
 * Checks that an action pressed again while it is under way joins the first run. The installed
 * handlers hang until a test ends them, so a test decides how long an action lasts. Runs are kept
 * in a store shared by the whole module, which is why they are ended after each test.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { IAppAction } from '@/core/actions';
import { resetCustomer } from '@/session/customer';

import { installActions } from './actionTable';
import { useIsUnderWay } from './underWay';
import { createAppActions } from './useAppActions';

const { handleAppAction } = createAppActions({} as never);

let ends: (() => void)[] = [];
/**
 * Each call leaves its resolver in the list. Ending them all empties the list first, so none is
 * ended twice.
 */
const run = jest.fn(() => new Promise<void>((resolve) => void ends.push(resolve)));
const endAll = () => act(async () => ends.splice(0).forEach((end) => end()));

jest.useFakeTimers();
installActions({ ADD_TO_CART_MULTIPLE: run, REORDER_WITH_ORDER_ID: run, SET_IN_LOCAL_STORAGE: run });
beforeEach(() => run.mockClear());
afterEach(endAll);

const items = (quantity: number) => [{ product: { sku: 'oil' }, quantity }];
/**
 * The callback is a new function each time, and two presses still count as the same, since
 * functions are left out of the comparison.
 */
const add = (quantity = 1): IAppAction => ({
  action: 'ADD_TO_CART_MULTIPLE',
  actionData: { items: items(quantity), onDone: () => undefined },
});
const store = (value: string) => ({ action: 'SET_IN_LOCAL_STORAGE', actionData: { key: 'seen', value } });

test.each<[string, IAppAction[], number]>([
  ['the same, in a record of its own,', [add(), add()], 1],
  ['another quantity', [add(), add(2), add(2)], 2],
  ['another action with the same data', [add(), { ...add(), action: 'REORDER_WITH_ORDER_ID' }], 2],
  ['a value that changes back', [store('yes'), store('no'), store('yes')], 3],
])('pressed while the first is under way, %s runs so often', async (_, pressed, times) => {
  // The handler is called before the first await inside, so the count is right without waiting.
  for (const action of pressed) void handleAppAction(action);
  expect(run).toHaveBeenCalledTimes(times);
});

test('whoever presses again waits for the same end, and can press anew after it', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  void handleAppAction(add()).then(first);
  void handleAppAction(add()).then(second);
  await act(async () => undefined);
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  await endAll();
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  void handleAppAction(add());
  expect(run).toHaveBeenCalledTimes(2);
});

// The 65 seconds must outlast the limit for a run, LONGEST_CALL plus 5000 ms. A change of customer
// disowns the run at once.
test.each([
  ['never ends', () => act(() => jest.advanceTimersByTimeAsync(65_000))],
  ['another customer has started', resetCustomer],
])('an action that %s blocks nobody', async (_, pass) => {
  void handleAppAction(add());
  await pass();
  void handleAppAction(add());
  expect(run).toHaveBeenCalledTimes(2);
});

test('a view learns whether one of its actions is under way', async () => {
  // Only quantity 2 gets pressed: the first view asks for quantity 1, the second skips its null
  // and finds a match, the third names no action.
  const { result } = await renderHook(() => [useIsUnderWay(add()), useIsUnderWay([null, add(2)]), useIsUnderWay()]);
  await act(() => void handleAppAction(add(2)));
  expect(result.current).toEqual([false, true, false]);
  await endAll();
  expect(result.current).toEqual([false, false, false]);
});
