/*
 * Runs the hook against the real user, cart and app presence stores, with only the HTTP call and
 * the error log replaced. Each test sets a price or an amount and then checks whether a request
 * went out and what state the answer left.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useRawUserStore } from '@/session/user';
import { useCartStore } from '@/stores/cart';
import { useAppPresenceStore } from '@/stores/payment-eligibility';

import { useCred } from './useCred';

const mockFetch = jest.fn();
// The arrow function looks `mockFetch` up when it is called; the mock itself is hoisted above that
// constant.
jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  fetchResource: (url: string) => mockFetch(url),
}));
jest.mock('@/core/errors/logError');

const setPrice = (discountedPrice: number) => useCartStore.getState().setCart({ cart: { discountedPrice } });

// The stores outlive a test, so the logged-in customer, the installed app and the empty price are
// set anew each time.
beforeEach(() => {
  mockFetch.mockReset().mockResolvedValue({ data: { eligible: { cred_eligible: true, cred_subtext: 'Coins' } } });
  useRawUserStore.setState(({ user }) => ({ isUserHydration: false, user: { ...user, isLoggedIn: true } }));
  useAppPresenceStore.getState().setCredAppPresence({ isAppSupported: true, presenceChecked: true });
  setPrice(0);
});

test('CRED is asked once the cart costs something', async () => {
  // An amount of 0 counts as none, so the cart's price decides.
  const { result } = await renderHook(() => useCred(0));
  expect(mockFetch).not.toHaveBeenCalled();
  await act(async () => setPrice(299));
  await waitFor(() => expect(result.current.state).toMatchObject({ isCredEligible: true, credSubText: 'Coins' }));
  expect(mockFetch.mock.calls).toEqual([[expect.stringContaining('cred_app_present=Y')]]);
});

test('an amount is asked about whatever the cart holds, and a failure ends the wait', async () => {
  mockFetch.mockRejectedValue(new Error('offline'));
  const { result } = await renderHook(() => useCred(500));
  await waitFor(() => expect(result.current.state.hasCredEligibilityCallBeenMade).toBe(true));
  // Eligibility is undefined, not false, because a failure yields an empty verdict in place of the
  // unasked one.
  expect([result.current.state.isCredEligible, result.current.isAwaitingAnswer]).toEqual([undefined, false]);
});
