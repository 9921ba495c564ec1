import { pick } from 'es-toolkit';
import { useShallow } from 'zustand/react/shallow';

import { fetchCart, fetchMiniCart } from './cartOperations';
import { useCartStore } from './useCartStore';

const actions = {
  fetchCart,
  refreshCart: fetchCart,
  fetchMiniCart,
  resetCart: () => useCartStore.getState().resetCart(),
};

export function useLocalCart() {
  const state = useCartStore(
    useShallow((store) =>
      pick(store, [
        'cart',
        'isCartLoading',
        'isCartUpdating',
        'itemBeingUpdated',
        'itemsBeingUpdated',
        'isInitialCartLoaded',
      ]),
    ),
  );
  return [state, actions] as const;
}
