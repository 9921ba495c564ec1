/*
 * Mounts the app against a simulated back end and takes it through the interstitials that lead to
 * the payment and to the cart. A test mostly starts from a filled cart and an emptied request log,
 * sets faults for chosen paths, opens a screen and waits until the navigation settles. It then
 * judges by the routes and their params, the requests recorded per path and what the stores hold.
 * The faults do the timing: a slow path keeps an interstitial open long enough to look at it, and
 * one limited by `times` lets the next request through.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { logoutUser, sendOtp, verifyOtp } from '@/session/user';
import { getAddresses, useAddressStore } from '@/stores/addresses';
import { fetchCart, onAddToCartV2, useCartStore } from '@/stores/cart';
import { usePaymentJsonStore, useSavedCardsStore } from '@/stores/checkout';
import { usePaymentEligibilityStore } from '@/stores/payment-eligibility';

import { MEERA, ONE_TIME_PASSWORD, TARA } from '../../../../backend/data/people.ts';

// The screens that the ways end at are other features'.
jest.mock('../../cart/routes', () => ({ routes: [{ name: 'Cart', getComponent: () => mockScreen }] }));
jest.mock('../../payments/routes', () => ({ routes: [{ name: 'CheckoutPayment', getComponent: () => mockScreen }] }));
jest.mock('../../addresses/routes', () => ({
  routes: [{ name: 'CheckoutAddressNew', getComponent: () => mockScreen }],
}));
/**
 * Jest hoists the mocks above this line and lets their factories name it because it starts with
 * `mock`. The factories touch it only inside `getComponent`, so it is set by the time a screen is
 * wanted.
 */
const mockScreen = () => null;

const PAGE = '/portal/checkout/payment-page';
const CARDS = '/portal/wallet/list-cards';
const CART = '/portal/cart/V2';
const BOOK = '/portal/address/V2';
const SELECTION = '/portal/address/set-default-address';
const FAILURE = 'Oops! Lost your way?';

/**
 * Repeated requests stay in the list, so its length tells how often a path was asked since the log
 * was last emptied.
 */
const asked = ({ standIn }: MountedApp, path: string) => standIn.requests.filter((it) => it.path === path);
/**
 * Compares the whole stack, so an interstitial left beneath the final screen fails the test.
 */
const endsAt = (app: MountedApp, route: string) => app.until(() => expect(app.stack()).toEqual(['Root', route]));

/** Lets the back end answer. */
async function run(app: MountedApp, operation: () => Promise<unknown>): Promise<void> {
  // The operation is started inside `act` but not awaited there; `until` waits for its end
  // instead. A rejected operation doesn't call this, so the wait would then fail.
  const ended = jest.fn();
  await act(async () => void operation().then(ended));
  await app.until(() => expect(ended).toHaveBeenCalled());
}

/**
 * Null stands for a guest. Leaving the argument out gives MEERA, since a default replaces only
 * undefined, and the null is turned into undefined again for `mountApp`.
 */
async function goShopping(customer: typeof MEERA | null = MEERA, sku = 'ZV1001'): Promise<MountedApp> {
  const app = await mountApp({ customer: customer ?? undefined });
  await run(app, () => onAddToCartV2({ product: { sku } }));
  // Emptied in place, so that the counts in the tests leave out what the mounting and the first
  // product asked for.
  app.standIn.requests.length = 0;
  return app;
}

/**
 * Logs in through the session's own functions, without the login screen. The password is sent in
 * only after `sendOtp` has resolved.
 */
const logIn = (app: MountedApp, { phoneNumber }: typeof MEERA) =>
  run(app, () => sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD })));

test('the payment screen opens with all that it needs, each asked for once, and never before a fresh cart', async () => {
  const app = await goShopping();
  // The cart takes 3000 ms and the check comes after 2000, so the interstitial must still be
  // there.
  app.standIn.faults.set({ path: CART, kind: 'slow', delay: 3000 });
  await open('PaymentInterstitial', { forceFetchCart: true, shouldFetchWalletPoints: true, source: 'Top-up' });
  await app.pass(2000);
  expect(app.route()?.name).toBe('PaymentInterstitial');
  await endsAt(app, 'CheckoutPayment');
  // The two fetch options stay behind; only the source travels on to the payment screen.
  expect(app.route()?.params).toEqual({ source: 'Top-up' });

  // One request for each of the six paths: a second one would mean that two parts of the way fetch
  // the same thing.
  const paths = [CART, PAGE, CARDS, BOOK, '/portal/wallet', '/portal/wallet/eligibility'];
  expect(paths.map((path) => asked(app, path).length)).toEqual([1, 1, 1, 1, 1, 1]);
  expect(usePaymentEligibilityStore.getState().eligibilityData).toMatchObject({
    credData: { isCredPresenceChecked: true, isCredEligible: true },
    simplData: { isSimplBnplEligible: true },
  });
});

