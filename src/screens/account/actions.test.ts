import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { BRAND_CONFIG } from '@/config/brand';
import { postResource } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { mountToastHost } from '@/core/toast';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';
import { useCartStore } from '@/stores/cart';

import { actions } from './actions';

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
const toasts: string[] = [];
mountToastHost({ show: ({ text1 }) => void toasts.push(text1) });

test('an order is put into the cart again, or the customer learns why not', async () => {
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    fetch: createStandIn().fetch,
  });
  const phoneNumber = '9000000000';
  await postResource('auth/send-otp', { phoneNumber });
  await postResource('auth/V2/verify-otp', { phoneNumber, otp: '1234' });
  const reorder = async (orderId: string) => actions.REORDER_WITH_ORDER_ID!({ orderId }, {} as never);

  await reorder('unknown');
  expect([toasts, navigate.mock.calls]).toEqual([['We could not find this order.'], []]);
  await reorder('ZV100245');
  expect(useCartStore.getState().cart.totalItems).toBe(2);
  expect(navigate).toHaveBeenCalledWith('Cart', undefined);
});
