import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';
import { paymentSection } from '@/shared/payments/engine';
import { setDefaultAddress } from '@/stores/addresses';
import { fetchCart, onAddToCartV2, useCartStore } from '@/stores/cart';
import { usePaymentJsonStore } from '@/stores/checkout';
import { useRewardsStore } from '@/stores/payments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { MEERAS_ADDRESSES } from '../../../../backend/data/addresses.ts';
import { MEERA, ROHAN } from '../../../../backend/data/people.ts';

const COD = '/portal/checkout/cod-eligibility';
const REWARDS = '/portal/wallet/twid';
const ORDER = '/portal/payment/request';
const MILES = 'SkyTrail miles';

const asked = ({ standIn }: MountedApp, path: string) => standIn.requests.filter((it) => it.path === path);
const shows = (testID: string) => screen.queryAllByTestId(testID).length > 0;
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const cartAmount = () => useCartStore.getState().cart.checkoutInfo?.paymentInfo?.CART_AND_NET_BANKING?.totalAmount;
const chosenReward = () => useRewardsStore.getState().selectedReward?.title;

async function start(app: MountedApp, operation: () => unknown, wait = 500): Promise<void> {
  await act(async () => void operation());
  await app.pass(wait);
}

async function openPage({ customer = MEERA, params = {}, failing = '', answers = {} } = {}) {
  const app = await mountApp({ customer, standIn: standInAnswering(answers) });
  if (failing) app.standIn.faults.set({ path: failing, kind: 'failing' });
  await start(app, () => onAddToCartV2({ product: { sku: 'ZV1006' }, quantity: 2 }));
  await start(app, () => navigationRef.navigate('PaymentInterstitial', params));
  await app.until(() => screen.getByText(MILES));
  await app.pass(500);
  return app;
}

async function pickReward(app: MountedApp, title: string): Promise<void> {
  await fireEvent.press(screen.getByText(title));
  await app.pass(500);
}

test('cash on delivery follows the selected address, whichever answer comes last', async () => {
  const app = await openPage();
  const [home, second] = MEERAS_ADDRESSES;
  expect(shows('method-CASH_ON_DELIVERY')).toBe(true);
  await start(app, () => setDefaultAddress(second!.id));
  expect([shows('method-CASH_ON_DELIVERY'), shows('method-PARTIAL_COD')]).toEqual([false, true]);

  await press('method-PARTIAL_COD');
  const payButton = () => screen.getByTestId('pay-PARTIAL_COD');
  expect(payButton()).toBeEnabled();
  app.standIn.faults.set({ path: COD, kind: 'slow', delay: 3000, times: 1 });
  await start(app, () => setDefaultAddress(home!.id));
  expect(payButton()).toBeDisabled();
  await start(app, () => setDefaultAddress(second!.id), 4000);
  expect(payButton()).toBeEnabled();
  expect(shows('method-CASH_ON_DELIVERY')).toBe(false);
  expect((await propertiesOf(EVENT_MAP.COD_ELIGIBILITY)).map(({ hide }) => hide)).toEqual([false, true, true]);
});

test.each([
  { failing: COD },
  // It lacks a word on paying in part.
  { answers: { 'checkout/cod-eligibility': { hide: true } } },
])('when nobody can tell, cash on delivery is offered whole and not in part: %j', async (trouble) => {
  await openPage(trouble);
  expect([shows('method-CASH_ON_DELIVERY'), shows('method-PARTIAL_COD')]).toEqual([true, false]);
});

test('nobody waits for long to pay cash, or on the way there for what they can pay without', async () => {
  const app = await mountApp({ customer: MEERA });
  const lookUps = ['address/ruro/states', 'wallet/list-cards', 'wallet/eligibility', 'checkout/check-cred-eligibility'];
  for (const path of [COD, ...lookUps.map((name) => `/portal/${name}`)])
    app.standIn.faults.set({ path, kind: 'silent' });
  await start(app, () => onAddToCartV2({ product: { sku: 'ZV1006' }, quantity: 2 }));
  await start(app, () => navigationRef.navigate('PaymentInterstitial'), 11_000);
  expect(app.route()?.name).toBe('CheckoutPayment');
  await app.pass(11_000);
  expect(shows('method-CASH_ON_DELIVERY')).toBe(true);
});

