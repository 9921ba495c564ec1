/*
 * Drives the page's hook for widget actions from a press to all that its answer sets off. The
 * tests render the hook within the providers it reads from, press through one of its operations,
 * let a held call be answered, and then compare toasts, events, the widget store and the hook's
 * own state. Toasts, mocks and stores belong to the module and outlive a test, so `beforeEach` has
 * to empty them before the next one presses anything.
 */
import { act, renderHook } from '@testing-library/react-native';
import { holdCalls } from '@testing/cardPage';
import { takeEvents } from '@testing/events';
import type { ReactNode } from 'react';

import { type ActionData, installActions } from '@/actions/actionTable';
import { logError } from '@/core/errors/logError';
import { mountToastHost } from '@/core/toast';
import { apxor } from '@/platform/marketing/apxor';
import { whenPagesRefetch } from '@/session/changes';
import { resetCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { AppUtilitiesContext, defaultAppUtilities } from '@/stores/app-utilities';
import { useWidgetsStore } from '@/stores/widgets';

import { HabitTasksCountProvider, type ICtaPress, useEventSwitchActionsHook } from '.';

jest.mock('@/core/errors/logError');
jest.mock('@/session/api');
// The compiler, which tests do without, keeps the record the same.
jest.mock('@/actions/useEventSwitch', () => {
  // Required in here because jest lifts `jest.mock` above the imports, so the factory can't use
  // what the file imports.
  const { useState } = jest.requireActual<typeof import('react')>('react');
  const actual = jest.requireActual<typeof import('@/actions/useEventSwitch')>('@/actions/useEventSwitch');
  // `useState` keeps the first record it was given. With a new `onEventSwitch` on each render, the
  // `useMemo` in the hook would build new page actions each time, and the last test would fail.
  return { useEventSwitch: () => useState(actual.useEventSwitch())[0] };
});

const toasts: string[] = [];
mountToastHost({ show: ({ type, text1 }) => void toasts.push(`${type}: ${text1}`) });

const fetchDigitalWalletPoints = jest.fn();
const setHomeRefetch = jest.fn();
const utilities = {
  ...defaultAppUtilities,
  actions: { ...defaultAppUtilities.actions, fetchDigitalWalletPoints, setHomeRefetch },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <AppUtilitiesContext value={utilities}>
    <HabitTasksCountProvider>{children}</HabitTasksCountProvider>
  </AppUtilitiesContext>
);

async function openPage() {
  const { result, rerender } = await renderHook(useEventSwitchActionsHook, { wrapper });
  return {
    rerender,
    // Functions rather than values, so that each call reads the latest render. A context taken
    // once would go on showing the state from before the press.
    records: () => result.current,
    context: () => result.current[0].context,
    actions: () => result.current[1],
    // `void` drops what `onCtaClick` returns, so `act` doesn't wait for a call that the test
    // answers only later.
    press: (press: ICtaPress) => act(() => void result.current[1].onCtaClick(press)),
  };
}

const analyticsData = { eventName: 'Card Clicked', eventData: { position: 1 } };
const ask = { action: 'ENDPOINT', actionData: { endpointUrl: 'growth/log' }, analyticsData };
const callBack = jest.fn();
/** The actions other than "ENDPOINT", by name and data. */
const run = jest.fn<unknown, [name: string, data: ActionData]>();

beforeEach(() => {
  // A reset also takes away implementations, which clearing would leave: a
  // `mockImplementationOnce` that one test hasn't used up can't reach the next.
  jest.resetAllMocks();
  installActions({ APP_NAV: (data) => run('APP_NAV', data), ADD_TO_CART: (data) => run('ADD_TO_CART', data) });
  // Emptied in place, since the toast host mounted above goes on pushing to this very array.
  toasts.length = 0;
  apxor.takeCalls();
  useWidgetsStore.getState().removeAllWidgets();
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } });
});

test('a call that succeeds: the customer, the card and the widgets learn of it', async () => {
  const calls = holdCalls();
  const page = await openPage();
  await page.press({ onClickEventData: ask, callBack });
  expect(page.context().isEndPointCalled).toBe(true);

  const answer = { status: true, message: 'Logged', data: { updateWidgets: ['boost', 'streak'], reward: 50 } };
  await calls.answer(answer);
  // The card gets the fields of the answer beside `action`, not nested under a key of their own.
  expect(callBack.mock.calls).toEqual([[{ action: 'ENDPOINT', ...answer }]]);
  expect(toasts).toEqual(['good: Logged']);
  expect(useWidgetsStore.getState().widgets).toEqual({ boost: true, streak: true });
  expect(await takeEvents()).toEqual([['Card Clicked', { position: 1 }]]);
  expect(page.context().isEndPointCalled).toBe(false);
});

