import { pick } from 'es-toolkit';
import { useShallow } from 'zustand/react/shallow';

import {
  addMultipleProductsToCart,
  applyDiscount,
  fetchCart,
  fetchMiniCart,
  multiAddAtc,
  onAddToCartLocalCart,
  onMultiUpdateCartV2,
  removeFromCart,
  updateCartItem,
} from './cartOperations';
import { useCartStore } from './useCartStore';

const {
  resetCart,
  setInitialCartLoaded,
  setCartInFocusAndRefetched,
  setCartPaymentInfo: setPaymentInfo,
} = useCartStore.getState();

const actions = {
  fetchCart,
  refreshCart: fetchCart,
  fetchMiniCart,
  updateCartItem,
  onAddToCartLocalCart,
  removeFromCart,
  addMultipleProductsToCart,
  onMultiUpdateCartLocalCart: onMultiUpdateCartV2,
  multiAddAtc,
  applyDiscount,
  resetCart,
  setInitialCartLoaded,
  setCartInFocusAndRefetched,
  setPaymentInfo,
};

const FIELDS = [
  'cart',
  'cartUi',
  'isCartLoading',
  'itemBeingUpdated',
  'isCartUpdating',
  'isDiscountBeingUpdated',
  'isInitialCartLoaded',
  'cartInFocusAndRefetched',
  'itemsBeingUpdated',
] as const;

/** The customer's cart and all that can be done with it. */
export function useLocalCart() {
  const state = useCartStore(useShallow((all) => pick(all, FIELDS)));
  return [state, actions] as const;
}
