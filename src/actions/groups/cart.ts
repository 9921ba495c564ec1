import { navigate, watchPage } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { converted, filledText, list, needed, number, oneOf, openRecord, orElse, record } from '@/core/shape';
import {
  CART_ADD_ACTION,
  CART_REMOVE_ACTION,
  CART_UPDATE_ACTION,
  fetchCart,
  onAddToCartV2,
  onMultiUpdateCartV2,
} from '@/stores/cart';

import type { ActionData, IActionTable } from '../actionTable';

const productShape = openRecord({ sku: needed(filledText) });
const quantityShape = converted(number, (count) => (Number.isInteger(count) && count >= 0 ? count : undefined));

const itemsShape = list(
  record({
    product: needed(productShape),
    action: orElse(oneOf([CART_ADD_ACTION, CART_REMOVE_ACTION, CART_UPDATE_ACTION]), CART_ADD_ACTION),
    quantity: orElse(quantityShape, 1),
  }),
);

/** A card that asks for its products may want to know when they are in the cart. */
function tellCard({ onDone }: ActionData): void {
  if (typeof onDone === 'function') onDone();
}

async function addToCart(data: ActionData): Promise<void> {
  const product = productShape(data.product);
  if (!product) return;
  const isStillThere = watchPage();
  if (!(await onAddToCartV2({ product }))) return;
  tellCard(data);
  if (data.shouldNavigateToScreen === true && isStillThere()) navigate(SCREENS.CART);
}

async function addAllToCart(data: ActionData): Promise<boolean> {
  const items = itemsShape(data.items) ?? [];
  const isDone = await onMultiUpdateCartV2({ items });
  if (isDone && items.length > 0) tellCard(data);
  return isDone;
}

/** Web pages change the cart by themselves too. An addition's answer tells of that; else the cart is asked for. */
async function addAllAndCatchUp(data: ActionData): Promise<void> {
  if (itemsShape(data.items)?.length) await addAllToCart(data);
  else await fetchCart();
}

export const cartActions: IActionTable = {
  ADD_TO_CART: addToCart,
  ADD_TO_CART_MULTIPLE: addAllToCart,
  ADD_TO_CART_MULTIPLE_AND_RESET_CART: addAllAndCatchUp,
};
