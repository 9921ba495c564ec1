import { waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf } from '@testing/events';
import { createStandIn } from '@testing/standIn';

import { BRAND_CONFIG } from '@/config/brand';
import { fetchResource } from '@/core/http';
import { anyRecord } from '@/core/shape';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { type IToast, mountToastHost } from '@/core/toast';
import { announceCustomer, resetCustomer } from '@/session/customer';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import {
  applyDiscount,
  fetchCart,
  fetchMiniCart,
  multiAddAtc,
  onAddToCartV2,
  onMultiUpdateCartV2,
  openCart,
  removeFromCart,
  startCart,
  useCartStore,
} from '.';
import { readCart } from './cartRecord';
import { AT_REST } from './useCartStore';

const SERUM = { sku: 'ZV1001' };
const SOAP = { sku: 'ZV1002' };
const UNHEARD = 'We had no answer. Please look into your cart before you try again.';

const standIn = createStandIn();
/**
 * Runs once a request has ended, well or badly, but before its caller hears of it. A test can so
 * slip in a step between the answer and its handling.
 */
const whileUnderWay = jest.fn();
const toasts: string[] = [];
mountToastHost({ show: ({ type, text1 }: IToast) => void toasts.push(`${type} ${text1}`) });
startCart();

const store = () => useCartStore.getState();
const cartId = () => ProtectedStorageAsync.getItem('cart-id');

beforeAll(() => {
  // What an answer was lost to is asked for until it is known.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    fetch: (...request) => standIn.fetch(...request).finally(whileUnderWay),
  });
});

/**
 * Faults go first, or the fetch that supplies the expected cart could itself fail or lag. The
 * stored cart id has to agree with the store as well.
 */
async function expectToEqualBackEnd(): Promise<void> {
  standIn.faults.clear();
  const { data } = await fetchResource('cart/V2');
  expect(store()).toMatchObject({ ...AT_REST, cart: readCart(anyRecord(data)!) });
  expect(await cartId()).toBe(store().cart.id);
}

// The two logs are emptied last, so that nothing the reset sends or shows is counted in the test.
beforeEach(async () => {
  standIn.faults.clear();
  await resetCustomer();
  await ProtectedStorageAsync.clearAll();
  standIn.requests.length = 0;
  toasts.length = 0;
});

test('changes run one after another, and a guest who has no cart yet gets a single one', async () => {
  const adding = [
    onAddToCartV2({ product: SERUM }),
    onAddToCartV2({ product: SOAP }),
    removeFromCart({ product: SERUM }),
  ];
  expect(store()).toMatchObject({ isCartUpdating: true });
  expect(await adding[0]).toBe(true);
  // The first change is done while the other two still wait, hence one item in a cart that is
  // still updating.
  expect(store()).toMatchObject({ isCartUpdating: true, cart: { totalItems: 1 } });
  expect(await Promise.all(adding)).toEqual([true, true, true]);
  expect(store().cart.products).toMatchObject([{ item: SOAP, quantity: 1 }]);
  await expectToEqualBackEnd();
});

test('a line that a change leaves alone stays the same object, so that nobody draws it anew', async () => {
  await onAddToCartV2({ product: SERUM });
  const [serum] = store().cart.products;
  await onAddToCartV2({ product: SOAP });
  expect(store().cart.products).toMatchObject([{ item: SERUM }, { item: SOAP }]);
  // `toBe` compares identity; an equal copy would pass the check above, yet make a memoized line
  // render again.
  expect(store().cart.products[0]).toBe(serum);
});

test('several products change in one step', async () => {
  await onAddToCartV2({ product: SERUM });
  const changing = onMultiUpdateCartV2({
    items: [
      { action: 'add', quantity: 2, product: SOAP },
      { action: 'update', quantity: 0, product: SERUM },
    ],
  });
  // Looked at before the change is awaited, while it is under way. A change of several products
  // fills the list and leaves the single field blank.
  expect(store()).toMatchObject({ itemBeingUpdated: '', itemsBeingUpdated: [SOAP.sku, SERUM.sku] });
  expect(await changing).toBe(true);
  // A quantity of 0 takes the serum's line out, so 1 serum and 2 added soaps end as 2 items on one
  // line.
  expect(store().cart).toMatchObject({ totalItems: 2, products: [{ item: SOAP, quantity: 2 }] });
  await expectToEqualBackEnd();

  // From here the log shows just what an empty change sends, which is nothing, though it resolves
  // to true.
  standIn.requests.length = 0;
  expect(await onMultiUpdateCartV2({ items: [] })).toBe(true);
  expect(standIn.requests).toEqual([]);
});

