import { sum } from 'es-toolkit';
import type { Context } from 'hono';

import { ok, refuse } from '../answers.ts';
import { newCustomers } from '../customers.ts';
import type { Person } from '../data/people.ts';
import { MEERA } from '../data/people.ts';
import type { Product } from '../data/products.ts';
import { PRODUCTS } from '../data/products.ts';
import { record } from '../requests.ts';
import type { Feature } from '../site.ts';

interface Cart {
  id: string;
  /** A guest's cart has none. */
  owner?: Person;
  /** By SKU. */
  quantities: Map<string, number>;
}

interface Change {
  action: 'add' | 'remove' | 'update';
  qty: number;
  sku: string;
}

const LARGEST_QUANTITY = 10;

const rupees = (amount: number) => `₹${amount.toLocaleString('en-IN')}`;

const isChange = (value: unknown): value is Change => {
  const { action, qty, sku } = (value ?? {}) as Partial<Record<keyof Change, unknown>>;
  const isAction = action === 'add' || action === 'remove' || action === 'update';
  return isAction && typeof sku === 'string' && Number.isInteger(qty) && Number(qty) >= 0;
};

function quantityAfter(quantity: number, { action, qty }: Change): number {
  if (action === 'update') return qty;
  return Math.max(0, action === 'add' ? quantity + qty : quantity - qty);
}

export const cart: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const products = new Map(PRODUCTS[brand].map((product) => [product.sku, product]));
  const carts = new Map<string, Cart>();
  const orders = new Map([
    [`${brand}100245`, { owner: MEERA.id, skus: PRODUCTS[brand].slice(0, 2).map((it) => it.sku) }],
  ]);

  function newCart(owner?: Person): Cart {
    const made = { id: crypto.randomUUID(), owner, quantities: new Map<string, number>() };
    carts.set(made.id, made);
    return made;
  }

  /** The guest's own, or the customer's, which takes in what was put into the basket before the login. */
  function cartOf(c: Context): Cart {
    const customer = customers.whoAsks(c);
    const held = carts.get(c.req.header('cartid') ?? '');
    const guestCart = held?.owner ? undefined : held;
    if (!customer) return guestCart ?? newCart();

    const own = [...carts.values()].find(({ owner }) => owner === customer) ?? newCart(customer);
    if (guestCart) {
      for (const [sku, quantity] of guestCart.quantities) {
        own.quantities.set(sku, Math.min(LARGEST_QUANTITY, quantity + (own.quantities.get(sku) ?? 0)));
      }
      carts.delete(guestCart.id);
    }
    return own;
  }

  const describe = ({ sku, urlKey, title, category, actualPrice, discountedPrice }: Product, origin: string) => ({
    sku,
    urlKey,
    title,
    category,
    image: `${origin}/images/products/${category}/${urlKey}.svg`,
    isRx: false,
    pricing: { actualPrice, discountedPrice },
  });

  function show(c: Context, { id, quantities }: Cart) {
    const lines = [...quantities].map(([sku, quantity]) => ({ product: products.get(sku)!, quantity }));
    const totalItems = sum(lines.map(({ quantity }) => quantity));
    if (c.req.query('minicart') === 'true') return { cartCount: totalItems, widgetData: {} };

    const price = sum(lines.map(({ product, quantity }) => product.discountedPrice * quantity));
    const discount = sum(lines.map(({ product, quantity }) => product.actualPrice * quantity)) - price;
    const { origin } = new URL(c.req.url);
    return {
      id,
      totalItems,
      totalAmount: rupees(price),
      savedAmount: rupees(discount),
      discountedPrice: price,
      displayDiscountedPrice: price,
      products: lines.map(({ product, quantity }) => ({
        quantity,
        freeProduct: false,
        item: describe(product, origin),
      })),
      billingSummary: { analyticsInfo: { subtotal: price + discount, discountAmount: discount, shippingAmount: 0 } },
      rxStatus: { hasRx: false, hasPseudoRx: false },
    };
  }

  /** All changes or none. The answer is why not, for the customer. */
  function change({ quantities }: Cart, changes: readonly Change[]): string | null {
    const changed = new Map(quantities);
    for (const it of changes) {
      if (!products.has(it.sku)) return 'This product is no longer available.';
      const quantity = quantityAfter(changed.get(it.sku) ?? 0, it);
      if (quantity > LARGEST_QUANTITY) return `You can order up to ${LARGEST_QUANTITY} of a product.`;
      if (quantity > 0) changed.set(it.sku, quantity);
      else changed.delete(it.sku);
    }
    quantities.clear();
    for (const [sku, quantity] of changed) quantities.set(sku, quantity);
    return null;
  }

  api.get('/cart/V2', (c) => ok(c, show(c, cartOf(c))));

  api.post('/cart/V2', record, (c) => {
    const { cartItems } = c.req.valid('json');
    if (!Array.isArray(cartItems) || !cartItems.every(isChange)) return refuse(c, 400, 'This is no change of a cart.');
    const changing = cartOf(c);
    const refusal = change(changing, cartItems);
    // The app takes in the cart of a refusal too.
    return refusal ? refuse(c, 200, refusal, show(c, changing)) : ok(c, show(c, changing));
  });

  api.post('/cart/:orderId/reorder', customers.only, (c) => {
    const order = orders.get(c.req.param('orderId'));
    if (order?.owner !== c.get('customer').id) return refuse(c, 404, 'We could not find this order.');
    const filling = cartOf(c);
    const refusal = change(
      filling,
      order.skus.map((sku) => ({ action: 'add', qty: 1, sku })),
    );
    return refusal ? refuse(c, 200, refusal, show(c, filling)) : ok(c, show(c, filling));
  });
};