test.each([
  ['before the addresses are known', BOOK, false],
  ['after that', CARDS, true],
])('a login that lapses on the way to the payment %s leads on there', async (_, path, hasAddresses) => {
  const app = await goShopping();
  // With the book already in the store, the login has to lapse at a later request, here the one
  // for the cards.
  if (hasAddresses) await run(app, getAddresses);
  // Once only, so that the same request succeeds after the new login.
  app.standIn.faults.set({ path, kind: 'unauthorised', times: 1 });
  await open('PaymentInterstitial');
  await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
  await logIn(app, MEERA);
  await endsAt(app, 'CheckoutPayment');
});

test('a product that a short answer has only counted is known before the payment', async () => {
  const app = await goShopping();
  await run(app, () => onAddToCartV2({ product: { sku: 'ZV1010' }, isMiniCart: true }));
  await open('PaymentInterstitial');
  await endsAt(app, 'CheckoutPayment');
  // ZV1001 comes from the setup and ZV1010 from the short answer; a cart that knew only the count
  // would not list both.
  expect(useCartStore.getState().cart.products).toHaveLength(2);
});

test.each([
  [PAGE, 'empty'],
  [BOOK, 'failing'],
  [CART, 'dropped'],
] as const)('when %s is %s, the customer is told, and can have it alone asked for again', async (path, kind) => {
  const app = await goShopping();
  app.standIn.faults.set({ path, kind });
  await open('PaymentInterstitial', { forceFetchCart: true });
  await screen.findByText(FAILURE);
  // Ten seconds without a second request show that nothing is retried until the customer presses
  // Refresh.
  await app.pass(10_000);
  expect(asked(app, path)).toHaveLength(1);

  app.standIn.faults.clear();
  await fireEvent.press(screen.getByText('Refresh'));
  await endsAt(app, 'CheckoutPayment');
  // With the book failing, for example, it is asked for twice, and the payment page and the cart
  // once each.
  for (const it of [PAGE, BOOK, CART]) expect(asked(app, it)).toHaveLength(it === path ? 2 : 1);
});

test('addresses without a selection lead to the payment page, with the first one selected', async () => {
  const app = await goShopping();
  await run(app, getAddresses);
  // An empty id is in no address list, so the next step is to select the first address.
  await act(async () => useAddressStore.getState().updateSelectedAddressId(''));
  // Else the book would tell that the address is selected.
  for (const path of [SELECTION, BOOK]) app.standIn.faults.set({ path, kind: 'failing', times: 1 });
  await open('PaymentInterstitial');
  await fireEvent.press(await screen.findByText('Refresh'));
  await endsAt(app, 'CheckoutPayment');
  // The same address twice: the first attempt fails, and Refresh repeats it.
  expect(asked(app, SELECTION).map(({ body }) => body)).toEqual([{ addressId: '88121' }, { addressId: '88121' }]);
});

test('cards that can’t be had hold nobody up and are asked for at the next visit, and the next customer finds none', async () => {
  const app = await goShopping();
  app.standIn.faults.set({ path: CARDS, kind: 'failing', times: 1 });
  // The first visit meets the fault and ends with an empty list, the second gets two cards. Both
  // reach the payment.
  for (const count of [0, 2]) {
    await open('PaymentInterstitial');
    await endsAt(app, 'CheckoutPayment');
    expect(useSavedCardsStore.getState().cards).toHaveLength(count);
    await open('Root');
  }

  await run(app, logoutUser);
  // Null, unlike an empty list, means not asked for yet, so nothing of the last customer is left
  // to show.
  expect([useSavedCardsStore.getState().cards, usePaymentJsonStore.getState().paymentJson]).toEqual([null, null]);
  await logIn(app, TARA);
  await open('PaymentInterstitial');
  await app.until(() => expect(app.route()?.name).toBe('CheckoutAddressNew'));
  // Waited for separately, because an empty address book leads to the form even while other
  // fetches are running.
  await app.until(() => expect(useSavedCardsStore.getState().cards).toEqual([]));
});

test('what the lenders have said of a top-up doesn’t count for the order', async () => {
  const app = await goShopping();
  // Undefined as long as no eligibility is known, which passes neither of the checks below.
  const mayPayLater = () => usePaymentEligibilityStore.getState().eligibilityData?.simplData.isSimplBnplEligible;
  await open('PaymentInterstitial');
  await endsAt(app, 'CheckoutPayment');
  await open('WalletPayments', { amount: 20_000 });
  await app.until(() => expect(mayPayLater()).toBe(false));

  await open('PaymentInterstitial');
  // Looks at the top route only, since the screens opened before may still lie beneath it.
  await app.until(() => expect(app.route()?.name).toBe('CheckoutPayment'));
  expect(mayPayLater()).toBe(true);
});

test('after an hour in the background the ways to pay are asked for anew', async () => {
  const app = await goShopping();
  // Slow cards hold the interstitial open while the payment page's answer is already in, so the
  // app can go to the background between the two.
  app.standIn.faults.set({ path: CARDS, kind: 'slow', delay: 3000 });
  await open('PaymentInterstitial');
  await app.until(() => expect(usePaymentJsonStore.getState().paymentJson).not.toBeNull());
  await app.turn('background');
  // 3,600,000 ms is one hour.
  jest.setSystemTime(Date.now() + 3_600_000);
  await app.turn('active');
  await endsAt(app, 'CheckoutPayment');
  // One request before the background and one after it.
  expect(asked(app, PAGE)).toHaveLength(2);
});

