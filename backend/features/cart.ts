import { isPlainObject } from 'es-toolkit';
import type { Context } from 'hono';

import { ok, refuse } from '../answers.ts';
import type { Change, Quantities } from '../cart/basket.ts';
import { changeBasket, isChange, joinBaskets, linesOf } from '../cart/basket.ts';
import { billOf } from '../cart/bill.ts';
import type { Cart } from '../cart/cartRecord.ts';
import { cartRecord } from '../cart/cartRecord.ts';
import { newCustomers } from '../customers.ts';
import type { Person } from '../data/people.ts';
import { MEERA } from '../data/people.ts';
import { GIFTS, PRODUCTS } from '../data/products.ts';
import { record, textOf } from '../requests.ts';
import type { Feature } from '../site.ts';

interface OwnedCart extends Cart {
  /** A guest's cart has none. */
  owner?: Person;
}

export const cart: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const catalogue = new Map(PRODUCTS[brand].map((product) => [product.sku, product]));
  const skus = new Map(PRODUCTS[brand].map(({ urlKey, sku }) => [urlKey, sku]));
  const carts = new Map<string, OwnedCart>();
  const orders = new Map([
    [`${brand}100245`, { owner: MEERA.id, skus: PRODUCTS[brand].slice(0, 2).map((it) => it.sku) }],
  ]);

  function newCart(owner?: Person): OwnedCart {
    const made: OwnedCart = { id: crypto.randomUUID(), owner, basket: new Map(), coupon: '', walletPoints: 0 };
    carts.set(made.id, made);
    return made;
  }

  /** The guest's own, or the customer's, which takes in what was put into the basket before the login. */
  function cartOf(c: Context): OwnedCart {
    const customer = customers.whoAsks(c);
    const held = carts.get(c.req.header('cartid') ?? '');
    const guestCart = held?.owner ? undefined : held;
    if (!customer) return guestCart ?? newCart();

    const own = [...carts.values()].find(({ owner }) => owner === customer) ?? newCart(customer);
    if (guestCart) {
      own.basket = joinBaskets(own.basket, guestCart.basket, catalogue);
      own.coupon ||= guestCart.coupon;
      carts.delete(guestCart.id);
    }
    return own;
  }

  function show(c: Context, shown: OwnedCart) {
    const balance = shown.owner?.walletPoints ?? 0;
    const { origin } = new URL(c.req.url);
    const whole = cartRecord(shown, { catalogue, gift: GIFTS[brand], balance, origin });
    if (c.req.query('minicart') !== 'true') return whole;
    // Without the id, a guest whose first product is answered in short would lose the cart.
    return { id: whole.id, cartCount: whole.totalItems, widgetData: {} };
  }

  /** The app takes in the cart of a refusal too. */
  const answer = (c: Context, shown: OwnedCart, refusal: string) =>
    refusal ? refuse(c, 200, refusal, show(c, shown)) : ok(c, show(c, shown));

  function change(changing: OwnedCart, changes: readonly Change[], basket: Quantities = changing.basket): string {
    const changed = changeBasket(basket, changes, catalogue);
    if (!changed.refusal) changing.basket = changed.basket;
    return changed.refusal;
  }

  function applyCoupon(using: OwnedCart, entered: string): string {
    const code = entered.toUpperCase();
    if (!code) return 'Please enter a coupon code.';
    const lines = linesOf(using.basket, catalogue);
    const { couponRefusal } = billOf(lines, code);
    // One that works isn't lost to one that doesn't.
    if (!couponRefusal || billOf(lines, using.coupon).couponDiscount === 0) using.coupon = code;
    return couponRefusal;
  }

  function applyWallet(using: OwnedCart, points: string): string {
    if (!using.owner) return 'Please log in to use your wallet.';
    if (!(Number(points) > 0) || using.owner.walletPoints === 0) return 'Your wallet is empty.';
    using.walletPoints = Math.floor(Number(points));
    return '';
  }

  api.get('/cart/V2', (c) => answer(c, cartOf(c), ''));

  api.post('/cart/V2', record, (c) => {
    const { cartItems } = c.req.valid('json');
    if (!Array.isArray(cartItems) || !cartItems.every(isChange)) return refuse(c, 400, 'This is no change of a cart.');
    const changing = cartOf(c);
    return answer(c, changing, change(changing, cartItems));
  });

  /* Links and kits name products by SKU or URL key, and may tell quantities as texts. */
  api.post('/cart/multi-product-atc', record, (c) => {
    const { products, coupon, emptyCart } = c.req.valid('json');
    const additions = Object.entries(isPlainObject(products) ? products : {}).map(([key, quantity]) => ({
      action: 'add',
      qty: Number(quantity),
      sku: skus.get(key) ?? key,
    }));
    if (!additions.every(isChange)) return refuse(c, 400, 'This is no set of products.');
    const filling = cartOf(c);
    const refusal = change(filling, additions, emptyCart === true ? new Map() : undefined);
    // The products stay when only the coupon is refused; the cart tells of it.
    if (!refusal && textOf(coupon)) applyCoupon(filling, textOf(coupon));
    return answer(c, filling, refusal);
  });

  api.post('/cart/apply-discount', record, (c) => {
    const { type, value } = c.req.valid('json');
    const using = cartOf(c);
    if (type === 'coupon') return answer(c, using, applyCoupon(using, textOf(value)));
    if (type === 'wallet') return answer(c, using, applyWallet(using, textOf(value)));
    return refuse(c, 400, 'This is no discount.');
  });

  api.post('/cart/remove-discount', record, (c) => {
    const { type } = c.req.valid('json');
    const using = cartOf(c);
    if (type === 'coupon') using.coupon = '';
    else if (type === 'wallet') using.walletPoints = 0;
    else return refuse(c, 400, 'This is no discount.');
    return answer(c, using, '');
  });

  api.post('/cart/:orderId/reorder', customers.only, (c) => {
    const order = orders.get(c.req.param('orderId'));
    if (order?.owner !== c.get('customer').id) return refuse(c, 404, 'We could not find this order.');
    const additions = order.skus.map((sku) => ({ action: 'add' as const, qty: 1, sku }));
    const filling = cartOf(c);
    return answer(c, filling, change(filling, additions));
  });
};