test('one that fails is only told to the customer, and a card that breaks over its answer only to us', async () => {
  const calls = holdCalls();
  const page = await openPage();
  await page.press({ onClickEventData: ask, callBack });
  const refetchPage = jest.fn();
  const leavePage = whenPagesRefetch(refetchPage);
  await calls.answer({ status: false, message: 'Too late', data: { updateWidgets: ['boost'] } });
  leavePage();
  expect(toasts).toEqual(['bad: Too late']);
  expect([refetchPage, fetchDigitalWalletPoints].flatMap(({ mock }) => mock.calls)).toEqual([]);
  // The event of the press waits for success as well: a refused call reports nothing, and its
  // `updateWidgets` is ignored.
  expect([callBack.mock.calls, await takeEvents(), useWidgetsStore.getState().widgets]).toEqual([[], [], {}]);

  callBack.mockImplementationOnce(() => {
    throw new Error('No such step');
  });
  await page.press({ onClickEventData: ask, callBack });
  await calls.answer({ status: true });
  // Still the "Too late" from before. What the card throws goes to `logError`, and the call is
  // counted as over all the same.
  expect(toasts).toHaveLength(1);
  expect(logError).toHaveBeenCalledTimes(1);
  expect(page.context().isEndPointCalled).toBe(false);
});

test('a reward is reported with the press that earned it', async () => {
  const calls = holdCalls();
  const page = await openPage();
  await page.press({ onClickEventData: ask, type: 'REWARD' });
  await calls.answer({ status: true, data: { reward: 50 } });
  // `position` comes from the press and the 50 from the answer, and both go out in a single event.
  expect(await takeEvents()).toEqual([['Card Clicked', { position: 1, rewardAmount: 50 }]]);
  expect(apxor.takeCalls()).toContainEqual(['setUserCustomInfo', { Reward: 50 }]);
});

// The hook counts its calls. A mere flag could be cleared by the end of the first call while the
// second, started from the first one's callback, still runs.
test('the page stays busy until its last call is over, whatever else is pressed', async () => {
  const calls = holdCalls();
  const page = await openPage();
  const following = { ...ask, actionData: { endpointUrl: 'growth/next' } };
  await page.press({
    onClickEventData: ask,
    callBack: () => void page.actions().onCardClick({ onClickEventData: following }),
  });
  await calls.answer({ status: true });
  await page.press({ onClickEventData: { action: 'APP_NAV' } });
  // Two calls have been made and one is answered, which leaves the count at 1. The "APP_NAV" in
  // between doesn't touch it.
  expect([calls.count(), page.context().isEndPointCalled]).toEqual([2, true]);
  await calls.answer({ status: true });
  expect(page.context().isEndPointCalled).toBe(false);
});

test('an action that nobody answers counts as done, but a product only once it is in the cart', async () => {
  const page = await openPage();
  await page.press({ onClickEventData: { action: 'APP_NAV', analyticsData }, callBack });
  // One call without any argument, which is why a receiver needs a default for its parameter, as
  // the `callBack` of `useActionsHook` has.
  expect(callBack.mock.calls).toEqual([[]]);
  expect(await takeEvents()).toHaveLength(1);

  callBack.mockClear();
  const added = Promise.withResolvers<void>();
  // Only the first press gets an action that calls `onDone`, and not before `added` resolves. The
  // second falls back to the bare mock, which never calls it, so two presses end in a single
  // callback.
  run.mockImplementationOnce((_name, { onDone }) => added.promise.then(onDone as () => void));
  const add = { action: 'ADD_TO_CART', actionData: { product: { sku: 'ZV1001' } } };
  await page.press({ onClickEventData: add, callBack });
  await page.press({ onClickEventData: add, callBack });
  // Both presses have reached the action table, yet neither counts as done: for a product,
  // returning from the action isn't enough.
  expect([callBack.mock.calls, run.mock.calls.length]).toEqual([[], 2]);
  await act(async () => added.resolve());
  expect(callBack.mock.calls).toEqual([[{ action: 'ADD_TO_CART' }]]);
});