test('those who lend are offered, though nothing is heard of CRED', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/checkout/check-cred-eligibility', kind: 'silent' });
  await start(app, () => onAddToCartV2({ product: { sku: 'ZV1006' }, quantity: 2 }));
  await start(app, () => navigationRef.navigate('PaymentInterstitial'), 11_000);
  await press('section-BNPL');
  expect([shows('method-SIMPL'), shows('method-LAZYPAY'), shows('method-CRED')]).toEqual([true, true, false]);
});

test.each(['slow', 'failing'] as const)(
  'whoever gives up in a payment app finds the lenders still there, whose next answer is %s',
  async (kind) => {
    const app = await openPage();
    const lenders = () => [shows('method-SIMPL'), shows('method-LAZYPAY'), shows('method-CRED')];
    const ELIGIBILITY = '/portal/wallet/eligibility';
    const before = asked(app, ELIGIBILITY).length;
    for (const path of [ELIGIBILITY, '/portal/checkout/check-cred-eligibility']) {
      app.standIn.faults.set({ path, kind, delay: 2000 });
    }
    await press('pay-PHONEPE_GOKWIK');
    await app.until(() => expect(app.route()?.name).toBe('PaymentLoading'));
    await start(app, () => navigationRef.goBack());
    await press('section-BNPL');
    expect([asked(app, ELIGIBILITY).length, ...lenders()]).toEqual([before + 1, true, true, true]);
    await app.pass(3000);
    expect(lenders()).toEqual([true, true, true]);
  },
);

test('who has paid in another app, and doesn’t wait for the news, reads of no empty cart and is thanked', async () => {
  const app = await openPage();
  app.standIn.faults.set({ path: '/portal/payment/polling', kind: 'failing', times: 6 });
  await press('pay-PHONEPE_GOKWIK');
  await app.pass(500);
  await fireEvent.press(screen.getByText('Pay'));
  await start(app, () => navigationRef.goBack());
  await app.until(() => screen.getByText('Payment not confirmed yet'));
  await app.until(() => expect(screen.getByText(/^Thank you, Meera!/)).toBeOnTheScreen());
});

test('a count that fails while an address is being entered holds up no payment', async () => {
  const app = await openPage();
  app.standIn.faults.set({ path: '/portal/cart/V2', kind: 'failing', times: 1 });
  await start(app, () => navigationRef.navigate('AddNewAddress'));
  expect(useCartStore.getState().isOutdated).toBe(true);
  await start(app, () => navigationRef.goBack());
  expect(screen.getByTestId('pay-PHONEPE_GOKWIK')).not.toBeBusy();
});

test('after an address was entered, the payment is still reported with its products', async () => {
  const app = await openPage();
  await start(app, () => navigationRef.navigate('AddNewAddress'));
  await start(app, () => navigationRef.goBack());
  analytics.trigger(EVENT_MAP.PAY_CLICKED, {});
  const paid = { 'Product ID': 'onion-hair-oil', amount: 758 };
  expect(await propertiesOf(EVENT_MAP.PAY_CLICKED)).toMatchObject([paid]);
});

test('the page waits for its rewards, but no longer than a second', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: REWARDS, kind: 'slow', delay: 3000 });
  await start(app, () => onAddToCartV2({ product: { sku: 'ZV1006' }, quantity: 2 }));
  await start(app, () => navigationRef.navigate('PaymentInterstitial'), 0);
  await app.until(() => expect(app.route()?.name).toBe('CheckoutPayment'));
  await app.pass(700);
  expect(shows('modal')).toBe(true);
  await app.pass(1000);
  expect([shows('modal'), shows('pay-PHONEPE_GOKWIK')]).toEqual([false, true]);
  await app.until(() => screen.getByText(MILES));
});

