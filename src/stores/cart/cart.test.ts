import { createStandIn } from '@testing/standIn';

import { BRAND_CONFIG } from '@/config/brand';
import { initializeNativeCore } from '@/core/http';
import { getFromStorage } from '@/core/storage/perfStorage';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { type IToast, mountToastHost } from '@/core/toast';
import { useUserAttributesStore } from '@/session/attribution';
import { announceCustomer, resetCustomer } from '@/session/customer';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';

import { fetchCart, fetchMiniCart, onAddToCartV2, onMultiUpdateCartV2, startCart, useCartStore } from '.';

const SERUM = { sku: 'ZV1001' };
const SOAP = { sku: 'ZV1002' };
const AT_REST = { isCartLoading: false, isCartUpdating: false, itemBeingUpdated: null, itemsBeingUpdated: [] };

const standIn = createStandIn();
const toasts: IToast[] = [];
mountToastHost({ show: (toast) => void toasts.push(toast) });
startCart();

const store = () => useCartStore.getState();
const cartId = () => getFromStorage('cart-id');

beforeEach(async () => {
  initializeNativeCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    errorLogger: jest.fn(),
    pushAnalytics: jest.fn(),
    fetch: standIn.fetch,
  });
  standIn.faults.clear();
  await ProtectedStorageAsync.clearAll();
  store().resetCart();
  standIn.requests.length = 0;
  toasts.length = 0;
});

test('follows each change, and the next request goes to the same cart', async () => {
  const adding = onAddToCartV2({ product: SERUM });
  expect(store()).toMatchObject({ isCartUpdating: true, itemBeingUpdated: SERUM.sku });
  expect(await adding).toBe(true);
  expect(store()).toMatchObject({ ...AT_REST, isInitialCartLoaded: true, cart: { totalItems: 1 } });
  expect(await cartId()).toBe(store().cart.id);

  const changing = onMultiUpdateCartV2({
    items: [
      { action: 'add', quantity: 2, product: SOAP },
      { action: 'update', quantity: 0, product: SERUM },
    ],
  });
  expect(store().itemsBeingUpdated).toEqual([SOAP.sku, SERUM.sku]);
  expect(await changing).toBe(true);
  expect(store().cart).toMatchObject({ totalItems: 2, products: [{ item: SOAP, quantity: 2 }] });
});

test('the short form changes only the count, and asks nothing for somebody without a cart', async () => {
  expect(await fetchCart(true)).toBe(true);
  expect(standIn.requests).toEqual([]);
  expect(store()).toMatchObject({ ...AT_REST, isInitialCartLoaded: true });

  await onAddToCartV2({ product: SERUM });
  const { id, products } = store().cart;
  useCartStore.setState({ cart: { ...store().cart, totalItems: 5 } });
  useUserAttributesStore.setState({ utmSource: 'a&b' });
  expect(await fetchCart(true)).toBe(true);
  expect(store().cart).toMatchObject({ id, products, totalItems: 1 });
  expect(await cartId()).toBe(id);
  expect(new URL(standIn.requests.at(-1)!.url).searchParams.get('utm_source')).toBe('a&b');

  await onMultiUpdateCartV2({ items: [{ action: 'update', quantity: 0, product: SERUM }] });
  useCartStore.setState({ cart: { ...store().cart, totalItems: 5 } });
  await fetchMiniCart();
  expect(store().cart.totalItems).toBe(0);
});

test.each([
  ['refused', () => onAddToCartV2({ product: { sku: 'gone' } }), 'This product is no longer available.'],
  ['lost', () => onAddToCartV2({ product: SERUM }), 'Something went wrong please try again!'],
])('a change that is %s leaves the cart as it is', async (kind, change, message) => {
  await onAddToCartV2({ product: SOAP });
  if (kind === 'lost') standIn.faults.set({ path: '/portal/cart/V2', kind: 'dropped' });
  expect(await change()).toBe(false);
  expect(store()).toMatchObject({ ...AT_REST, cart: { totalItems: 1, products: [{ item: SOAP }] } });
  expect(toasts).toContainEqual(expect.objectContaining({ type: 'bad', text1: message }));
});

test('comes with the customer, and goes with them', async () => {
  await onAddToCartV2({ product: SERUM });
  store().resetCart();
  await announceCustomer();
  expect(store().cart.totalItems).toBe(1);

  const late = onAddToCartV2({ product: SERUM });
  await resetCustomer();
  expect(await late).toBe(false);
  expect(store()).toEqual(useCartStore.getInitialState());
  expect(await cartId()).toBe('');
});
