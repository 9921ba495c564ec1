import { act, fireEvent, screen } from '@testing-library/react-native';
import { topUpForMeera } from '@testing/consultations';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { navigationRef } from '@/core/navigation/navigationRef';
import { createAddress, setDefaultAddress, useAddressStore } from '@/stores/addresses';
import { fetchCart, onAddToCartV2, onCouponDiscount, useCartStore } from '@/stores/cart';

import { MEERAS_ADDRESSES } from '../../../backend/data/addresses.ts';
import { MEERA } from '../../../backend/data/people.ts';

const [HOME] = MEERAS_ADDRESSES;
/**
 * A copy of the home address without its id, to be created as a second one. The address change in
 * CHANGES then goes back to HOME, and the pincode tells which of the two an order names.
 */
const IN_MUMBAI = { ...HOME, id: undefined, regionId: '', regionCode: '', pincode: '400050', city: 'Mumbai' };
const MILES = 'SkyTrail miles';

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

/**
 * The operation's promise is dropped and 500 ms are passed instead, so one that is answered later
 * is still running when this returns.
 */
async function run(app: MountedApp, operation: () => unknown): Promise<void> {
  await act(async () => void operation());
  await app.pass(500);
}

/**
 * The wait for the miles makes sure that the rewards are there too before a test presses anything.
 */
async function openPaymentPage(app: MountedApp): Promise<void> {
  await run(app, () => onAddToCartV2({ product: { sku: 'ZV1006' }, quantity: 2 }));
  await openScreen('PaymentInterstitial');
  await app.until(() => screen.getByText(MILES));
  await app.pass(500);
}

/** Each is answered late. */
const CHANGES = {
  address: { path: 'address/*', make: () => setDefaultAddress(HOME!.id) },
  wallet: { path: 'cart/*', make: () => onCouponDiscount('wallet', true, '2000') },
  coupon: { path: 'cart/*', make: () => onCouponDiscount('coupon', true, 'CARE10') },
  cart: { path: 'cart/*', make: () => onAddToCartV2({ product: { sku: 'ZV1001' }, isMiniCart: true }) },
  reward: { path: 'wallet/twid', make: () => fireEvent.press(screen.getByText(MILES)) },
} as const;
type What = keyof typeof CHANGES;

/** Rewards are offered only on the payment page, while something is left to pay. */
const WITHOUT_REWARDS: readonly What[] = ['address', 'wallet', 'coupon', 'cart'];
const ALL: readonly What[] = [...WITHOUT_REWARDS, 'reward'];

interface IPayButton {
  name: string;
  testID?: string;
  open: (app: MountedApp) => Promise<unknown>;
  meanwhile: readonly What[];
  /** What changes an order is nothing to this payment. */
  isOfItsOwn?: boolean;
  /** Its button shows nothing of a change, yet takes no press. */
  looksReady?: boolean;
  /** What Meera has put into her wallet before. */
  topUp?: number;
}

