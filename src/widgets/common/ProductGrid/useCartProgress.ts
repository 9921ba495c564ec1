import { useProgressInFront } from '@/stores/cart';

/** What product cards show of the cart. Unlike the cart itself it rarely changes, so lists rarely draw again. */
export function useCartProgress() {
  const { isCartUpdating, itemBeingUpdated } = useProgressInFront();
  return { isCartUpdating, updatingItemId: itemBeingUpdated || '' };
}
