import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createPhone } from '@testing/phone';

import { navigationRef } from '@/core/navigation/navigationRef';
import { fetchMiniCart, onAddToCartV2, useCartStore } from '@/stores/cart';

import { MEERA } from '../../../backend/data/people.ts';
import { handleCouponDiscount } from './CartScreen/offerControls';

const CART = '/portal/cart/V2';
const SORRY = 'Something went wrong please try again!';
const OIL = { sku: 'ZV1006', urlKey: 'onion-hair-oil' };
const SHAMPOO = { sku: 'ZV1001', urlKey: 'onion-shampoo' };

const goBack = () => act(async () => navigationRef.goBack());

/**
 * `void` drops the promise, so `act` doesn't wait for the answer and a test can go on while it is
 * still out. The 500 after it give a prompt answer time to arrive.
 */
async function add(app: MountedApp, addition: Parameters<typeof onAddToCartV2>[0]): Promise<void> {
  await act(async () => void onAddToCartV2(addition));
  await app.pass(500);
}

/** What the back end has, by SKU. */
async function askForLines({ standIn }: MountedApp): Promise<Record<string, number>> {
  // Without this, a fault left on the cart's path could slow or lose the reading itself. No fault
  // is left afterwards, so a test asks for the lines as its last step.
  standIn.faults.clear();
  const phone = createPhone(standIn);
  await phone.logIn(MEERA.phoneNumber);
  const { data } = await phone.ask('GET', 'cart/V2');
  const lines = data?.products as { quantity: number; item: { sku: string } }[];
  // Two lines of one SKU would leave the quantity of the last alone, since a later entry replaces
  // an earlier one with the same key.
  return Object.fromEntries(lines.map(({ quantity, item }) => [item.sku, quantity]));
}

async function openProduct(app: MountedApp, { urlKey }: { urlKey: string }): Promise<void> {
  await openScreen('ProductPage', { urlKey });
  await app.until(() => screen.getByTestId('addToCart'));
  await app.pass(500);
}

test('a product on its way into the cart isn’t offered again when another one follows it', async () => {
  const app = await mountApp({ customer: MEERA });
  await openProduct(app, OIL);
  // The oil's addition is held for 20 000, so it is still out when the shampoo's is asked for and
  // when the customer comes back to the oil.
  app.standIn.faults.set({ path: CART, method: 'POST', kind: 'slow', delay: 20_000, times: 1 });
  await fireEvent.press(screen.getByTestId('addToCart'));
  await openProduct(app, SHAMPOO);
  await fireEvent.press(screen.getByTestId('addToCart'));
  await goBack();
  await app.pass(500);
  expect(screen.getByTestId('addToCart')).toBeBusy();
  // This press has to come to nothing: if it added once more, the back end would have 2 of the oil
  // and not 1.
  await fireEvent.press(screen.getByTestId('addToCart'));
  await app.pass(60_000);
  expect(await askForLines(app)).toEqual({ [OIL.sku]: 1, [SHAMPOO.sku]: 1 });
});

test('while the back end takes long for a step, no line takes another, and none is kept for later', async () => {
  const app = await mountApp({ customer: MEERA });
  for (const product of [OIL, SHAMPOO]) await add(app, { product });
  await openScreen('Cart');
  await app.until(() => screen.getByText('Place Order'));
  app.standIn.faults.set({ path: CART, method: 'POST', kind: 'slow', delay: 20_000, times: 1 });
  const [first, second] = screen.getAllByLabelText('Increase quantity');
  // Awaited itself, a press would wait for its answer.
  for (const button of [first, first, second, second]) await act(async () => void fireEvent.press(button!));
  // Four presses on two lines, and one spinner: the second line hasn't begun a step of its own
  // while the first one's is out.
  expect(screen.getAllByLabelText('Updating')).toHaveLength(1);
  await app.pass(30_000);
  // The only press that may count for the second line. Had one of the earlier two been kept for
  // later, its quantity would be 3 in the end and not 2.
  await act(async () => void fireEvent.press(second!));
  await app.pass(1000);
  expect(await askForLines(app)).toEqual({ [OIL.sku]: 2, [SHAMPOO.sku]: 2 });
});

test('a coupon that takes long holds nobody on the cart, and the latest one picked stands', async () => {
  const app = await mountApp({ customer: MEERA });
  await add(app, { product: SHAMPOO, quantity: 3 });
  await openScreen('Cart');
  await app.until(() => screen.getByText('Place Order'));
  // The answer for CARE10 is due at 15 000. The modal is up at 1000 and has to be gone at 9000, so
  // the customer is let go before the answer is there.
  app.standIn.faults.set({ path: '/portal/cart/apply-discount', kind: 'slow', delay: 15_000, times: 1 });
  await act(async () => handleCouponDiscount(true, 'CARE10'));
  await app.pass(1000);
  expect(screen.getByTestId('modal')).toBeOnTheScreen();
  await app.pass(8000);
  expect(screen.queryByTestId('modal')).toBeNull();
  for (const code of ['CARE50', 'CARE50']) await act(async () => handleCouponDiscount(true, code));
  // This leads to 19 000, past the late answer for CARE10, which mustn't take the place of CARE50.
  await app.pass(10_000);
  expect(screen.getByText("'CARE50' applied")).toBeOnTheScreen();
  // Three picks make two requests: the second pick of CARE50 sends none of its own.
  expect(app.standIn.requests.filter(({ path }) => path.endsWith('apply-discount'))).toHaveLength(2);
});

