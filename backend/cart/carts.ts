import type { Context } from 'hono';

import { newCustomers } from '../customers.ts';
import type { Person } from '../data/people.ts';
import { PRODUCTS } from '../data/products.ts';
import type { Site } from '../site.ts';
import { joinBaskets } from './basket.ts';
import type { Cart } from './cartRecord.ts';

export interface OwnedCart extends Cart {
  /** A guest's cart has none. */
  owner?: Person;
}

const newCarts = () => new Map<string, OwnedCart>();

/** The carts of a back end, the same for every feature that asks. */
export function cartsOf({ brand, shared }: Site) {
  const customers = shared(newCustomers);
  const carts = shared(newCarts);
  const catalogue = new Map(PRODUCTS[brand].map((product) => [product.sku, product]));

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
      if (guestCart.kit?.length) Object.assign(own, { kit: guestCart.kit, coupon: guestCart.coupon });
      carts.delete(guestCart.id);
    }
    return own;
  }

  return { catalogue, cartOf };
}
