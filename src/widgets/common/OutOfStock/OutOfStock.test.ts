/*
 * Tests how a customer asks to be told of a product's return, and the texts shown while it is sold
 * out. The requests run against the real user store, while navigation and toasts are mocked, so a
 * login in the store is what turns a guest's request into a confirmed one. The remaining tests
 * cover the delivery sentence, the overlay's timer and which texts win.
 */
import { act, renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { navigate } from '@/core/navigation/navigationRef';
import { showToast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';

import { useNotifyMe, useOutOfStockProduct, useOutOfStockTexts } from '.';
import { deliveryText } from './outOfStockTexts';

// Only navigate is replaced; the rest of the module stays real for the code that imports it.
jest.mock('@/core/navigation/navigationRef', () => ({
  ...jest.requireActual('@/core/navigation/navigationRef'),
  navigate: jest.fn(),
}));
jest.mock('@/core/toast');
const events = async () => (await takeEvents()).map(([event]) => event);

// The user store outlives a test, so each one has to start as a guest and without earlier calls on
// the mocks.
beforeEach(() => {
  jest.clearAllMocks();
  useRawUserStore.getState().resetUser();
});
const logIn = () => act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } }));

const gummies = { urlKey: 'sleep-gummies', name: 'Sleep Gummies', category: 'sleep', source: 'Shop' };

test('a customer’s request is confirmed at once', async () => {
  await logIn();
  const { result } = await renderHook(() => useNotifyMe(gummies, 'We will'));
  // Rendering alone must confirm nothing; only the press does.
  expect(showToast).not.toHaveBeenCalled();
  result.current();
  expect(showToast).toHaveBeenCalledWith({ type: 'good', text1: 'We will' });
  // The list has to match in length, so a second event would fail the test, while further
  // properties of this one are let through.
  expect(await takeEvents()).toMatchObject([
    ['Notify Me Confirmed', { 'Product ID': 'sleep-gummies', Source: 'Shop' }],
  ]);
  expect(navigate).not.toHaveBeenCalled();
});

test('a guest logs in on the way to the product, and the request is confirmed once', async () => {
  const { result } = await renderHook(() => useNotifyMe(gummies, 'We will'));
  result.current();
  expect(navigate).toHaveBeenCalledWith('Auth', {
    signUpNavigationRoute: 'ProductPage',
    loginNavigationRoute: 'ProductPage',
    authParams: { urlKey: 'sleep-gummies' },
  });
  expect(showToast).not.toHaveBeenCalled();

  await logIn();
  // Logging out and in again would confirm a second time if the wish were still kept after the
  // first login.
  await act(() => useRawUserStore.getState().resetUser());
  await logIn();
  expect(await events()).toEqual(['Notify Me Clicked', 'Notify Me Confirmed']);
  expect(showToast).toHaveBeenCalledTimes(1);
});

const TEXT = 'Back in ++availableDays++ days';
// For 1 the placeholder goes first, giving "Back in 1 days", and then "days" becomes "day". "2-3"
// is no single number and stays plural.
test.each([
  [4, 'Back in 4 days'],
  [1, 'Back in 1 day'],
  ['1', 'Back in 1 day'],
  ['2-3', 'Back in 2-3 days'],
  [0, 'Back in few days'],
  ['', 'Back in few days'],
  [undefined, 'Back in few days'],
])('available in %j: "%s"', (availableDays, text) => {
  expect(deliveryText(TEXT, availableDays)).toBe(text);
});

test('the page’s overlay goes by itself', async () => {
  // The fake clock has to be in place before the hook mounts and sets its timer.
  jest.useFakeTimers();
  const outOfStockConfig = { outOfStockDeliveryToastText: TEXT };
  const { result } = await renderHook(() => useOutOfStockProduct({ productInfo: gummies, outOfStockConfig }));
  expect(result.current.state).toEqual({ oosOverlayVisible: true, oosDeliveryToastText: 'Back in few days' });
  await act(() => jest.advanceTimersByTime(1500));
  expect(result.current.state.oosOverlayVisible).toBe(false);
  jest.useRealTimers();
});

test('a page’s own texts win; what is no text doesn’t', async () => {
  // An empty string is still a string and replaces the default; null is dropped, so the localised
  // label remains.
  const given = { outOfStockLabel: 'Sold out', outOfStockToastMessage: '', outOfStockCtaLabel: null as never };
  const { result } = await renderHook(() => useOutOfStockTexts(given));
  expect(result.current).toMatchObject({
    outOfStockLabel: 'Sold out',
    outOfStockToastMessage: '',
    outOfStockCtaLabel: expect.any(String),
    outOfStockDeliveryToastText: 'Product is out of stock and will be back in ++availableDays++ days',
  });
});
