/*
 * Moves the hook from one screen to another through the current-screen store, then checks whether
 * the eligibility data was dropped and how often the mini cart was fetched.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCurrentScreen } from '@/navigation/state';
import { fetchMiniCart } from '@/stores/cart';
import { usePaymentEligibilityStore } from '@/stores/payment-eligibility';

import { useSyncLocalAndRalCart } from './useSyncLocalAndRalCart';

jest.mock('@/stores/cart', () => ({ fetchMiniCart: jest.fn() }));

// PaymentLoading is the odd row: the eligibility data goes, but nothing is fetched.
test.each([
  ['CheckoutPayment', 'ProductPage', true, 1],
  ['WebPage', 'Home', true, 1],
  ['CheckoutPayment', 'PaymentLoading', true, 0],
  ['Cart', 'CheckoutAddressNew', false, 0],
  ['Home', 'Cart', false, 0],
  ['Home', 'Shop', false, 0],
])('from %s to %s', async (previousScreenName, currentScreenName, isForgotten, fetches) => {
  jest.mocked(fetchMiniCart).mockClear();
  // With an empty previous name the effect at mount does nothing, so the results below belong to
  // the one move.
  useCurrentScreen.setState({ previousScreenName: '', currentScreenName: previousScreenName });
  usePaymentEligibilityStore.setState({ eligibilityData: { credData: {}, simplData: {}, lazyPayData: {} } });
  await renderHook(useSyncLocalAndRalCart);
  await act(() => useCurrentScreen.setState({ previousScreenName, currentScreenName }));
  expect(fetchMiniCart).toHaveBeenCalledTimes(fetches);
  expect(usePaymentEligibilityStore.getState().eligibilityData === null).toBe(isForgotten);
});
