/*
 * Runs the cart operations against a fake back end and checks what each one sends, resolves to,
 * tells the customer, reports as an event and leaves in the store. A test sets `answer`, or
 * connects its own `fetch` with a queue of answers, then calls an operation and compares `asked`,
 * `toasts` and the events taken. Those recorders start afresh before each test, but nothing in
 * that step calls `resetCart`, so a test that depends on an empty cart resets it itself. Where
 * requests overlap, the moment at which `answer` is changed is part of the test.
 */
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { type IToast, mountToastHost } from '@/core/toast';
import { useUserAttributesStore } from '@/session/attribution';
import { EVENT_MAP } from '@/utils/analytics';

import {
  addOrderToCart,
  addPrescribedProducts,
  applyDiscount,
  fetchCart,
  fetchMiniCart,
  multiAddAtc,
  onAddToCartV2,
  onCouponDiscount,
  removeFromCart,
  updateCartItem,
  useCartStore,
} from '.';

const SERUM = { sku: 'ZV1001' };
/**
 * Carries the SKU of SERUM and the URL key that the sets of products are asked for by, so a cart
 * with this line holds what either kind of addition puts in.
 */
const LINE = { quantity: 1, item: { sku: 'ZV1001', urlKey: 'hair-serum' } };

/**
 * Read when a request is answered, not when the operation is called, so a new value also reaches
 * calls already waiting their turn.
 */
let answer: object;
const asked: [path: string, body: unknown][] = [];
const toasts: string[] = [];
mountToastHost({ show: ({ type, text1 }: IToast) => void toasts.push(`${type} ${text1}`) });