test('why a product can’t be added is told before the cart is looked up', async () => {
  const app = await mountApp({ customer: MEERA });
  await openProduct(app, OIL);
  const { fetch } = app.standIn;
  // An addition is refused at once by this wrapper, and everything else goes on to the `fetch`
  // taken out above. Taking it out first matters: a wrapper that read `app.standIn.fetch` when
  // called would call itself without end.
  app.standIn.fetch = async (input, init) => {
    const request = new Request(input, init);
    const isAddition = request.method === 'POST' && new URL(request.url).pathname === CART;
    return isAddition ? Response.json({ isError: true, message: 'We have run out of it.' }) : fetch(request);
  };
  app.standIn.faults.set({ path: CART, kind: 'slow', delay: 9000 });
  await act(async () => void fireEvent.press(screen.getByTestId('addToCart')));
  // Far short of the 9000 that the cart takes to answer, so the message can be there only if it is
  // shown from the refusal alone.
  await app.pass(1000);
  expect(screen.getByText('We have run out of it.')).toBeOnTheScreen();
});

test('an addition that was made isn’t called failed for want of the lines before it', async () => {
  const app = await mountApp({ customer: MEERA });
  await add(app, { product: SHAMPOO, isMiniCart: true });
  app.standIn.faults.set({ path: CART, method: 'POST', kind: 'lost', times: 1 });
  await add(app, { product: OIL });
  await app.pass(1000);
  // The pattern also matches the text of `SORRY`, and `queryByText` gives null where `getByText`
  // would throw.
  expect(screen.queryByText(/went wrong/)).toBeNull();
});

test('who goes back from a long wait and asks for the same products again gets them once', async () => {
  const app = await mountApp({ customer: MEERA });
  // Only one request is held. A second one, sent after going back, would be answered promptly and
  // could add both products again, which would show as 2 and 2 below.
  app.standIn.faults.set({ path: '/portal/cart/multi-product-atc', kind: 'slow', delay: 12_000, times: 1 });
  const ask = () => openScreen('ATCInterstitial', { products: { [OIL.urlKey]: 1, [SHAMPOO.urlKey]: 1 } });
  await ask();
  await app.pass(3000);
  await goBack();
  await ask();
  await app.pass(20_000);
  expect(app.route()?.name).toBe('Cart');
  expect(await askForLines(app)).toEqual({ [OIL.sku]: 1, [SHAMPOO.sku]: 1 });
});

test('a cart that can’t be fetched is told of once, and asked for until it is known', async () => {
  const app = await mountApp({ customer: MEERA });
  await add(app, { product: SHAMPOO });
  await openScreen('Cart');
  await app.until(() => screen.getByText('Place Order'));
  await openProduct(app, OIL);

  // A second client of the same customer adds the oil, so the app's cart is one line behind until
  // it asks again.
  const phone = createPhone(app.standIn);
  await phone.logIn(MEERA.phoneNumber);
  await phone.ask('POST', 'cart/V2', { cartItems: [{ action: 'add', qty: 1, sku: OIL.sku }] });
  // With two requests dropped, the first repeat can fail as well, and the message still mustn't be
  // up when it is looked for 9000 later.
  app.standIn.faults.set({ path: CART, kind: 'dropped', times: 2 });
  await goBack();
  await app.until(() => screen.getByText(SORRY));
  await app.pass(9000);
  expect(screen.queryByText(SORRY)).toBeNull();
  await app.pass(51_000);
  expect(screen.getAllByTestId('cartProductName').length).toBe(2);
});

test('the payment page asks for no sum that it doesn’t know', async () => {
  const app = await mountApp({ customer: MEERA });
  await add(app, { product: OIL });
  await openScreen('PaymentInterstitial');
  await app.until(() => screen.getByTestId('section-WALLETS'));
  await app.pass(1000);
  // Neither fault has `times`, so both hold until `clear()`: the app can learn of the new cart
  // neither from the addition nor by asking for it.
  app.standIn.faults.set({ path: CART, method: 'POST', kind: 'lost' });
  app.standIn.faults.set({ path: CART, method: 'GET', kind: 'dropped' });
  await add(app, { product: SHAMPOO });
  await app.pass(20_000);
  await fireEvent.press(screen.getByTestId('method-CASH_ON_DELIVERY'));
  expect(screen.getByTestId('pay-CASH_ON_DELIVERY')).toBeBusy();
  app.standIn.faults.clear();
  await app.pass(60_000);
  expect(screen.getByTestId('pay-CASH_ON_DELIVERY')).not.toBeBusy();
  expect(useCartStore.getState().cart.totalItems).toBe(2);
});

test('a sum that is known can be paid, although the answer in short before it can’t be made up for', async () => {
  const app = await mountApp({ customer: MEERA });
  await add(app, { product: OIL });
  await openScreen('PaymentInterstitial');
  await app.until(() => screen.getByTestId('section-WALLETS'));
  await app.pass(1000);
  await fireEvent.press(screen.getByTestId('method-CASH_ON_DELIVERY'));
  // Set only once the short answer has come, so that it strikes the next request to the cart and
  // not `fetchMiniCart` itself.
  const failNext = () => app.standIn.faults.set({ path: CART, kind: 'failing', times: 1 });
  await act(async () => void fetchMiniCart().then(failNext));
  await app.pass(1000);
  // The last request wasn't the short one, so a fuller one did follow and was the one to fail. The
  // button must be free all the same.
  expect(app.standIn.requests.filter(({ path }) => path === CART).at(-1)?.url).not.toMatch(/minicart/);
  expect(screen.getByTestId('pay-CASH_ON_DELIVERY')).not.toBeBusy();
});
