/*
 * Checks what the shared query client keeps, drops and asks for again when a customer leaves, logs
 * in or is recognised at launch, when the home page refetches and when there is no connection.
 * Simple queries run against it directly, lazy widgets through a fake `fetch` handed to
 * `connectCore`. `startQueryCache` ties the client to the session, so the tests about such changes
 * call it first.
 */
import { focusManager, onlineManager, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { announceCustomer, resetCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { AppUtilitiesProvider, useHomePageRefetch } from '@/stores/app-utilities';
import { useLazyWidget } from '@/widgets/data';

import { queryCache, startQueryCache } from './queryCache';

const wrapper = ({ children }: { children?: ReactNode }) => (
  <QueryClientProvider client={queryCache}>
    <AppUtilitiesProvider>{children}</AppUtilitiesProvider>
  </QueryClientProvider>
);

// The client, the user store and the online state are shared by the whole module, so what one test
// leaves would reach the next.
beforeEach(() => {
  queryCache.clear();
  useRawUserStore.setState(useRawUserStore.getInitialState());
  onlineManager.setOnline(true);
});

let customer = 'Asha';
function Orders() {
  const { data = 'nothing' } = useQuery({ queryKey: ['orders'], queryFn: async () => `orders of ${customer}` });
  return <Text>{data}</Text>;
}

test('nothing that a customer was answered is left for the next one', async () => {
  startQueryCache();
  queryCache.setQueryData(['profile'], 'Asha');
  // Held open so that the wallet request is still under way when the customer leaves.
  const wallet = Promise.withResolvers<string>();
  const late = queryCache.fetchQuery({ queryKey: ['wallet'], queryFn: () => wallet.promise });
  // The catch is attached before the reset, so the cancellation becomes a value to compare and not
  // an unhandled rejection.
  const outcome = late.catch(() => 'abandoned');
  await render(
    <QueryClientProvider client={queryCache}>
      <Orders />
    </QueryClientProvider>,
  );
  expect(await screen.findByText('orders of Asha')).toBeTruthy();

  // Changed before the reset, because the view still on screen fetches again at once and must get
  // the new name.
  customer = 'Ravi';
  await act(resetCustomer);
  wallet.resolve('₹ 40 of Asha');
  expect(await outcome).toBe('abandoned');
  expect(await screen.findByText('orders of Ravi')).toBeTruthy();
  // The whole cache is compared: the profile, which no view observed, and the late wallet answer
  // must both be gone.
  expect(
    JSON.stringify(
      queryCache
        .getQueryCache()
        .getAll()
        .map(({ state }) => state.data),
    ),
  ).toBe('["orders of Ravi"]');
});

test('what was refused to a guest is asked for again after the login', async () => {
  let isGuest = true;
  function Wallet() {
    const { data = 'refused' } = useQuery({
      queryKey: ['wallet'],
      queryFn: async () => {
        if (isGuest) throw new Error('Please login again.');
        return '₹ 40';
      },
    });
    return <Text>{data}</Text>;
  }
  startQueryCache();
  await render(
    <QueryClientProvider client={queryCache}>
      <Wallet />
    </QueryClientProvider>,
  );
  expect(await screen.findByText('refused')).toBeTruthy();
  isGuest = false;
  // The view stays mounted with its failed query, and that is what gets it asked again: only
  // active queries in error are refetched here.
  await act(announceCustomer);
  expect(await screen.findByText('₹ 40')).toBeTruthy();
});

test('nor does a view keep it whose query is disabled', async () => {
  startQueryCache();
  queryCache.setQueryData(['profile'], 'Asha');
  // A disabled query does not fetch by itself, so after the reset the value can only vanish; Ravi
  // never appears.
  const useProfile = () => useQuery({ queryKey: ['profile'], queryFn: () => 'Ravi', enabled: false }).data;
  const { result } = await renderHook(useProfile, { wrapper });
  expect(result.current).toBe('Asha');
  await act(resetCustomer);
  await waitFor(() => expect(result.current).toBeUndefined());
});

test('without a connection a query fails at once, and a return to the app does not repeat it', async () => {
  // A query that waited for the connection would stay pending and never reach the error status
  // expected below.
  onlineManager.setOnline(false);
  const queryFn = jest.fn(() => Promise.reject(new Error('offline')));
  const { result } = await renderHook(() => useQuery({ queryKey: ['orders'], queryFn }).status, { wrapper });
  await waitFor(() => expect(result.current).toBe('error'));
  await act(async () => focusManager.onFocus());
  expect(queryFn).toHaveBeenCalledTimes(1);
});

describe('a lazy widget', () => {
  // Either a ready answer or a promise that a test settles later; `await` takes both.
  let coach: string | Promise<string>;
  const fetch = jest.fn(async () => Response.json({ data: { coach: await coach } }));
  beforeEach(() => {
    coach = 'anybody';
    fetch.mockClear();
    connectCore({ fetch });
    startQueryCache();
  });

  async function openWidget(disabled = false) {
    function useCoach() {
      // A disabled widget sends nothing on mounting, which leaves the request to
      // `fetchWidgetData`.
      const [{ data }, { fetchWidgetData }] = useLazyWidget({ identifier: 'coach', url: 'coach', disabled });
      return { shown: data?.coach, fetchWidgetData, ...useHomePageRefetch() };
    }
    const { result, unmount } = await renderHook(useCoach, { wrapper });
    return { result, unmount, shows: (name: string) => waitFor(() => expect(result.current.shown).toBe(name)) };
  }
  type Widget = Awaited<ReturnType<typeof openWidget>>;

  const logIn = (isLaunch = false) =>
    act(async () => useRawUserStore.getState().updateUserStore({ user: { id: '7', isLoggedIn: true } }, isLaunch));

  describe.each([
    ['a login', () => logIn()],
    ['the home refetch', ({ result }: Widget) => act(async () => result.current.setHomeRefetch(true))],
  ])('at %s', (_, change) => {
    test('is asked anew', async () => {
      const widget = await openWidget();
      await widget.shows('anybody');
      coach = 'Nisha';
      await change(widget);
      await widget.shows('Nisha');
      // One request from mounting and one from the change.
      expect(fetch).toHaveBeenCalledTimes(2);
    });

    test.each([false, true])('gives up the answer that is under way (asked by hand: %s)', async (isByHand) => {
      const late = Promise.withResolvers<string>();
      coach = late.promise;
      const widget = await openWidget(isByHand);
      if (isByHand) await act(() => widget.result.current.fetchWidgetData());
      await waitFor(() => expect(fetch).toHaveBeenCalled());
      // The request under way already awaits the old promise, so only the next one reads this
      // name.
      coach = 'Nisha';
      await change(widget);
      // The old answer arrives after the change; were it accepted, it could replace Nisha on the
      // screen.
      late.resolve('anybody');
      await widget.shows('Nisha');
    });
  });

  test('that returns after a login does not begin with what the guest saw', async () => {
    const before = await openWidget();
    await before.shows('anybody');
    // With no view left the answer is unused, and the login removes unused personal answers
    // instead of refetching them.
    await before.unmount();
    const answer = Promise.withResolvers<string>();
    coach = answer.promise;
    await logIn();
    const after = await openWidget();
    // The new request is still open, so any name here could only come from the guest's cached
    // answer.
    expect(after.result.current.shown).toBeUndefined();
    answer.resolve('Nisha');
    await after.shows('Nisha');
  });

  test('is not asked twice when the launch learns whose login it carried', async () => {
    const widget = await openWidget();
    await widget.shows('anybody');
    // As the launch's own update this is no change of customer, so the answer fetched before it
    // stays valid.
    await logIn(true);
    await act(announceCustomer);
    // Nothing is under way and the one call is that of mounting; `announceCustomer` repeats failed
    // queries only.
    expect([queryCache.isFetching(), fetch.mock.calls.length]).toEqual([0, 1]);
  });
});