const BUTTONS: readonly IPayButton[] = [
  {
    name: 'a row',
    testID: 'pay-MOBIKWIK',
    async open(app) {
      await openPaymentPage(app);
      await press('section-WALLETS');
      await press('method-MOBIKWIK');
    },
    meanwhile: ALL,
  },
  {
    name: 'a saved card',
    testID: 'pay-CARD',
    async open(app) {
      await openPaymentPage(app);
      await press('section-CARD');
      await fireEvent.press(screen.getByText(/1111$/));
      await fireEvent.changeText(screen.getByTestId('cardCvvInput'), '123');
    },
    meanwhile: ALL,
  },
  {
    name: 'cash',
    testID: 'pay-CASH_ON_DELIVERY',
    async open(app) {
      await openPaymentPage(app);
      await press('method-CASH_ON_DELIVERY');
    },
    meanwhile: ALL,
  },
  {
    name: 'the wallet',
    testID: 'payCta',
    topUp: 2000,
    // The button comes up some time after the tick, so it is waited for here; pay() would take a
    // missing button for a busy one.
    async open(app) {
      await openPaymentPage(app);
      await press('walletCheckbox');
      await app.until(() => screen.getByTestId('payCta'));
    },
    meanwhile: WITHOUT_REWARDS,
  },
  {
    name: 'one click',
    testID: 'oneClickPay',
    async open(app) {
      await openScreen('ProductPage', { urlKey: 'onion-hair-oil' });
      await app.until(() => screen.getByTestId('buyNow'));
      await app.pass(500);
      await press('buyNow');
      await app.until(() => screen.getByTestId('oneClickPay'));
    },
    // With another product in it, the cart takes the sheet's place.
    meanwhile: ['address', 'wallet', 'coupon'],
    looksReady: true,
  },
  {
    name: 'a top-up',
    testID: 'pay-PHONEPE_GOKWIK',
    async open(app) {
      await openScreen('WalletPayments', { amount: 500 });
      await app.until(() => screen.getByTestId('pay-PHONEPE_GOKWIK'));
    },
    meanwhile: WITHOUT_REWARDS,
    isOfItsOwn: true,
  },
  {
    name: 'a consultation',
    // There is no testID here, so pay() looks for a text that begins with "Pay ₹".
    open: () => openScreen('SOStartConsultation', { doctorId: 7003, patientId: 50_001, source: 'Test' }),
    meanwhile: WITHOUT_REWARDS,
    isOfItsOwn: true,
  },
];

/**
 * Gives the first group of the pattern from the text on the screen, or undefined when no text
 * matches.
 */
const textOf = (pattern: RegExp) => pattern.exec(screen.queryByText(pattern)?.props.children ?? '')?.[1];

/** What the screen asks for, and the pincode to which it says that the parcel goes. */
const readOffer = (label = '') => ({
  amount: Number(/₹(\d+)$/.exec(label)?.[1] ?? textOf(/^(?:To Pay|Pay) ₹(\d+)$/) ?? 0),
  pincode: textOf(/^Deliver to Meera, (\d+)$/),
});

/**
 * An order or a top-up sends a paymentRequest, a consultation its fixedPrice; asked() makes one
 * amount of the two.
 */
interface IPaymentRequest {
  paymentRequest?: { amount: number; addressId?: string };
  fixedPrice?: number;
}

/**
 * Lists the payments requested since standIn.requests was last emptied, in the shape that
 * readOffer returns, so that the two can be compared. The address id is looked up in the store for
 * its pincode, which stays undefined for a request that names no listed address.
 */
function asked({ standIn }: MountedApp) {
  const listed = useAddressStore.getState().addresses?.address ?? [];
  return standIn.requests
    .filter(({ path, method }) => method === 'POST' && /payment\/request$|so\/consultations$/.test(path))
    .map(({ body }) => {
      const { paymentRequest, fixedPrice } = body as IPaymentRequest;
      const { pincode } = listed.find(({ id }) => id === paymentRequest?.addressId) ?? {};
      return { amount: paymentRequest?.amount ?? fixedPrice, pincode };
    });
}

