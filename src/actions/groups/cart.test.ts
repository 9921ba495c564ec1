import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { BRAND_CONFIG } from '@/config/brand';
import { navigationRef } from '@/core/navigation/navigationRef';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';
import { fetchCart, useCartStore } from '@/stores/cart';

import type { ActionData } from '../actionTable';
import { cartActions } from './cart';

const standIn = createStandIn();
const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);

beforeEach(() => {
  navigate.mockClear();
  onDone.mockClear();
  standIn.requests.length = 0;
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    fetch: standIn.fetch,
  });
});

const run = async (name: string, data: ActionData) => cartActions[name]!(data, {} as never);
const onDone = jest.fn();
const product = (sku: unknown) => ({ product: { sku, title: 'Shampoo' } });
const itemsInCart = () => useCartStore.getState().cart.totalItems;

test('a product goes into the cart, its card follows it, and a web page may ask to see the cart', async () => {
  const fetching = fetchCart();
  const adding = run('ADD_TO_CART', { ...product('ZV1001'), onDone, shouldNavigateToScreen: true });
  await fetching;
  expect(useCartStore.getState()).toMatchObject({ isCartUpdating: true, itemsBeingUpdated: ['ZV1001'] });
  expect(onDone).not.toHaveBeenCalled();
  await adding;
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(itemsInCart()).toBe(1);
  expect(navigate).toHaveBeenCalledWith('Cart', undefined);
});

test('the cart does not open for a product that is not in it, nor does its card call it added', async () => {
  await run('ADD_TO_CART', { ...product('gone'), onDone, shouldNavigateToScreen: true });
  await run('ADD_TO_CART_MULTIPLE', { items: [product('gone')], onDone });
  await run('ADD_TO_CART_MULTIPLE', { items: [], onDone });
  expect(onDone).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
  expect(useCartStore.getState().itemsBeingUpdated).toEqual([]);
});

test('several products are one change, without those that name no product', async () => {
  const before = itemsInCart();
  await run('ADD_TO_CART_MULTIPLE_AND_RESET_CART', { items: [product('ZV1002'), product(null), 'ZV1004', null] });
  await run('ADD_TO_CART_MULTIPLE', { items: [product('ZV1002'), product('ZV1003')] });
  expect(itemsInCart()).toBe(before + 3);
  await run('ADD_TO_CART_MULTIPLE', { items: 'ZV1004' });
  await run('ADD_TO_CART', {});
  expect(standIn.requests.map(({ method }) => method)).toEqual(['POST', 'POST']);
  // The page has changed the cart by itself.
  await run('ADD_TO_CART_MULTIPLE_AND_RESET_CART', { items: [] });
  expect(standIn.requests.at(-1)?.method).toBe('GET');
});

test('each of several products has its own change and quantity; without them one is added', async () => {
  await run('ADD_TO_CART_MULTIPLE', {
    items: [
      { ...product('ZV1001'), action: 'add', quantity: 3 },
      { ...product('ZV1002'), action: 'update', quantity: 0 },
      { ...product('ZV1003'), action: 'remove', quantity: '2' },
      { ...product('ZV1004'), action: null, quantity: -1 },
      product('ZV1005'),
    ],
  });
  expect(standIn.requests[0]?.body).toEqual({
    cartItems: [
      { sku: 'ZV1001', action: 'add', qty: 3 },
      { sku: 'ZV1002', action: 'update', qty: 0 },
      { sku: 'ZV1003', action: 'remove', qty: 2 },
      { sku: 'ZV1004', action: 'add', qty: 1 },
      { sku: 'ZV1005', action: 'add', qty: 1 },
    ],
  });
});
