import { sumBy } from 'es-toolkit';

import { isCartKnown, useCartStore } from './useCartStore';

/** A change of one product, as the back end is told of it. */
export interface ICartItem {
  action: 'add' | 'remove' | 'update';
  qty: number;
  sku: string;
}

const PIECES_AFTER: Record<ICartItem['action'], (before: number, qty: number) => number> = {
  add: (before, qty) => before + qty,
  remove: (before, qty) => Math.max(0, before - qty),
  update: (_, qty) => qty,
};

/** Sets of products may name them by URL key. */
function countPieces(key: string): number {
  const { products, byokProducts } = useCartStore.getState().cart;
  const lines = [...products, ...(byokProducts?.products ?? [])].filter(
    ({ item, freeProduct }) => !freeProduct && (item.sku === key || item.urlKey === key),
  );
  return sumBy(lines, ({ quantity }) => quantity);
}

/** Called before the items are sent. Returns what tells later whether the cart holds exactly what they lead to. */
export function expectPieces(items: readonly ICartItem[]): () => boolean {
  const { cart } = useCartStore.getState();
  if (isCartKnown(useCartStore.getState()) || items.every(({ action }) => action === 'update')) {
    const expected = items.map(({ action, qty, sku }) => ({
      sku,
      pieces: PIECES_AFTER[action](countPieces(sku), qty),
    }));
    return () => expected.every(({ sku, pieces }) => countPieces(sku) === pieces);
  }
  // An answer in short has told how many pieces there are, and not which.
  const total = cart.totalItems + sumBy(items, ({ action, qty }) => (action === 'add' ? qty : NaN));
  return () =>
    useCartStore.getState().cart.totalItems === total && items.every(({ sku, qty }) => countPieces(sku) >= qty);
}

/** The same for products that only the back end knows. */
export function expectMorePieces(): () => boolean {
  const before = useCartStore.getState();
  return () => {
    const { cart, changedAt } = useCartStore.getState();
    // What a later change has added says nothing of this one.
    return isCartKnown(before) && changedAt === before.changedAt && cart.totalItems > before.cart.totalItems;
  };
}