test.each(BUTTONS)('$name pays what the screen shows, whatever is changing', async (button) => {
  const standIn = createStandIn();
  if (button.topUp) await topUpForMeera(standIn, button.topUp);
  const app = await mountApp({ customer: MEERA, standIn });
  await run(app, () => createAddress(IN_MUMBAI));
  await button.open(app);
  await app.pass(500);
  // Emptied in place, so that what was sent while the screen opened doesn't count as a payment.
  standIn.requests.length = 0;

  async function pay() {
    const control = button.testID ? screen.queryByTestId(button.testID) : screen.queryByText(/^Pay ₹/);
    // The sheet of one click shows its loader until the cart is known.
    if (!control) return { isBusy: true };
    // State, label and offer are read before the press, since a payment that starts can change
    // them. A label ending in "₹899" gives 899; without such a label the amount comes from a text
    // like "To Pay ₹899".
    const { accessibilityState, accessibilityLabel } = control.props;
    const offer = readOffer(accessibilityLabel);
    await fireEvent.press(control);
    await app.pass(1000);
    return { isBusy: accessibilityState?.busy === true, offer };
  }

  for (const { path, make } of button.meanwhile.map((what) => CHANGES[what])) {
    // The answer takes 3 seconds and pay() passes only one, so the press falls into the time in
    // which the change is still open.
    standIn.faults.set({ path: `/portal/${path}`, kind: 'slow', delay: 3000 });
    await act(async () => void make());
    // For these payments the changes pile up unanswered, and the single press after the loop has
    // to pay in spite of them.
    if (button.isOfItsOwn) continue;
    const { isBusy } = await pay();
    // A button that looks ready is let off showing that it is busy, but not off the second half:
    // no request may have gone out.
    expect([isBusy || button.looksReady, asked(app)]).toEqual([true, []]);
    // Ten seconds let the change and what follows from it settle before the next one begins.
    await app.pass(10_000);
    standIn.faults.clear();
  }
  const { isBusy, offer } = await pay();
  // Exactly one request, for the amount and pincode that were on the screen at the press.
  expect([isBusy, asked(app)]).toEqual([false, [offer]]);
});

test('what alters an order is as busy as its pay button, until the order is made or given up', async () => {
  const app = await mountApp({ customer: MEERA });
  await openPaymentPage(app);
  await press('section-WALLETS');
  await press('method-MOBIKWIK');
  const controls = () =>
    ['editDeliveryAddress', 'walletCheckbox', 'reward-rwd_miles'].map(
      (testID) => screen.getByTestId(testID).props.accessibilityState?.busy === true,
    );
  // Without an answer the payment is still open when the controls are read 500 ms later.
  app.standIn.faults.set({ path: '/portal/payment/request', kind: 'silent' });
  expect(controls()).toEqual([false, false, false]);
  await press('pay-MOBIKWIK');
  await app.pass(500);
  expect(controls()).toEqual([true, true, true]);
  // A busy control must also ignore the press, so the list of addresses stays closed.
  await press('editDeliveryAddress');
  expect(screen.queryByText('Saved Addresses:')).toBeNull();

  // Leaving the page gives the order up: the controls are free on the next visit, although the
  // request was not answered.
  await act(async () => navigationRef.goBack());
  await openScreen('PaymentInterstitial');
  await app.until(() => screen.getByText(MILES));
  expect(controls()).toEqual([false, false, false]);
});

/** After a failed fetch nobody knows what the cart costs. */
async function loseCart(app: MountedApp): Promise<void> {
  // The fault stays set, so further fetches of the cart fail too until the test clears it.
  app.standIn.faults.set({ path: '/portal/cart/*', kind: 'dropped' });
  await run(app, fetchCart);
}

test('a new card pays as soon as the cart is known again', async () => {
  const app = await mountApp({ customer: MEERA });
  await openPaymentPage(app);
  await press('method-CARD');
  await press('pay-CARD');
  await app.until(() => expect(app.route()?.name).toBe('CardPayment'));
  await app.pass(1000);
  await loseCart(app);
  expect(screen.getByTestId('pay-CARD')).toBeBusy();
  // Nothing here fetches the cart again. The button can become free only if the app does so by
  // itself.
  app.standIn.faults.clear();
  await app.until(() => expect(screen.getByTestId('pay-CARD')).not.toBeBusy());
});

test('so does one click', async () => {
  const app = await mountApp({ customer: MEERA });
  await BUTTONS.find(({ name }) => name === 'one click')!.open(app);
  await loseCart(app);
  // This button doesn't show that it is blocked, so the test presses it and looks for a request
  // instead.
  await press('oneClickPay');
  await app.pass(500);
  expect(asked(app)).toEqual([]);
  app.standIn.faults.clear();
  // The second press waits for the store to call the cart current; an earlier one would be ignored
  // like the first.
  await app.until(() => expect(useCartStore.getState().isOutdated).toBe(false));
  await press('oneClickPay');
  await app.until(() => expect(asked(app)).toHaveLength(1));
});
