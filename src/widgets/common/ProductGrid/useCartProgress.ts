import { useShallow } from 'zustand/react/shallow';

import { useCartStore } from '@/stores/cart';

/** What product cards show of the cart. Unlike the cart itself it rarely changes, so lists rarely draw again. */
export const useCartProgress = () =>
  useCartStore(
    useShallow(({ isCartUpdating, itemBeingUpdated }) => ({ isCartUpdating, updatingItemId: itemBeingUpdated || '' })),
  );
