import { act, renderHook } from '@testing-library/react-native';

import { useCurrentScreen } from '@/navigation/state';
import { fetchMiniCart } from '@/stores/cart';
import { usePaymentEligibilityStore } from '@/stores/payment-eligibility';

import { useSyncLocalAndRalCart } from './useSyncLocalAndRalCart';

jest.mock('@/stores/cart', () => ({ fetchMiniCart: jest.fn() }));

test.each([
  ['CheckoutPayment', 'ProductPage', true],
  ['WebPage', 'Home', true],
  ['CheckoutPayment', 'PaymentLoading', true],
  ['Cart', 'CheckoutAddressNew', false],
  ['Home', 'Cart', false],
  ['Home', 'Shop', false],
])('from %s to %s', async (previousScreenName, currentScreenName, isRefreshed) => {
  jest.mocked(fetchMiniCart).mockClear();
  useCurrentScreen.setState({ previousScreenName: '', currentScreenName: previousScreenName });
  usePaymentEligibilityStore.setState({ eligibilityData: { credData: {}, simplData: {}, lazyPayData: {} } });
  await renderHook(useSyncLocalAndRalCart);
  await act(() => useCurrentScreen.setState({ previousScreenName, currentScreenName }));
  expect(fetchMiniCart).toHaveBeenCalledTimes(isRefreshed ? 1 : 0);
  expect(usePaymentEligibilityStore.getState().eligibilityData === null).toBe(isRefreshed);
});
