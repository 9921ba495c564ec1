import type { ActionData, IActionTable } from '@/actions/actionTable';
import { navigate, watchPage } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { text } from '@/core/shape';
import { addOrderToCart } from '@/stores/cart';

async function reorder({ orderId }: ActionData): Promise<void> {
  const isStillThere = watchPage();
  if ((await addOrderToCart(text(orderId))) && isStillThere()) navigate(SCREENS.CART);
}

export const actions: IActionTable = { REORDER_WITH_ORDER_ID: reorder };