test('a discount holds until it is taken back, and one that is refused takes away no other', async () => {
  await multiAddAtc({ products: { [SERUM.sku]: 2 } });
  const coupon = () => store().cart.appliedDiscount.discount?.coupon;
  const applying = applyDiscount({ isApply: true, value: 'CARE10' });
  expect(store()).toMatchObject({ isDiscountBeingUpdated: true });
  expect(await applying).toBe(true);
  expect(toasts).toEqual([]);
  // The refusal brings one toast, and the code applied before it stays.
  expect(await applyDiscount({ isApply: true, value: 'SUMMER25' })).toBe(false);
  expect(toasts).toEqual(['bad This coupon has expired.']);
  expect(coupon()).toEqual({ isApplied: true, value: 'CARE10' });
  await expectToEqualBackEnd();

  expect(await applyDiscount({ isApply: false, value: 'CARE10' })).toBe(true);
  expect(coupon()).toMatchObject({ isApplied: false });
  await expectToEqualBackEnd();
});

test('the short form changes only the count, and asks nothing for somebody without a cart', async () => {
  // With no cart there is nothing to count, so the call succeeds without a request and still marks
  // the cart as loaded.
  expect(await fetchCart(true)).toBe(true);
  expect(standIn.requests).toEqual([]);
  expect(store()).toMatchObject({ ...AT_REST, isInitialCartLoaded: true });

  await onAddToCartV2({ product: SERUM });
  const { id, products } = store().cart;
  // A wrong count is planted, so that its return to 1 shows that the short answer was used.
  useCartStore.setState({ cart: { ...store().cart, totalItems: 5 } });
  expect(await fetchCart(true)).toBe(true);
  expect(store().cart).toMatchObject({ id, products, totalItems: 1 });
  expect(await cartId()).toBe(id);

  await removeFromCart({ product: SERUM });
  // Planted again, as the true count is now 0, which must replace the 5 and not pass for a missing
  // value.
  useCartStore.setState({ cart: { ...store().cart, totalItems: 5 } });
  await fetchMiniCart();
  expect(store().cart.totalItems).toBe(0);
});

test('the cart page finds all that events tell of the cart, also right after an answer in short', async () => {
  await onAddToCartV2({ product: SERUM });
  // The short fetch goes in between, so that `openCart` is tested right after an answer that
  // renews just the count.
  await fetchMiniCart();
  await openCart();
  analytics.trigger(EVENT_MAP.BUY_NOW_CLICKED, { product: SERUM });
  const { totalAmount } = store().cart;
  expect(await propertiesOf(EVENT_MAP.BUY_NOW_CLICKED)).toMatchObject([
    { 'Total Cart Items': 1, 'Total Cart amount': totalAmount },
  ]);
});

test.each([
  ['full', () => fetchCart()],
  ['short', fetchMiniCart],
])('a fetch in %s that fails is told, whatever the cart holds', async (_, fetch) => {
  // No product is added first, so the toast has to come for an empty cart too.
  standIn.faults.set({ path: '/portal/cart/V2', kind: 'failing', times: 1 });
  expect(await fetch()).toBe(false);
  expect(toasts).toEqual(['bad Something went wrong please try again!']);
});

