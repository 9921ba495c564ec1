export {
  addMultipleProductsToCart,
  addOrderToCart,
  APPLY_DISCOUNT_COUPON,
  APPLY_DISCOUNT_WALLET,
  applyDiscount,
  CART_ADD_ACTION,
  CART_REMOVE_ACTION,
  CART_UPDATE_ACTION,
  fetchCart,
  fetchMiniCart,
  multiAddAtc,
  onAddToCartV2,
  onCouponDiscount,
  onMultiUpdateCartV2,
  removeFromCart,
  updateCartItem,
} from './cartOperations';
export type { CartItem, CartProduct, CartRecord } from './cartRecord';
export { startCart } from './startCart';
export { useCart, type UseCartState } from './useCart';
export { useCartStore } from './useCartStore';
export { useLocalCart } from './useLocalCart';
