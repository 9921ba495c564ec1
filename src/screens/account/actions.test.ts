import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { installActions } from '@/actions/actionTable';
import { createAppActions } from '@/actions/useAppActions';
import { BRAND_CONFIG } from '@/config/brand';
import { postResource } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { mountToastHost } from '@/core/toast';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';
import { fetchCart, removeFromCart, useCartStore } from '@/stores/cart';

import { actions } from './actions';

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
const toasts: string[] = [];
mountToastHost({ show: ({ text1 }) => void toasts.push(text1) });

const whileUnderWay = jest.fn();
let standIn: ReturnType<typeof createStandIn>;

// What an answer was lost to is asked for until it is known.
beforeAll(() => jest.useFakeTimers({ advanceTimers: true, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));

beforeEach(async () => {
  standIn = createStandIn();
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    fetch: (...request) => standIn.fetch(...request).finally(whileUnderWay),
  });
  const phoneNumber = '9000000000';
  await postResource('auth/send-otp', { phoneNumber });
  await postResource('auth/V2/verify-otp', { phoneNumber, otp: '1234' });
  useCartStore.getState().resetCart();
  toasts.length = 0;
  navigate.mockClear();
});

installActions(actions);
const { handleAppAction } = createAppActions({} as never);
const reorder = (orderId: string) => handleAppAction({ action: 'REORDER_WITH_ORDER_ID', actionData: { orderId } });
const itemsInCart = () => useCartStore.getState().cart.totalItems;

test('an order is put into the cart again, or the customer learns why not', async () => {
  await reorder('unknown');
  expect([toasts, navigate.mock.calls]).toEqual([['We could not find this order.'], []]);
  await reorder('ZV100245');
  expect(itemsInCart()).toBe(2);
  expect(navigate).toHaveBeenCalledWith('Cart', undefined);
});

test('a double press orders again once', async () => {
  await Promise.all([reorder('ZV100245'), reorder('ZV100245')]);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a reorder takes its turn among the changes of the cart, which is busy meanwhile', async () => {
  // Out of turn it would overtake the removal and lose a product to it.
  await Promise.all([fetchCart(), removeFromCart({ product: { sku: 'ZV1001' } }), reorder('ZV100245')]);
  expect(itemsInCart()).toBe(2);

  const reordering = reorder('ZV100245');
  expect(useCartStore.getState().isCartUpdating).toBe(true);
  await reordering;
  expect(useCartStore.getState().isCartUpdating).toBe(false);
});

test('a reorder whose answer is lost shows in the cart all the same', async () => {
  standIn.faults.set({ path: '/portal/cart/ZV100245/reorder', kind: 'lost' });
  await reorder('ZV100245');
  expect([toasts, navigate.mock.calls]).toEqual([[expect.stringMatching(/^We had no answer/)], []]);
  expect(itemsInCart()).toBe(2);
});

test('a cart that is emptied meanwhile neither fills nor opens', async () => {
  whileUnderWay.mockImplementationOnce(useCartStore.getState().resetCart);
  await reorder('ZV100245');
  expect([itemsInCart(), toasts, navigate.mock.calls]).toEqual([0, [], []]);
});