// What an answer was lost to is asked for until it is known.
beforeAll(() => jest.useFakeTimers({ advanceTimers: true, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));

beforeEach(() => {
  answer = { data: { id: 'basket', totalItems: 1 } };
  // Emptied in place, because the `fetch` and the toast host hold on to these very arrays.
  asked.length = 0;
  toasts.length = 0;
  useUserAttributesStore.setState({ utmSource: '' });
  connectCore({
    clientDomain: 'https://api.example/',
    fetch: async (input, init) => {
      const request = new Request(input, init);
      const body = await request.text();
      // A request without a body is kept as '', which JSON.parse would throw on.
      asked.push([request.url.replace('https://api.example/', ''), body && JSON.parse(body)]);
      return Response.json(answer);
    },
  });
});

const line = (action: string, qty: number) => ({ cartItems: [{ action, qty, sku: SERUM.sku }] });

// Comparing the whole of `asked` also proves that one request was enough. Removing a product is an
// "update" to 0, whereas "remove" takes away one piece, the default quantity.
test.each<[string, () => Promise<boolean>, string, object]>([
  ['one more', () => onAddToCartV2({ product: SERUM }), 'cart/V2', line('add', 1)],
  ['one less', () => updateCartItem({ action: 'remove', product: SERUM }), 'cart/V2', line('remove', 1)],
  ['none', () => removeFromCart({ product: SERUM }), 'cart/V2', line('update', 0)],
  [
    'a purchase that passes by the cart page',
    () => onAddToCartV2({ product: SERUM, isMiniCart: true, isOneClickCheckout: 1 }),
    'cart/V2?minicart=true&oneClickCheckout=1',
    line('add', 1),
  ],
  [
    'a set of products',
    () => multiAddAtc({ products: { 'hair-serum': 2 } }),
    'cart/multi-product-atc',
    { products: { 'hair-serum': 2 }, doctor: false, coupon: '', emptyCart: false },
  ],
  [
    'a coupon',
    () => applyDiscount({ isApply: true, value: 'HAIR10' }),
    'cart/apply-discount',
    { type: 'coupon', value: 'HAIR10' },
  ],
  [
    'the wallet no more',
    () => onCouponDiscount('wallet', false, '250'),
    'cart/remove-discount',
    { type: 'wallet', value: '250' },
  ],
])('%s', async (_, change, path, body) => {
  expect(await change()).toBe(true);
  expect(asked).toEqual([[path, body]]);
});

// A raw campaign and one that is already encoded must give the same address, so "%26" may not turn
// into "%2526". Half a surrogate pair, on which encodeURIComponent throws, becomes U+FFFD,
// "%EF%BF%BD".
test.each([
  ['a&b c', 'cart/V2?utm_source=a%26b%20c&minicart=true'],
  ['a%26b%20c', 'cart/V2?utm_source=a%26b%20c&minicart=true'],
  ['cut \uD83D', 'cart/V2?utm_source=cut%20%EF%BF%BD&minicart=true'],
])('the campaign %j stays one value of the address', async (utmSource, path) => {
  useUserAttributesStore.setState({ utmSource });
  expect(await fetchMiniCart()).toBe(true);
  expect(asked).toEqual([[path, '']]);
});

// JSON drops an undefined field, so the cases are a missing, a null and an empty id. `readCart`
// leaves out an id that isn't filled, and the stored one stays. `cartCount` 3 becomes
// `totalItems`.
test.each([undefined, null, ''])('the basket of a guest is not lost to an answer with the id %j', async (id) => {
  await onAddToCartV2({ product: SERUM });
  answer = { data: { id, products: null, cartCount: 3 } };
  await onAddToCartV2({ product: SERUM });
  expect(useCartStore.getState().cart).toMatchObject({ id: 'basket', totalItems: 3, products: [] });
  expect(await ProtectedStorageAsync.getItem('cart-id')).toBe('basket');
});

test.each([
  ['a success', { message: 'Added', data: {} }, ['good Added'], undefined],
  ['a refusal', { isError: true, message: 'Sold out', data: {} }, ['bad Sold out'], 'Sold out'],
  ['a refusal in the cart', { data: { isError: true, message: 'Sold out' } }, ['bad Sold out'], 'Sold out'],
])('%s is told once', async (_, given, told, error) => {
  answer = given;
  expect(await onAddToCartV2({ product: SERUM })).toBe(!error);
  expect(toasts).toEqual(told);
  // The lines are compared as a JSON string, so the order of the keys in `updateCartItem` matters
  // here.
  expect(await takeEvents()).toEqual(
    error ? [[EVENT_MAP.ADD_TO_CART_FAILED, { error, cartItems: '[{"action":"add","qty":1,"sku":"ZV1001"}]' }]] : [],
  );
});

test('a call that fails tells no reason, and is no refusal for the events', async () => {
  // The second answer serves a request that may follow the failed one.
  const answers = [Response.json({ isError: true, message: 'Bad request' }, { status: 400 }), Response.json(answer)];
  connectCore({ clientDomain: 'https://api.example/', fetch: async () => answers.shift()! });
  expect(await onAddToCartV2({ product: SERUM })).toBe(false);
  expect(toasts).toEqual(['bad Something went wrong please try again!']);
  expect(await takeEvents()).toEqual([]);
});

// `isError` is false, so only `couponRefusalIn` can find the refusal, in either of the two places.
test.each([
  { discountStatus: { coupon: { type: 'warning', label: 'Too small a cart' } } },
  { message: { type: 'warning', label: 'Too small a cart' } },
])('a coupon that is refused by the cart’s %j alone is told of', async (appliedDiscount) => {
  answer = { isError: false, message: 'OK', data: { appliedDiscount } };
  expect(await applyDiscount({ isApply: true, value: 'HAIR10' })).toBe(false);
  expect(toasts).toEqual(['bad Too small a cart']);
  // The same cart still carries the warning, but a change of the wallet doesn't look for a
  // coupon's refusal.
  expect(await onCouponDiscount('wallet', true, '250')).toBe(true);
});

test.each([
  ['an addition', () => onAddToCartV2({ product: SERUM })],
  ['an order that is repeated', () => addOrderToCart('7')],
])('the refusal of %s stays one when the cart has changed elsewhere', async (_, change) => {
  useCartStore.getState().resetCart();
  useCartStore.setState({ isInitialCartLoaded: true });
  // The cart that comes after the refusal holds the very product asked for, which must not pass
  // for a success.
  const answers = [{ isError: true, message: 'Sold out' }, { data: { products: [LINE] } }];
  connectCore({ clientDomain: 'https://api.example/', fetch: async () => Response.json(answers.shift()) });
  expect(await change()).toBe(false);
  expect(toasts).toEqual(['bad Sold out']);
});

test('an order that is in the cart again is no failure when the cart can’t be fetched', async () => {
  await fetchCart();
  // A reorder counts as accepted unless `success` is false, so an answer without data will do.
  const answers = [{ isError: false }, { isError: true, message: 'Try again' }];
  connectCore({ clientDomain: 'https://api.example/', fetch: async () => Response.json(answers.shift()) });
  expect(await addOrderToCart('7')).toBe(true);
  expect(toasts).toEqual([]);
});

// Stricter than a repeated order: without `success: true` the products count as not added, and the
// operation's own failure text is shown.
test.each([
  [{ success: true }, []],
  [{}, ['bad We could not add the prescribed products to your cart.']],
])('what a doctor has prescribed is in the cart only if the answer %j says so', async (data, told) => {
  answer = { data };
  expect(await addPrescribedProducts('7', true)).toBe(told.length === 0);
  expect(toasts).toEqual(told);
});

test('a set asked for again on its way is sent once, and with another coupon it is another wish', async () => {
  answer = { data: { products: [LINE] } };
  const coupons = ['', '', 'HAIR10'];
  // All three start before any is answered. The coupon is part of the wish's JSON text, so the
  // first two are one wish and the third is another.
  await Promise.all(coupons.map((coupon) => multiAddAtc({ products: { 'hair-serum': 2 }, coupon })));
  expect(asked.map(([, body]) => body)).toMatchObject([{ coupon: '' }, { coupon: 'HAIR10' }]);
});

test('what is added after an order that was lost on its way isn’t taken for that order', async () => {
  let pieces = 1;
  connectCore({
    clientDomain: 'https://api.example/',
    async fetch(input) {
      // Only the reorder is lost; the cart can still be fetched.
      if (new Request(input).url.endsWith('reorder')) throw new TypeError('The line has dropped.');
      return Response.json({ data: { totalItems: pieces, products: [{ ...LINE, quantity: pieces }] } });
    },
  });
  await fetchCart();
  expect(await addOrderToCart('7')).toBe(false);
  await jest.advanceTimersByTimeAsync(1000);
  // One piece more, from the set added next. The lost order also waits for more pieces, and must
  // still end in the toast that no answer came.
  pieces = 2;
  expect(await multiAddAtc({ products: { 'hair-serum': 1 } })).toBe(true);
  await jest.advanceTimersByTimeAsync(70_000);
  expect(toasts).toEqual([expect.stringMatching(/^bad We had no answer/)]);
});

test('a cart that was told in short, with null for the rest, keeps its lines and is asked for in full', async () => {
  useCartStore.getState().resetCart();
  // A count of '0' gives way to `totalItems`, so '1' is read as 1.
  answer = { data: { cartCount: '0', totalItems: '1', products: [LINE] } };
  await fetchCart();
  expect(useCartStore.getState().cart.totalItems).toBe(1);
  asked.length = 0;
  answer = { data: { cartCount: 2, products: null } };
  const adding = onAddToCartV2({ product: SERUM, isMiniCart: true });
  // Started before the addition is answered, so it has to wait its turn.
  const fetching = fetchMiniCart();
  await adding;
  expect(useCartStore.getState().cart).toMatchObject({ totalItems: 2, products: [LINE] });
  answer = { data: { totalItems: 2, products: [{ ...LINE, quantity: 2 }] } };
  await fetching;
  // Between the addition and the small cart comes a request for the full cart, as the short answer
  // had left out the lines.
  expect(asked.map(([path]) => path)).toEqual(['cart/V2?minicart=true', 'cart/V2', 'cart/V2?minicart=true']);
  expect(useCartStore.getState().cart).toMatchObject({ totalItems: 2, products: [{ quantity: 2 }] });
});

test('events tell of what was added', async () => {
  const origin = { source: 'ATC BottomSheet', baseProductUrlKey: 'hair-oil' };
  await onAddToCartV2({ product: SERUM, ...origin, shouldTriggerEvent: true });
  expect(await takeEvents()).toMatchObject([
    [EVENT_MAP.ADD_TO_CART_CLICK, { 'SKU Code': SERUM.sku, source: 'ATC BottomSheet', basePdpId: 'hair-oil' }],
  ]);

  // One line in the kit and two beside it: the quantities '1' show that the kit's lines are the
  // ones reported.
  answer = { data: { byokProducts: { products: [LINE] }, products: [LINE, LINE] } };
  await multiAddAtc({ source: 'BYOK' });
  expect(await takeEvents()).toMatchObject([[EVENT_MAP.MULTI_ADD_TO_CART, { Quantities: '1', Source: 'BYOK' }]]);
  // The refusal brings lines along, yet nothing was added, so no event may follow.
  answer = { isError: true, message: 'Sold out', data: { products: [LINE] } };
  await multiAddAtc({ source: 'BYOK' });
  expect(await takeEvents()).toEqual([]);
});

// An empty kit is still a list, so it is the length that decides whether the cart's own products
// are named.
test.each([
  ['a kit', { byokProducts: { products: [LINE, LINE] }, products: [LINE] }, '1,1'],
  ['products beside an empty kit', { byokProducts: { products: [] }, products: [LINE] }, '1'],
])('the event of several products names %s', async (_, data, quantities) => {
  answer = { data };
  await multiAddAtc({ source: 'BYOK' });
  expect((await takeEvents()).at(-1)).toEqual([
    'Multi Add To Cart',
    expect.objectContaining({ Quantities: quantities }),
  ]);
});