test('a reward outlasts a fresh cart and a failed change, but not the wallet’s part or the page', async () => {
  const app = await openPage();
  const whole = cartAmount()!;
  await pickReward(app, MILES);
  await start(app, fetchCart);
  expect(cartAmount()).toBe(whole - 40);

  app.standIn.faults.set({ path: REWARDS, kind: 'failing', times: 1 });
  await pickReward(app, 'Visa card points');
  expect([chosenReward(), cartAmount()]).toEqual([MILES, whole - 40]);
  expect(screen.getByText('We could not change your reward. Please try again.')).toBeOnTheScreen();

  await press('walletCheckbox');
  await app.pass(500);
  expect([chosenReward(), cartAmount()]).toEqual([undefined, whole - MEERA.walletPoints]);

  await pickReward(app, MILES);
  await start(app, () => navigationRef.current?.goBack(), 2000);
  expect([chosenReward(), cartAmount()]).toEqual([undefined, whole - MEERA.walletPoints]);
});

test('nobody pays while a reward is applied, and a late answer for a dropped one counts for nothing', async () => {
  const app = await openPage();
  const whole = cartAmount();
  app.standIn.faults.set({ path: REWARDS, kind: 'slow', delay: 3000, times: 1 });
  await pickReward(app, MILES);
  await fireEvent.press(screen.getByTestId('pay-PHONEPE_GOKWIK', { includeHiddenElements: true }));
  await fireEvent.press(screen.getByText(MILES, { includeHiddenElements: true }));
  await app.pass(4000);
  expect([chosenReward(), cartAmount(), asked(app, ORDER)]).toEqual([undefined, whole, []]);
});

test('a reward without an answer is given up, and the order can be paid', async () => {
  const app = await openPage();
  app.standIn.faults.set({ path: REWARDS, kind: 'silent' });
  await pickReward(app, MILES);
  await app.pass(10_000);
  expect(chosenReward()).toBeUndefined();
  await fireEvent.press(screen.getByTestId('pay-PHONEPE_GOKWIK'));
  await app.pass(500);
  expect(asked(app, ORDER)).toHaveLength(1);
});

test('the wallet’s tick shows that its change is on its way', async () => {
  const app = await openPage();
  app.standIn.faults.set({ path: '/portal/cart/apply-discount', kind: 'slow', delay: 3000 });
  await press('walletCheckbox');
  expect(screen.getByTestId('walletCheckbox')).toBeBusy();
  await app.pass(3500);
  expect(screen.getByTestId('walletCheckbox')).not.toBeBusy();
});

test('the wallet’s tick goes back when the cart refuses, and a covered order is reported once more', async () => {
  const app = await openPage({ customer: ROHAN, params: { source: 'Cart', couponCodeValue: 'CARE10' } });
  app.standIn.faults.set({ path: '/portal/cart/apply-discount', kind: 'failing', times: 1 });
  await press('walletCheckbox');
  await app.pass(500);
  expect(screen.getByTestId('walletCheckbox')).not.toBeChecked();

  for (const isCovered of [true, false, true]) {
    await press('walletCheckbox');
    await app.pass(500);
    expect([screen.queryAllByText('Place Order').length, shows('section-UPI')]).toEqual([
      Number(isCovered),
      !isCovered,
    ]);
  }
  expect(await propertiesOf(EVENT_MAP.PAYMENT_VIEWED)).toMatchObject([
    {
      source: 'Cart',
      'Coupon Code': 'CARE10',
      'Wallet Applied': false,
      'Method Ranking': expect.stringMatching(/^UPI - 1, UPI_APPS - 2, /),
    },
    { 'Wallet Applied': true, 'Full Amount Covered By Wallet': true },
  ]);
});

test('an order that costs nothing can be placed without the wallet row', async () => {
  const app = await openPage();
  const { cart, setCart } = useCartStore.getState();
  await start(app, () => setCart({ cart: { ...cart, discountedPrice: 0 } }));
  await fireEvent.press(screen.getByText('Place Order'));
  await app.pass(500);
  expect(asked(app, ORDER)).toMatchObject([{ body: { paymentRequest: { amount: 0, paymentMethod: 'checkmo' } } }]);
});

