import type { ActionData, IActionTable } from '@/actions/actionTable';
import { API_URL } from '@/config/apiUrl';
import { postResource, readFailure } from '@/core/http';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { toast } from '@/core/toast';
import { textOf } from '@/lumo/src/utils/serverData';
import { fetchCart } from '@/stores/cart';

/** Puts the items of an earlier order into the cart once more, and shows it. */
async function reorder({ orderId }: ActionData): Promise<void> {
  const url = API_URL.REORDER_WITH_ORDER_ID({ orderId: textOf(orderId) });
  const answer = await postResource(url, {}).catch((error: unknown) => ({
    ...readFailure(error).answer,
    isError: true,
  }));
  if (answer.isError) return toast('warning', answer.message || 'Something went wrong please try again!');
  await fetchCart();
  navigate(SCREENS.CART);
}

export const actions: IActionTable = { REORDER_WITH_ORDER_ID: reorder };
