import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { logError } from '@/core/errors/logError';
import { mountToastHost } from '@/core/toast';
import { apxor } from '@/platform/marketing/apxor';
import { resetCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { AppUtilitiesContext, defaultAppUtilities } from '@/stores/app-utilities';
import { useWidgetsStore } from '@/stores/widgets';
import { triggerAllAnalyticsEvents } from '@/utils/analytics';

import { HabitTasksCountProvider, type ICtaPress, useEventSwitchActionsHook } from '.';

const mockOnEventSwitch = jest.fn();
jest.mock('@/actions/useEventSwitch', () => ({ useEventSwitch: () => ({ onEventSwitch: mockOnEventSwitch }) }));
jest.mock('@/core/errors/logError');
jest.mock('@/utils/analytics');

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
    records: () => result.current,
    context: () => result.current[0].context,
    actions: () => result.current[1],
    press: (press: ICtaPress) => act(() => void result.current[1].onCtaClick(press)),
  };
}

const analyticsData = { eventName: 'Card Clicked', eventData: { position: 1 } };
const ask = { action: 'ENDPOINT', actionData: { endpointUrl: 'growth/log' }, analyticsData };
const events = () => jest.mocked(triggerAllAnalyticsEvents).mock.calls.filter(([name]) => name);
const callBack = jest.fn();

beforeEach(() => {
  jest.resetAllMocks();
  toasts.length = 0;
  apxor.takeCalls();
  useWidgetsStore.getState().removeAllWidgets();
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } });
});

test('a call that succeeds: the customer, the card and the widgets learn of it', async () => {
  const { promise, resolve: deliver } = Promise.withResolvers<object>();
  mockOnEventSwitch.mockReturnValueOnce(promise);
  const page = await openPage();
  await page.press({ onClickEventData: ask, callBack });
  expect(page.context().isEndPointCalled).toBe(true);

  const answer = { status: true, message: 'Logged', data: { updateWidgets: ['boost', 'streak'], reward: 50 } };
  await act(async () => deliver(answer));
  expect(callBack.mock.calls).toEqual([[{ action: 'ENDPOINT', ...answer }]]);
  expect(toasts).toEqual(['good: Logged']);
  expect(useWidgetsStore.getState().widgets).toEqual({ boost: true, streak: true });
  expect(events()).toEqual([['Card Clicked', { position: 1 }, 'DEFAULT']]);
  expect(page.context().isEndPointCalled).toBe(false);
});

test('one that fails is only told to the customer, and one that breaks only to us', async () => {
  const page = await openPage();
  mockOnEventSwitch.mockResolvedValueOnce({ status: false, message: 'Too late', data: { updateWidgets: ['boost'] } });
  await page.press({ onClickEventData: ask, callBack });
  expect(toasts).toEqual(['bad: Too late']);

  mockOnEventSwitch.mockRejectedValueOnce(new Error('No storage'));
  await page.press({ onClickEventData: ask, callBack });
  expect(toasts).toHaveLength(1);
  expect(logError).toHaveBeenCalledTimes(1);

  expect([callBack.mock.calls, events(), useWidgetsStore.getState().widgets]).toEqual([[], [], {}]);
  expect(page.context().isEndPointCalled).toBe(false);
});

test('a reward is reported with the press that earned it', async () => {
  mockOnEventSwitch.mockResolvedValue({ status: true, message: '', data: { reward: 50 } });
  const page = await openPage();
  await page.press({ onClickEventData: ask, type: 'REWARD' });
  expect(events()).toEqual([['Card Clicked', { position: 1, rewardAmount: 50 }, 'DEFAULT']]);
  expect(apxor.takeCalls()).toEqual([['setUserCustomInfo', { Reward: 50 }]]);
});

test('the page stays busy until its last call is over, whatever else is pressed', async () => {
  const second = Promise.withResolvers<object>();
  const answer = { status: true, message: '', data: {} };
  mockOnEventSwitch.mockResolvedValueOnce(answer).mockReturnValueOnce(second.promise).mockResolvedValueOnce(undefined);
  const page = await openPage();
  // The first one leads on to the second.
  await page.press({
    onClickEventData: ask,
    callBack: () => void page.actions().onCardClick({ onClickEventData: ask }),
  });
  await page.press({ onClickEventData: { action: 'APP_NAV' } });
  expect(mockOnEventSwitch).toHaveBeenCalledTimes(3);
  expect(page.context().isEndPointCalled).toBe(true);
  await act(async () => second.resolve(answer));
  expect(page.context().isEndPointCalled).toBe(false);
});

test('an action that nobody answers counts as done, but a product only once it is in the cart', async () => {
  mockOnEventSwitch.mockReturnValue(new Promise(() => undefined));
  const page = await openPage();
  await page.press({ onClickEventData: { action: 'APP_NAV', analyticsData }, callBack });
  expect(callBack.mock.calls).toEqual([[]]);
  expect(events()).toHaveLength(1);

  callBack.mockClear();
  const actionData = { product: { sku: 'ZV1001' } };
  await page.press({ onClickEventData: { action: 'ADD_TO_CART', actionData }, callBack });
  expect(callBack).not.toHaveBeenCalled();
  const [, handedOn] = mockOnEventSwitch.mock.lastCall!;
  expect(handedOn).toMatchObject(actionData);
  handedOn.onAdded();
  expect(callBack.mock.calls).toEqual([[{ action: 'ADD_TO_CART' }]]);
});

test.each([{}, { action: '' }, undefined])('%j asks for nothing', async (onClickEventData) => {
  const page = await openPage();
  await page.press({ onClickEventData: onClickEventData as never, callBack });
  expect([mockOnEventSwitch.mock.calls, callBack.mock.calls]).toEqual([[], []]);
});

const habit = { code: 'T7', category: 'hair', analyticsData };
const ofHabit = ['Task Opened', { category: 'hair', code: 'T7' }, 'HABIT'];
const ofCard = ['Card Clicked', { position: 1 }, 'DEFAULT'];
test.each([
  ['with an event of its own', { ...habit, action: 'WEB_VIEW', event: 'Task Opened' }, undefined, [ofHabit]],
  ['with the event of its card', { ...habit, action: 'WEB_VIEW' }, undefined, [ofCard]],
  ['with a call that succeeds', { ...habit, action: 'ENDPOINT' }, { status: true }, [ofCard]],
  ['with a call that fails', { ...habit, action: 'ENDPOINT' }, { status: false }, []],
])('a habit %s', async (_, action, answer, reported) => {
  mockOnEventSwitch.mockResolvedValueOnce(answer);
  const page = await openPage();
  expect(await page.actions().onHabitActionClicked({ ...action, actionData: { url: '/habit' } })).toBe(answer);
  expect(mockOnEventSwitch).toHaveBeenCalledWith(action.action, { url: '/habit' }, 'T7');
  expect([events(), toasts]).toEqual([reported, []]);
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
  await act(resetCustomer);
  expect(page.context().tasksProgress).toEqual(noTasks);
});

test('the widgets of a page are drawn anew only for a change', async () => {
  const page = await openPage();
  const [state, actions] = page.records();
  await page.rerender(undefined);
  expect(page.records()[0]).toBe(state);
  await act(() => actions.setHabitTasksCount({ completedCount: 1, pendingTask: 0, progressValue: 100 }));
  expect(page.records()[0]).not.toBe(state);
  expect(page.records()[1]).toBe(actions);
});
