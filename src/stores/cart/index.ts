export {
  addMultipleProductsToCart,
  addOrderToCart,
  addPrescribedProducts,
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
  openCart,
  removeFromCart,
  updateCartItem,
} from './cartOperations';
export { billingSummary, type IBillingSummary, type IBillLine } from './billingSummary';
export { type BookSlotsData, resetSlotsData, useBookSlotsStore } from './bookSlots';
export { CART_CONSULT_TEXTS } from './cartConsultTexts';
export { CartProvider, useCartContext } from './CartContext';
export { type CartItem, type CartProduct, flattenRecommended, type ICartKit } from './cartLines';
export type { IBannerOffer, IDiscountStatus, IMilestoneTier, IWalletCallout } from './cartOffers';
export { type CartPricing, type CartRecord, type IPaymentInfo, needsDoctor, paymentInfo } from './cartRecord';
export { readDiscountState, readPricing, readTotalAmount } from './cartView';
export { type IMileStone, type IUpsellIncentivization, useCartData } from './useCartData';
export { usePaymentEligibility } from './usePaymentEligibility';
export { type ICartTrustmarker, type ITalkToDoctorCallout, useRecommendedCart } from './useRecommendedCart';
export { useWalletPoints } from './useWalletPoints';
export { startCart } from './startCart';
export { useBuyNow } from './useBuyNow';
export { useCart, type UseCartState } from './useCart';
export { useCartRenewal } from './useCartRenewal';
export { isBeingUpdated, isCartChanging, isToldInShort, useCartStore } from './useCartStore';
export { useProgressInFront } from './useProgressInFront';