test('a screen that has opened above the interstitial is not replaced', async () => {
  const app = await goShopping();
  app.standIn.faults.set({ path: PAGE, kind: 'slow', delay: 3000 });
  await open('PaymentInterstitial');
  await app.pass(1000);
  await open('ContactSync');
  // 1000 and 5000 ms add up to more than the 3000 of the slow answer, so it arrives while the
  // other screen is on top.
  await app.pass(5000);
  expect(app.stack()).toEqual(['Root', 'PaymentInterstitial', 'ContactSync']);
  // Once it is on top again, the interstitial takes the step that it had held back.
  await act(async () => navigationRef.goBack());
  await endsAt(app, 'CheckoutPayment');
});

test('a guest goes through the login, and never sees the address form while the book is on its way', async () => {
  const app = await goShopping(null, 'ZV1010');
  app.standIn.faults.set({ path: BOOK, kind: 'slow', delay: 2000 });
  await open('PaymentInterstitial');
  await fireEvent.changeText(await screen.findByTestId('phoneNumber'), MEERA.phoneNumber);
  await fireEvent.press(screen.getByText('Get OTP'));
  await fireEvent.changeText(await screen.findByTestId('otp'), ONE_TIME_PASSWORD);
  await endsAt(app, 'CheckoutPayment');
  // `fromScreen` shows that the way led through the checkout interstitial, and the appointment is
  // available because the product needs a prescription and the customer is now logged in.
  expect(app.route()?.params).toMatchObject({ fromScreen: 'CheckoutInterstitial', appointmentAvailable: true });
  // Two interstitials are passed, yet the book is fetched once.
  expect(asked(app, BOOK)).toHaveLength(1);
  expect(asked(app, '/portal/consult/check-prescription').map(({ body }) => body)).toEqual([
    { categories: ['is_hc'], language: '' },
  ]);
});

describe('filling the cart', () => {
  // Pairs of SKU and quantity, in the order of the cart.
  const quantities = () => useCartStore.getState().cart.products.map(({ item, quantity }) => [item.sku, quantity]);

  test('a link brings its products, their quantities and its coupon', async () => {
    const app = await mountApp();
    app.standIn.faults.set({ path: '/portal/cart/multi-product-atc', kind: 'slow', delay: 3000 });
    // One quantity for two products: the first gets the 2, the second falls back to 1.
    await app.openLink('zorvan://?add-to-cart=ZV1001,ZV1002&quantity=2&coupon=CARE10');
    await app.pass(2000);
    expect(app.route()?.name).toBe('ATCInterstitial');
    await endsAt(app, 'Cart');
    expect(quantities()).toEqual([
      ['ZV1001', 2],
      ['ZV1002', 1],
    ]);
    expect(useCartStore.getState().cart.appliedDiscount.discount?.coupon).toEqual({ isApplied: true, value: 'CARE10' });
  });

  test.each([
    'targetRoute=ATCInterstitial',
    'targetRoute=Root&nestedScreen=ATCInterstitial',
    'targetRoute=Root&screen=ATCInterstitial',
  ])('the action and the emptying that a link with %s asks for do nothing', async (target) => {
    // ZV1001 is put in beforehand, so an emptying would show.
    const app = await goShopping();
    await app.openLink(`zorvan://?isGeneric=true&${target}&action=ORDERS&emptyCart=true&source=Mail`);
    await endsAt(app, 'Cart');
    expect(app.route()?.params).toEqual({ analyticsSource: 'Mail' });
    // Fetched anew, so that the check covers the cart that the back end holds and not just the
    // store.
    await run(app, fetchCart);
    expect(quantities()).toEqual([['ZV1001', 1]]);
  });

  test('an action that opens no screen ends on the cart', async () => {
    const app = await goShopping();
    await open('ATCInterstitial', { products: { ZV1002: 1 }, action: 'OF_A_LATER_VERSION' });
    await endsAt(app, 'Cart');
    expect(quantities()).toContainEqual(['ZV1002', 1]);
  });

  test('the app’s own action follows a failed add too, and the way back ends on no skeleton', async () => {
    const app = await goShopping();
    app.standIn.faults.set({ path: '/portal/cart/multi-product-atc', kind: 'failing' });
    await open('ATCInterstitial', { products: { ZV1002: 1 }, emptyCart: true, action: 'OPEN_CART' });
    // Only the route's name is compared; the action may have left other screens below, and the way
    // back is checked further down.
    await app.until(() => expect(app.route()?.name).toBe('Cart'));
    // Opened by the app itself, the screen does pass the emptying on, unlike when a link asks for
    // it.
    expect(asked(app, '/portal/cart/multi-product-atc')).toMatchObject([{ body: { emptyCart: true } }]);
    await act(async () => navigationRef.goBack());
    await app.until(() => expect(app.stack()).toEqual(['Root']));
  });
});
