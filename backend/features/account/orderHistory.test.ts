import { createPhone } from '../../../testing/phone.ts';
import { createBackend } from '../../app.ts';
import { MEERA, TARA } from '../../data/people.ts';
import { paymentModeOf } from './orderRecords.ts';

const ORDER = 'ZV100251';
const CANCELLATION = { orderNo: ORDER, refundTo: 'wallet', note: '' };

test('an order is seen and cancelled by its owner alone, and refunded once', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const [meera, tara] = [createPhone(backend), createPhone(backend)];
  await meera.logIn(MEERA.phoneNumber);
  await tara.logIn(TARA.phoneNumber);
  const pageFor = async (tljwt: string) =>
    (await backend.fetch(new Request(`http://stand.in/orderdetails/${ORDER}`, { headers: { tljwt } }))).status;
  const balance = async () => (await meera.ask('GET', 'user')).data?.walletPoints;

  expect(await Promise.all([meera.headers.tljwt, tara.headers.tljwt, ''].map(pageFor))).toEqual([200, 404, 401]);
  expect(await tara.ask('GET', `order/cancel-order-details/${ORDER}`)).toMatchObject({ status: 404 });
  expect(await tara.ask('POST', 'order/v2/cancelOrder', CANCELLATION)).toMatchObject({ status: 404 });

  await meera.ask('POST', 'order/v2/cancelOrder', CANCELLATION);
  const refunded = await balance();
  expect(refunded).toBeGreaterThan(MEERA.walletPoints);
  expect(await meera.ask('POST', 'order/v2/cancelOrder', CANCELLATION)).toMatchObject({ isError: true });
  expect(await balance()).toBe(refunded);
});

test.each([
  [0, 0, 'Cash on delivery'],
  [0, 250, 'Partly paid ahead'],
  [100, 0, 'Partly paid ahead'],
  [250, 250, 'Paid online'],
  [0, 500, 'Paid from wallet'],
])('of ₹500, ₹%i paid online and ₹%i from the wallet: %s', (prepaid, fromWallet, mode) => {
  expect(paymentModeOf({ total: 500, prepaid, fromWallet })).toBe(mode);
});