test('a failure of one-click buying is told once, and the page stays after two presses on its button', async () => {
  const app = await openPage({ params: { isPaymentErrorFromBuyNow: true } });
  app.standIn.faults.set({ path: '/portal/cart/V2', kind: 'slow', delay: 1000 });
  const button = screen.getByTestId('retryPaymenButton');
  const { onClick } = button.props;
  await act(async () => [1, 2].forEach(() => onClick({ nativeEvent: {} })));
  expect(app.route()?.name).toBe('CheckoutPayment');
  await app.pass(3000);
  expect(app.route()?.name).toBe('CheckoutPayment');
  expect(await propertiesOf(EVENT_MAP.PAYMENT_FAILED)).toEqual([{ from: 'Payment fail modal' }]);
  expect(useCartStore.getState().cartInFocusAndRefetched).toBe(false);
});

test('the next failure can be dismissed while the cart is still being asked for', async () => {
  const app = await openPage({ params: { isPaymentErrorFromBuyNow: true } });
  app.standIn.faults.set({ path: '/portal/cart/V2', kind: 'slow', delay: 20_000 });
  await press('retryPaymenButton');
  await app.pass(1000);
  app.standIn.faults.set({ path: ORDER, kind: 'failing' });
  await press('pay-PHONEPE_GOKWIK');
  await app.until(() => screen.getByTestId('retryPaymenButton'));
  await press('retryPaymenButton');
  await app.pass(1000);
  expect(shows('retryPaymenButton')).toBe(false);
});

test('"Retry Payment" leaves the page at once, however slow the cart is', async () => {
  const app = await openPage();
  await fireEvent.press(screen.getByTestId('pay-PHONEPE_GOKWIK'));
  await fireEvent.press(await screen.findByText('Decline'));
  await app.until(() => screen.getByText('Retry Payment'));
  app.standIn.faults.set({ path: '/portal/cart/V2', kind: 'slow' });
  await fireEvent.press(screen.getByText('Retry Payment'));
  await app.pass(100);
  expect(app.stack()).toEqual(['Root']);
});

test('a banner opens its own terms', async () => {
  await openPage();
  await fireEvent.press(screen.getByText('With HDFC and ICICI credit cards'));
  expect(await screen.findByText('Three instalments, no interest')).toBeOnTheScreen();
  expect(await propertiesOf(EVENT_MAP.PAYMENT_BANNER_CLICK)).toMatchObject([
    { 'banner rank': 2, 'banner text': '<b>No-cost EMI</b> from ₹1,500', 'Payment Type': 'ORDER' },
  ]);
});

test('a group without a chevron always shows its methods, and only one button shows at a time', async () => {
  const app = await openPage();
  const { paymentJson, setPaymentJson } = usePaymentJsonStore.getState();
  const sections = paymentJson!.sections.map((it) => ({ ...it, shouldShowChevron: it.method !== 'WALLETS' }));
  await start(app, () => setPaymentJson({ paymentJson: { ...paymentJson!, sections } }));
  const buttons = () => screen.queryAllByTestId(/^pay-/).map(({ props }) => props.testID);

  await press('method-PAYZAPP');
  expect(buttons()).toEqual(['pay-PAYZAPP']);
  await press('method-CRED');
  expect([buttons(), shows('method-PAYZAPP')]).toEqual([['pay-CRED'], true]);
});

test('the chosen way to pay stays chosen when one above it is no longer offered', async () => {
  const app = await openPage();
  await press('section-WALLETS');
  await press('method-PAYZAPP');
  const { paymentJson, setPaymentJson } = usePaymentJsonStore.getState();
  const sections = paymentJson!.sections.map((section) => ({
    ...section,
    methods: paymentSection(section)?.methods?.filter(({ method }) => method !== 'PHONEPE'),
  }));
  await start(app, () => setPaymentJson({ paymentJson: { ...paymentJson!, sections } }));
  expect([shows('method-PHONEPE'), shows('pay-PAYZAPP')]).toEqual([false, true]);
});
