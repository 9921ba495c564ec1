import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useAppConfig } from '@/config/appConfig';
import { record, text } from '@/core/shape';
import { useProductCardClick } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { useContactSupportClick } from '@/shared/account/useContactSupportClick';
import { onAddToCart, onApplyDiscountClick, onCartUpdateProduct } from '@/shared/cart/cartControls';
import { useAddressStrip } from '@/shared/cart/useAddressStrip';
import { useConsultation } from '@/shared/cart/useConsultation';
import { useProceed } from '@/shared/cart/useProceed';
import { type CartProduct, onCouponDiscount, useCart } from '@/stores/cart';
import { useAuthDetails, useCartPage } from '@/stores/checkout';

import { cartStage } from './cartStage';
import { useCartVisit } from './useCartVisit';

export const routeParams = record({ analyticsSource: text, source: text });

/** All that the cart shows and does, in whichever layout. */
export function useCartScreen(screen: IScreenProps) {
  const { source, analyticsSource = source } = routeParams(screen.route.params) ?? {};
  const { outcome, ...visit } = useCartVisit(screen, analyticsSource);
  // Asked anew with each focus: slots get taken, and the customer may have booked or cancelled meanwhile.
  const { state: cart } = useCart({ callCheckPrescription: useIsFocused() });
  const page = useCartPage();
  const login = useAuthDetails();
  const addressProps = useAddressStrip(page, screen.navigation);
  const consultation = useConsultation(cart, page.state);
  const { onProductCardClick } = useProductCardClick();
  const { onContactSupportClick } = useContactSupportClick();
  const productCardConfig = useAppConfig()?.productCardConfig;
  const [couponCodeValue, setCouponCodeValue] = useState('');
  const proceed = useProceed({
    facts: { ...consultation.facts, couponCodeValue },
    page: page.state,
    analyticsSource,
    openLogin: () => login.actions.setOpenLoginBottomSheet(true),
  });

  const allLines = [...(cart.byokProducts?.products ?? []), ...cart.cartProducts];
  return {
    stage: cartStage({
      outcome,
      hasLines: allLines.length > 0,
      itemCount: cart.cartTotalItemCount,
      isBusy: cart.isCartLoading || cart.isCartUpdating,
    }),
    visit,
    cart,
    /** Those of a kit too. */
    allLines,
    progress: { isCartUpdating: cart.isCartUpdating, updatingItemId: cart.itemBeingUpdated ?? undefined },
    page: page.state,
    productCardConfig,
    login,
    addressProps,
    consultation,
    proceed,
    cartLineItemActions: {
      onCartUpdateProduct,
      onAddToCart,
      onContactSupportClick,
      onProductCardClick: (product: Pick<CartProduct, 'urlKey' | 'category'>, from = 'Cart') =>
        onProductCardClick(product, from),
    },
    couponActions: { onCouponDiscount, onApplyDiscountClick, setCouponCodeValue },
  };
}

export type ICartScreen = ReturnType<typeof useCartScreen>;
