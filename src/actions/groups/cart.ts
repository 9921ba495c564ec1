import { isPlainObject } from 'es-toolkit';

import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { textOf } from '@/lumo/src/utils/serverData';
import { fetchCart, onAddToCartV2, onMultiUpdateCartV2, useCartStore } from '@/stores/cart';

import type { ActionData, IActionTable } from '../actionTable';

/** The product to add; nothing for data that names none. */
function readProduct(item: unknown): { sku: string } | undefined {
  if (!isPlainObject(item) || !isPlainObject(item.product)) return undefined;
  const sku = textOf(item.product.sku);
  return sku ? { ...item.product, sku } : undefined;
}

async function addToCart(data: ActionData): Promise<void> {
  const product = readProduct(data);
  if (!product) return;
  // Cards look for themselves in this list.
  useCartStore.setState({ itemsBeingUpdated: [product.sku] });
  const isAdded = await onAddToCartV2({ product });
  if (isAdded && data.shouldNavigateToScreen === true) navigate(SCREENS.CART);
}

function addAllToCart({ items }: ActionData): Promise<boolean> {
  const products = (Array.isArray(items) ? items : []).flatMap((item) => readProduct(item) ?? []);
  return onMultiUpdateCartV2({ items: products.map((product) => ({ action: 'add', quantity: 1, product })) });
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
