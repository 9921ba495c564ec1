export { fetchCart, fetchMiniCart, onAddToCartV2, onMultiUpdateCartV2, startCart } from './cartOperations';
export { type ICart, useCartStore } from './useCartStore';
export { useLocalCart } from './useLocalCart';
