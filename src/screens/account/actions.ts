import type { ActionData, IActionTable } from '@/actions/actionTable';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { text } from '@/core/shape';
import { addOrderToCart } from '@/stores/cart';

/** A second press would wait its turn, and put the order into the cart once more. */
const underWay = new Set<string | undefined>();

async function reorder(data: ActionData): Promise<void> {
  const orderId = text(data.orderId);
  if (underWay.has(orderId)) return;
  underWay.add(orderId);
  if (await addOrderToCart(orderId).finally(() => underWay.delete(orderId))) navigate(SCREENS.CART);
}

export const actions: IActionTable = { REORDER_WITH_ORDER_ID: reorder };
