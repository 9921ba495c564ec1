import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useAppActions } from '@/actions';
import { useRawUserStore } from '@/session/user';
import { onAddToCart, onApplyDiscountClick, onCartUpdateProduct } from '@/shared/cart/cartControls';
import { useAddressStrip } from '@/shared/cart/useAddressStrip';
import { type CartProduct, onCouponDiscount } from '@/stores/cart';

import { calculateCompliance, holds, linesOf, type NamedProduct } from './planLines';
import { usePlanTexts } from './planTexts';
import { useCartRead } from './useCartRead';
import { usePlanCheckout } from './usePlanCheckout';

interface IPlanCartOptions {
  source: 'Rx Cart' | 'Form Cart';
  addressParams?: object;
  /** Puts the plan's products into the cart, once that is known. Resolves to false when there is no plan to show. */
  fill?: () => Promise<unknown>;
  /** These three are told of what has happened, and of no attempt that failed. */
  onRemoved: (product: CartProduct) => void;
  onAdded: (product: NamedProduct) => void;
  onProceed: () => void;
}

/** The cart as a treatment plan: what the customer keeps of it, what they have taken out, and the way on. */
export function usePlanCart({ source, addressParams, fill, onRemoved, onAdded, onProceed }: IPlanCartOptions) {
  const navigation = useNavigation();
  const { handleAppAction } = useAppActions();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const { stage, retry } = useCartRead(fill);
  const { staticPrescriptionData, staticPrescriptionDataLoading } = usePlanTexts();
  const { cart, page, consultation, proceed } = usePlanCheckout(source, onProceed);
  const addressProps = useAddressStrip(page, navigation, addressParams);
  const [takenOut, setTakenOut] = useState<readonly CartProduct[]>([]);

  const products = linesOf({ byokProducts: cart.byokProducts, products: cart.cartProducts });
  // A product can also come back by another way than its "Add".
  const removedProducts = takenOut.filter(({ sku }) => !holds(products, sku));
  const areLinesDue = cart.isCartLoading && products.length + removedProducts.length === 0;
  const without = (list: readonly CartProduct[], { sku }: CartProduct) => list.filter((it) => it.sku !== sku);

  const actions = {
    retry,
    onCartUpdateProduct,
    addRemovedProducts: (product: CartProduct) => setTakenOut((list) => [...without(list, product), product]),
    deleteRemovedProducts: (product: CartProduct) => setTakenOut((list) => without(list, product)),
    handleProductRemoved: onRemoved,
    onAddToCart: async (product: NamedProduct, from: string) => {
      const isAdded = await onAddToCart({ product, source: from });
      if (isAdded) onAdded(product);
      return isAdded;
    },
    openProductPreview: ({ urlKey }: CartProduct) => {
      if (!urlKey) return;
      const actionData = { type: 'MINI_PRODUCT_PAGE_BOTTOMSHEET', urlKey, source };
      void handleAppAction({ action: 'OPEN_BOTTOM_SHEET', actionData });
    },
    onCouponDiscount,
    onApplyDiscountClick,
    navigateToCheckoutAddress: proceed.onPlaceOrder,
    navigateToPaymentPage: proceed.partnerSheet.navigateToPayment,
    navigateToAddressPage: proceed.partnerSheet.navigateToAddress,
    setShowGokwikAddressModal: proceed.partnerSheet.setShowGokwikAddressBS,
  };

  const state = {
    ...cart,
    source,
    isLoggedIn,
    isCartLoading: stage === 'loading' || staticPrescriptionDataLoading || areLinesDue,
    hasFailed: stage === 'failed',
    updatingItemId: cart.itemBeingUpdated ?? '',
    products,
    removedProducts,
    treatmentComplianceCompletion: calculateCompliance(products.length, removedProducts.length),
    staticPrescriptionData,
    checkoutConfigCoupons: page.state.checkoutConfigCoupons,
    walletInfoBanner: page.state.walletInfoBanner,
    addressProps,
    consultation,
    isProceedBusy: proceed.isBusy,
    showGokwikAddressModal: proceed.showGokwikAddressModal,
  };
  return { state, actions };
}

export type IPlanCart = ReturnType<typeof usePlanCart>;