describe('a change that fails leaves the cart as the back end holds it, and the customer hears of it once', () => {
  const add = () => onAddToCartV2({ product: SERUM });

  // The refused row sets no fault and gets a message of its own. In the other three the customer
  // can't know whether the change was made, so they share the text that sends them to their cart.
  test.each([
    ['refused', () => onAddToCartV2({ product: { sku: 'gone' } }), undefined, 'This product is no longer available.'],
    ['lost', add, 'dropped', UNHEARD],
    ['answered with an error', add, 'failing', UNHEARD],
    ['answered without a cart', add, 'empty', UNHEARD],
  ] as const)('%s', async (_, change, kind, message) => {
    // Added before the fault is set, so there is a line that the failed change must leave alone.
    await onAddToCartV2({ product: SOAP });
    toasts.length = 0;
    if (kind) standIn.faults.set({ path: '/portal/cart/V2', kind });
    expect(await change()).toBe(false);
    expect(toasts).toEqual([`bad ${message}`]);
    expect(store().cart.products).toMatchObject([{ item: SOAP }]);
    await expectToEqualBackEnd();
  });

  const IS_LATE = 'info This is taking longer than usual. We’ll tell you how it ends.';
  test.each([
    ['late', 'slow', [IS_LATE, 'good Your product is in the cart.']],
    ['never', 'lost', []],
  ] as const)('one that is made and %s confirmed is none: who tried again would have two', async (_, kind, told) => {
    await onAddToCartV2({ product: SOAP });
    toasts.length = 0;
    // The fault is limited to POST, so requests that look up the cart still get through. Its delay
    // of 50,000 ms ends within the 55,000 ms that the clock is moved on below.
    standIn.faults.set({ path: '/portal/cart/V2', method: 'POST', kind, delay: 50_000 });
    const adding = add();
    await jest.advanceTimersByTimeAsync(55_000);
    expect(await adding).toBe(true);
    expect(toasts).toEqual(told);
    // One soap and one serum make 2; an add that was sent and carried out twice would make 3.
    expect(store().cart.totalItems).toBe(2);
    await expectToEqualBackEnd();
  });
});

test.each([
  ['a cart', undefined],
  ['a failure', 'failing'],
] as const)('an emptied cart stays empty when %s comes late, and then works again', async (_, kind) => {
  await onAddToCartV2({ product: SERUM });
  toasts.length = 0;
  if (kind) standIn.faults.set({ path: '/portal/cart/V2', kind, times: 1 });
  // Empties the cart as soon as the next request has ended, so that its outcome arrives for a cart
  // that is already gone.
  whileUnderWay.mockImplementationOnce(store().resetCart);

  expect(await Promise.all([fetchCart(), fetchMiniCart()])).toEqual([false, false]);
  // The POST is the add from the start. The two fetches share a single GET, as the second gives up
  // without asking once the cart is emptied.
  expect(standIn.requests.map(({ method }) => method)).toEqual(['POST', 'GET']);
  expect(store()).toEqual({ ...useCartStore.getInitialState(), cartUi: 'B' });
  expect(toasts).toEqual([]);

  expect(await onAddToCartV2({ product: SOAP })).toBe(true);
  await expectToEqualBackEnd();
});

describe('a customer who leaves', () => {
  test('takes the cart along, and it comes back with them', async () => {
    await onAddToCartV2({ product: SERUM });
    // This empties the store alone, so the serum can come back from the back end when the customer
    // is announced.
    store().resetCart();
    await announceCustomer();
    expect(store()).toMatchObject({ isInitialCartLoaded: true, cart: { totalItems: 1 } });
    await resetCustomer();
    expect(store()).toEqual({ ...useCartStore.getInitialState(), cartUi: 'B' });
    expect(await cartId()).toBe('');
  });

  test('leaves nothing to the next one, who need not wait either', async () => {
    standIn.faults.set({ path: '/portal/cart/V2', kind: 'slow', delay: 300, times: 1 });
    const left = [onAddToCartV2({ product: SERUM }), onAddToCartV2({ product: SOAP })];
    // By now the first add is under way and the second still waits, so the reset meets a change in
    // each of these states.
    await waitFor(() => expect(standIn.requests).toHaveLength(1));
    await resetCustomer();

    expect(await onAddToCartV2({ product: SOAP })).toBe(true);
    const { cart } = store();
    expect(await Promise.all(left)).toEqual([false, false]);
    // The same object as before shows that the abandoned changes, now settled, haven't written to
    // the store.
    expect(store().cart).toBe(cart);
    expect(cart.products).toMatchObject([{ item: SOAP, quantity: 1 }]);
    // One request is the first customer's serum and the other the next one's soap, so the add that
    // was still waiting was never sent.
    expect(standIn.requests).toHaveLength(2);
    await expectToEqualBackEnd();
  });
});
