/*
 * Works out new baskets from old ones without altering the maps passed in. `isChange` vets untyped
 * input, `changeBasket` applies a list of changes to a copy, and `linesOf` pairs the quantities
 * with their products. Where `changeBasket` refuses too large a quantity, `joinBaskets` cuts it
 * down to what can be had.
 */
import type { Product } from '../data/products.ts';

/** By SKU. */
export type Quantities = ReadonlyMap<string, number>;

export type Catalogue = ReadonlyMap<string, Product>;

/**
 * `qty` is a difference for "add" and "remove", but the new quantity itself for "update".
 */
export interface Change {
  action: 'add' | 'remove' | 'update';
  qty: number;
  sku: string;
}

const LARGEST_QUANTITY = 10;

/**
 * Null counts as an empty object, so taking it apart can't throw. A negative `qty` is turned down
 * because removing it would add to the basket.
 */
export function isChange(value: unknown): value is Change {
  const { action, qty, sku } = (value ?? {}) as Partial<Record<keyof Change, unknown>>;
  const isAction = action === 'add' || action === 'remove' || action === 'update';
  return isAction && typeof sku === 'string' && Number.isInteger(qty) && Number(qty) >= 0;
}

/**
 * Removing 5 of 2 gives 0, not -3.
 */
function quantityAfter(quantity: number, { action, qty }: Change): number {
  if (action === 'update') return qty;
  return Math.max(0, action === 'add' ? quantity + qty : quantity - qty);
}

/**
 * The order decides which reason the customer reads: with 4 in stock, asking for 12 names the
 * limit of 10, and asking for 6 says that only 4 are left. An empty text means yes.
 */
function refusalOf({ title, stock, isDiscontinued }: Product, quantity: number): string {
  if (isDiscontinued) return 'This product is no longer available.';
  if (stock === 0) return `${title} is out of stock.`;
  if (quantity > LARGEST_QUANTITY) return `You can order up to ${LARGEST_QUANTITY} of a product.`;
  return quantity > stock ? `Only ${stock} left of ${title}.` : '';
}

/** All changes or none; `refusal` tells the customer why. */
export function changeBasket(
  basket: Quantities,
  changes: readonly Change[],
  catalogue: Catalogue,
): { basket: Quantities; refusal: string } {
  const changed = new Map(basket);
  for (const change of changes) {
    const product = catalogue.get(change.sku);
    if (!product) return { basket, refusal: 'This product is no longer available.' };
    // Read from the copy, so changes to one SKU build on each other: adding 6 and then 5 is
    // refused at 11, and the first 6 is dropped with it.
    const before = changed.get(change.sku) ?? 0;
    const quantity = quantityAfter(before, change);
    // Only an increase is checked, so a product that has sold out can still be reduced or removed.
    const refusal = quantity > before ? refusalOf(product, quantity) : '';
    if (refusal) return { basket, refusal };
    if (quantity > 0) changed.set(change.sku, quantity);
    else changed.delete(change.sku);
  }
  return { basket: changed, refusal: '' };
}

/** `kit` holds the SKUs that the customer has put together. */
export const linesOf = (basket: Quantities, catalogue: Catalogue, kit: readonly string[] = []) =>
  [...basket].map(([sku, quantity]) => ({ product: catalogue.get(sku)!, quantity, isInKit: kit.includes(sku) }));

/** The customer's own basket with what they put into another one; of each product as much as can be had. */
export function joinBaskets(own: Quantities, other: Quantities, catalogue: Catalogue): Quantities {
  const joined = new Map(own);
  for (const [sku, quantity] of other) {
    const limit = Math.min(LARGEST_QUANTITY, catalogue.get(sku)?.stock ?? 0);
    // With 8 of their own, 5 in the other basket and 20 in stock, this gives 10.
    joined.set(sku, Math.min(limit, quantity + (own.get(sku) ?? 0)));
  }
  return joined;
}
