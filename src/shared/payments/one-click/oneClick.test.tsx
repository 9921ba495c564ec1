import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useRawUserStore } from '@/session/user';
import { useAddressStore } from '@/stores/addresses';
import { fetchMiniCart, onAddToCartV2, useCartStore } from '@/stores/cart';
import { useGetPaymentOptionsOneClickStore } from '@/stores/one-click';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { KAVYA, MEERA, type Person, ROHAN } from '../../../../backend/data/people.ts';

const OIL = { urlKey: 'onion-hair-oil', sku: 'ZV1006' };
const LOADER = 'Please wait while we fetch your order summary';

const oneClick = useGetPaymentOptionsOneClickStore.getState;
const asked = ({ standIn }: MountedApp, path: string) => standIn.requests.filter((it) => it.path === `/portal/${path}`);
const offersToPay = () => screen.queryByTestId('oneClickPay') !== null;

async function start(app: MountedApp, operation: () => unknown): Promise<void> {
  await act(async () => void operation());
  await app.pass(1000);
}

async function press(app: MountedApp, testID: string, wait = 1000): Promise<void> {
  await fireEvent.press(screen.getByTestId(testID));
  await app.pass(wait);
}

interface IOpening {
  params?: object;
  before?: (app: MountedApp) => Promise<void>;
}

async function openProduct(customer?: Person, { params, before }: IOpening = {}) {
  const app = await mountApp({ customer });
  await app.pass(500);
  await before?.(app);
  await start(app, () => navigationRef.navigate('ProductPage', { urlKey: OIL.urlKey, ...params }));
  await app.until(() => screen.getByTestId('buyNow'));
  await app.pass(500);
  return app;
}

const fillCart = (app: MountedApp) => start(app, () => onAddToCartV2({ product: OIL }));
const forgetOrders = (app: MountedApp) =>
  start(app, () => useRawUserStore.setState(({ user }) => ({ user: { ...user, repeatUser: false } })));

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a guest', undefined, undefined],
  ['a first-time customer', MEERA, forgetOrders],
  ['a customer with something in the cart', MEERA, fillCart],
])('%s gets the ordinary "Buy Now"', async (_, customer, before) => {
  const app = await openProduct(customer, { before });
  await press(app, 'buyNow');
  expect(app.route()?.name).toBe('Cart');
  expect(asked(app, 'user/preferred-payments')).toEqual([]);
});

test('a second press after a quick add adds nothing, and the summary is reported once', async () => {
  const events = jest.spyOn(analytics, 'trigger');
  const app = await openProduct(MEERA);
  await press(app, 'buyNow', 90);
  expect(useCartStore.getState().cart.totalItems).toBe(1);
  await press(app, 'buyNow');
  expect(screen.getByText('Pay ₹178')).toBeOnTheScreen();
  expect(screen.getByText('(₹250 used from Zorvan Wallet)')).toBeOnTheScreen();
  expect(events.mock.calls.filter(([event]) => event === EVENT_MAP.ORDER_SUMMARY_VIEWED)).toMatchObject([
    [expect.anything(), { preferredMethod: 'gokwik', preferredMethodSubType: 'phonepe' }],
  ]);
});

test('a pack is bought the same way, here with its gift', async () => {
  const app = await openProduct(MEERA, { params: { urlKey: 'cocoa-whey-protein' } });
  await press(app, 'buyNow');
  await fireEvent.press(screen.getAllByRole('radio').at(-1)!);
  await fireEvent.press(screen.getByText('Continue'));
  await app.until(() => screen.getByText('Pay ₹3349'));
  expect(screen.getByText(/^A free gift worth ₹\d+ is yours$/)).toBeOnTheScreen();
});

test('a summary that the latest answer has not told is not offered', async () => {
  const app = await openProduct(MEERA);
  await press(app, 'buyNow');
  await start(app, fetchMiniCart);
  expect([offersToPay(), app.route()?.name]).toEqual([false, 'Cart']);
});

test('after an add that failed, the next press buys in one click again', async () => {
  const app = await openProduct(MEERA);
  app.standIn.faults.set({ path: '/portal/cart/V2', method: 'POST', kind: 'failing', times: 1 });
  await press(app, 'buyNow');
  expect([oneClick().showBuyNowBS, offersToPay(), app.route()?.name]).toEqual([false, false, 'ProductPage']);
  await press(app, 'buyNow');
  expect(offersToPay()).toBe(true);
});

test.each([
  [2000, true, 'ProductPage'],
  [9000, false, 'Cart'],
])('lenders who take %i ms are waited for: %s', async (delay, isOffered, route) => {
  const app = await openProduct(KAVYA);
  app.standIn.faults.set({ path: '/portal/wallet/eligibility', kind: 'slow', delay });
  await press(app, 'buyNow');
  expect(screen.getByText(LOADER)).toBeOnTheScreen();
  await app.pass(2500);
  await app.pass(100);
  expect([offersToPay(), app.route()?.name]).toEqual([isOffered, route]);
});

test('the route opens the sheet once', async () => {
  const app = await openProduct(MEERA, { params: { showBottomSheet: true }, before: fillCart });
  await app.until(() => expect(offersToPay()).toBe(true));
  await fireEvent.press(screen.getByLabelText('Open the cart'));
  await app.pass(1000);
  await start(app, () => navigationRef.goBack());
  expect([app.route()?.name, oneClick().showBuyNowBS]).toEqual(['ProductPage', false]);
});

test('without a selected address nothing is paid, and the checkout takes over', async () => {
  const app = await openProduct(MEERA);
  await press(app, 'buyNow');
  await act(async () => useAddressStore.setState({ selectedAddressId: null }));
  await press(app, 'oneClickPay', 0);
  expect(app.route()?.params).toMatchObject({ source: 'Buy Now One Click', isBuyNowOneClickFlow: true });
  await app.pass(1000);
  expect(asked(app, 'payment/request')).toEqual([]);
});

test('the sheet makes way for the question whether to pay again', async () => {
  const app = await openProduct(ROHAN);
  app.standIn.faults.set({ path: '/portal/checkout/gokwik-cod', kind: 'dropped' });
  await press(app, 'buyNow');
  await press(app, 'oneClickPay', 7000);
  await press(app, 'oneClickPay');
  expect(screen.getByText('Pay again?')).toBeOnTheScreen();
  expect(asked(app, 'payment/request')).toHaveLength(1);
});

test('a payment that completes after the page was left ends in the thank-you flow, with its sum', async () => {
  const events = jest.spyOn(analytics, 'trigger');
  const app = await openProduct(KAVYA);
  await press(app, 'buyNow');
  await press(app, 'oneClickPay', 2000);
  await start(app, () => navigationRef.goBack());
  await fireEvent.press(screen.getByText('Pay'));
  await app.until(() => expect(events).toHaveBeenCalledWith(EVENT_MAP.RESERVE, { orderId: 'ZV200001', amount: 428 }));
});
