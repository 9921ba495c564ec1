/*
 * Runs actions through the real handler, from the name to the logged error, the reported event or
 * the toast. Two small actions are installed anew for each test and write their course into a
 * shared list, which shows order and waiting. Only the error log and the call of the back end are
 * mocked modules, so the stores and toasts show what an answer really changes.
 */
import { takeEvents } from '@testing/events';

import { logError } from '@/core/errors/logError';
import { mountToastHost } from '@/core/toast';
import { callAPI } from '@/session/api';
import { useRawUserStore } from '@/session/user';
import { useWidgetsStore } from '@/stores/widgets';

import { installActions } from './actionTable';
import { createAppActions } from './useAppActions';

jest.mock('@/core/errors/logError');
jest.mock('@/session/api');

const toasts: string[][] = [];
mountToastHost({ show: ({ type, text1 }) => void toasts.push([type, text1]) });

const fetchDigitalWalletPoints = jest.fn();
const context = { utilities: { fetchDigitalWalletPoints }, refetchAppConfig: jest.fn() } as never;
const { handleAppAction, handleAppActions, handleAppActionsAsync } = createAppActions(context);

const ran: unknown[] = [];
beforeEach(() => {
  // Clearing keeps the mocks but forgets their calls. The two lists are emptied in place, because
  // the toast host and the actions hold on to these very arrays.
  jest.clearAllMocks();
  toasts.length = 0;
  ran.length = 0;
  installActions({
    SLOW: async (data) => {
      ran.push(['starts', data]);
      await Promise.resolve();
      ran.push('ends');
    },
    FAILING: () => {
      throw new Error('No sound');
    },
  });
});

test('an action gets its data, or an empty record for anything else', async () => {
  await handleAppAction({ action: 'SLOW', actionData: { id: 1 } });
  await handleAppAction({ action: 'SLOW', actionData: null as never });
  expect(ran).toEqual([['starts', { id: 1 }], 'ends', ['starts', {}], 'ends']);
});

// "toString" exists on every plain object, so it fails only because the lookup accepts own names
// alone.
test.each(['FAILING', 'NO_SUCH_ACTION', 'toString', ''])('"%s" is logged and reaches no caller', async (action) => {
  expect(await handleAppAction({ action })).toBeUndefined();
  expect(logError).toHaveBeenCalledWith(expect.any(Error), { context: 'handleAppAction', action });
});

test('a list starts in its order, and can be waited for', async () => {
  const slow = (id: number) => ({ action: 'SLOW', actionData: { id } });
  // Neither the failing action nor the null may stop the two behind them.
  const list = [{ action: 'FAILING' }, null as never, slow(1), slow(2)];
  handleAppActions(undefined);
  handleAppActions(list);
  expect(ran).toEqual([
    ['starts', { id: 1 }],
    ['starts', { id: 2 }],
  ]);
  // The first two runs are still under way, so the same list joins them: what follows are their
  // ends, with no new starts.
  ran.length = 0;
  await handleAppActionsAsync(list);
  expect(ran.slice(-2)).toEqual(['ends', 'ends']);
});

test('the event that belongs to an action is reported', async () => {
  const eventData = { position: 1 };
  await handleAppAction({ action: 'SLOW', analyticsPayload: { eventName: 'CTA Clicked', eventData } });
  expect(await takeEvents()).toEqual([['CTA Clicked', eventData]]);
});

test('who waits for a list sees what its calls have changed', async () => {
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } });
  // The 7 is no widget name and must be dropped, which leaves "boost" alone in the store.
  const data = { updateWidgets: ['boost', 7], isFetchWalletPoints: true };
  // This answers once. The next call gets the bare mock's undefined, which counts as no answer.
  jest.mocked(callAPI).mockImplementationOnce(async (_url, _method, _body, _headers, onDone) => {
    onDone?.();
    return { message: 'Logged', data };
  });
  const call = { action: 'ENDPOINT', actionData: { endpointUrl: 'growth/log' } };
  // Without this await the second, equal call would join the first and never reach the back end.
  await handleAppActionsAsync([call]);
  // Nobody answers the second call.
  await handleAppActionsAsync([call]);
  expect(toasts).toEqual([
    ['good', 'Logged'],
    ['bad', "We got no answer. Please check whether it's done before you try again."],
  ]);
  expect(useWidgetsStore.getState().widgets).toEqual({ boost: true });
  // After the second, too, which may have paid all the same.
  expect(fetchDigitalWalletPoints).toHaveBeenCalledTimes(2);
});
