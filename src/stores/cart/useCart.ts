import isEmpty from 'es-toolkit/compat/isEmpty';

import { useRawUserStore } from '@/session/user';

import { useAppPresenceStore } from '../payment-eligibility';
import { fetchCart, onAddToCartV2, onCouponDiscount, onMultiUpdateCartV2, updateCartItem } from './cartOperations';
import { readDiscountState, readPricing, readTotalAmount } from './cartView';
import { useCartStore } from './useCartStore';
import { useCheckPrescriptionV2 } from './useCheckPrescriptionV2';
import { useLocalCart } from './useLocalCart';

const { resetCart, setCartInFocusAndRefetched } = useCartStore.getState();

const actions = {
  onAddToCartV2,
  onCartUpdateProductV2: updateCartItem,
  onMultiUpdateCartV2,
  onCouponDiscount,
  refreshCart: fetchCart,
  fetchCart,
  resetCart,
  setCartInFocusAndRefetched,
};

interface ICartOptions {
  /** Also asks whether a doctor has prescribed what is in the cart. */
  callCheckPrescription?: boolean;
}

/** The cart as its pages show it. Whoever only adds a product calls the operations themselves. */
export function useCart({ callCheckPrescription = false }: ICartOptions = {}) {
  const [{ cart, ...progress }] = useLocalCart();
  const walletPoints = useRawUserStore(({ user }) => user.walletPoints);
  const { phonepe, gpay, paytm } = useAppPresenceStore();
  const {
    checkPrescriptionData,
    isLoading: isChecking,
    checkAgain,
  } = useCheckPrescriptionV2({ isAsking: callCheckPrescription, cart });
  const pricing = readPricing(cart);
  const { discount } = cart.appliedDiscount;
  const { paymentInfo, bottomBanner, milestoneTier } = cart.checkoutInfo ?? {};

  const state = {
    isCartLoading: progress.isCartLoading,
    isCartUpdating: progress.isCartUpdating,
    itemBeingUpdated: progress.itemBeingUpdated,
    isCartApplyDiscount: progress.isDiscountBeingUpdated,
    cartInFocusAndRefetched: progress.cartInFocusAndRefetched,

    cartTotalItemCount: cart.totalItems,
    cartProducts: cart.products,
    byokProducts: cart.byokProducts,
    recommandedProducts: cart.recommended,
    animationUrl: cart.animationUrl,
    productData: cart.product,

    pricing,
    totalAmount: readTotalAmount(cart),
    discountedPrice: pricing.discountedPrice,
    discountText: cart.discountText,
    amountSummary: cart.amountSummary,
    savingSummary: cart.savingSummary,
    paymentSummary: cart.paymentSummary,
    billingSummary: cart.billingSummary,
    hasFreeGift: cart.hasFreeGift,
    freeGiftPrice: cart.freeGiftPrice,
    freeGiftTitle: cart.freeGiftTitle,
    freeGiftImage: cart.freeGiftImage,

    discount,
    applyDiscountState: readDiscountState(cart),
    walletPoints,
    walletCallout: {
      ...cart.walletCallout,
      isApplied: discount?.wallet?.isApplied ?? false,
      isApplyingDiscount: progress.isDiscountBeingUpdated,
    },

    paymentInfo,
    appPresenceCheck: {
      isPhonePayPresent: phonepe.isAppSupported,
      isGPayPresent: gpay.isAppSupported,
      isPaytmPresent: paytm.isAppSupported,
    },
    offersBanner: bottomBanner,
    bannerData: bottomBanner,
    milestoneTier,
    milestoneProducts: cart.milestoneProducts,
    showMilestones: !isEmpty(milestoneTier),

    rxStatus: cart.rxStatus,
    prescription: cart.prescription,
    prescriptionData: isEmpty(cart.prescription) ? null : cart.prescription,
    checkPrescriptionData,
    transformedSlots: checkPrescriptionData?.availableSlots,
    languageForCheckPrescription: checkPrescriptionData?.cardData?.appointmentDetails?.language ?? '',
    isLoadingCheckPrescriptionData: isChecking,
    checkPrescriptionAgain: checkAgain,
    showCartAppointmentCardLoader: isChecking && !checkPrescriptionData,
  };
  return { state, actions };
}

export type UseCartState = ReturnType<typeof useCart>['state'];
