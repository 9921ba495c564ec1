import { isPlainObject } from 'es-toolkit';

import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { textOf } from '@/lumo/src/utils/serverData';
import { fetchCart, onAddToCartV2, onMultiUpdateCartV2 } from '@/stores/cart';

import type { ActionData, IActionTable } from '../actionTable';

/** The product to add; nothing for data that names none. */
function readProduct(item: unknown): { sku: string } | undefined {
  if (!isPlainObject(item) || !isPlainObject(item.product)) return undefined;
  const sku = textOf(item.product.sku);
  return sku ? { ...item.product, sku } : undefined;
}

/** A card that asks for its products may want to know when they are in the cart. */
function tellCard({ onAdded }: ActionData): void {
  if (typeof onAdded === 'function') onAdded();
}

async function addToCart(data: ActionData): Promise<void> {
  const product = readProduct(data);
  if (!product) return;
  if (!(await onAddToCartV2({ product }))) return;
  tellCard(data);
  if (data.shouldNavigateToScreen === true) navigate(SCREENS.CART);
}

async function addAllToCart(data: ActionData): Promise<boolean> {
  const items = Array.isArray(data.items) ? data.items : [];
  const products = items.flatMap((item) => readProduct(item) ?? []);
  const isDone = await onMultiUpdateCartV2({
    items: products.map((product) => ({ action: 'add', quantity: 1, product })),
  });
  if (isDone && products.length > 0) tellCard(data);
  return isDone;
}

/** Web pages change the cart by themselves too, so what the app knows of it is fetched anew. */
async function addAllToNewCart(data: ActionData): Promise<void> {
  if (await addAllToCart(data)) await fetchCart();
}

export const cartActions: IActionTable = {
  ADD_TO_CART: addToCart,
  ADD_TO_CART_MULTIPLE: addAllToCart,
  ADD_TO_CART_MULTIPLE_AND_RESET_CART: addAllToNewCart,
};