// An empty name is treated like a missing one: neither the action table nor the card hears of the
// press.
test.each([{}, { action: '' }, undefined])('%j asks for nothing', async (onClickEventData) => {
  const page = await openPage();
  await page.press({ onClickEventData: onClickEventData as never, callBack });
  expect([run.mock.calls, callBack.mock.calls]).toEqual([[], []]);
});

const habit = { code: 'T7', category: 'hair', analyticsData };
const ofHabit = ['Task Opened', { category: 'hair', tracker: 'T7' }];
const ofCard = ['Card Clicked', { position: 1 }];
// The two events exclude each other. A habit with an `event` reports that one, built from its
// `category` and `code`, and the card's `analyticsData` is left out.
test.each([
  ['with an event of its own', { ...habit, event: 'Task Opened' }, [ofHabit]],
  ['with the event of its card', habit, [ofCard]],
])('a habit %s', async (_, action, reported) => {
  const page = await openPage();
  await page.actions().onHabitActionClicked({ ...action, action: 'WEB_VIEW', actionData: { url: '/blog' } });
  // "WEB_VIEW" arrives at the table as "APP_NAV", with the habit's `code` "T7" added to the data
  // as `trackerCode`.
  expect(run.mock.calls).toEqual([['APP_NAV', expect.objectContaining({ url: '/blog', trackerCode: 'T7' })]]);
  expect(await takeEvents()).toEqual(reported);
});

// The same kind of answer to `onCtaClick` shows a toast and updates the widgets. Here neither
// happens: the answer is handed back through the promise, and only the card's event is reported,
// on success.
test.each([
  [{ status: true, message: 'Logged', data: { updateWidgets: ['boost'], isFetchWalletPoints: true } }, [ofCard]],
  [{ status: false, message: 'Too late' }, []],
  [undefined, []],
])('what comes of the call of a habit is its card’s to tell: %j', async (answer, reported) => {
  const calls = holdCalls();
  const page = await openPage();
  const onAnswer = jest.fn();
  await act(
    () =>
      void page
        .actions()
        .onHabitActionClicked({ ...habit, ...ask })
        .then(onAnswer),
  );
  await calls.answer(answer);
  // A call that comes back with nothing still resolves, as `{ status: false }`, so the card needs
  // no separate path for it.
  expect(onAnswer.mock.calls).toMatchObject([[answer ?? { status: false }]]);
  expect([await takeEvents(), toasts, useWidgetsStore.getState().widgets]).toEqual([reported, [], {}]);
  // Only a missing answer has the wallet fetched. One that did come doesn't, not even with
  // `isFetchWalletPoints` set.
  expect(fetchDigitalWalletPoints).toHaveBeenCalledTimes(answer ? 0 : 1);
});

const noTasks = { completedCount: 0, pendingTask: 0, progressValue: 0 };

test('after a reward the tasks, the home page and the wallet are fetched anew', async () => {
  const page = await openPage();
  const counts = { completedCount: 2, pendingTask: 1, progressValue: 66 };
  await act(() => page.actions().setHabitTasksCount(counts));
  expect(page.context().tasksProgress).toEqual(counts);
  await act(() => page.actions().handleOnRewardEarned());
  expect(page.context().tasksProgress).toEqual(noTasks);
  expect(setHomeRefetch.mock.calls).toEqual([[true]]);
  expect(fetchDigitalWalletPoints).toHaveBeenCalledTimes(1);
});

test('nobody sees the tasks of the customer before', async () => {
  const page = await openPage();
  await act(() => page.actions().setHabitTasksCount({ completedCount: 2, pendingTask: 1, progressValue: 66 }));
  // The provider stays mounted, so the counts vanish through `resetCustomer` itself and not
  // because a component has dropped its state.
  await act(resetCustomer);
  expect(page.context().tasksProgress).toEqual(noTasks);
});

test('the widgets of a page are drawn anew only for a change', async () => {
  const page = await openPage();
  const [state, actions] = page.records();
  await page.rerender(undefined);
  // Compared by identity, since an equal but new record would be enough to have the widgets drawn
  // again.
  expect(page.records()[0]).toBe(state);
  await act(() => actions.setHabitTasksCount({ completedCount: 1, pendingTask: 0, progressValue: 100 }));
  expect(page.records()[0]).not.toBe(state);
  // New counts renew the state alone. The actions depend on the setters, not on the counts, so
  // they survive the change.
  expect(page.records()[1]).toBe(actions);
});
