import { useEffect } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { useCurrentScreen } from '@/navigation/state';
import { fetchMiniCart } from '@/stores/cart';
import { usePaymentEligibilityStore } from '@/stores/payment-eligibility';

/** Where the basket, its prices and the ways to pay can change. */
const CHECKOUT_AREA: readonly string[] = [
  SCREENS.CART,
  SCREENS.CHECKOUT_ADDRESS_NEW,
  SCREENS.CHECKOUT_PAYMENT,
  SCREENS.APPLY_COUPON_CODE,
  SCREENS.PAYMENT_INTERSTITIAL,
  SCREENS.RX_CART,
  SCREENS.NET_BANKING_PAYMENT,
  SCREENS.FORM_CART,
  SCREENS.CARD_PAYMENT,
  SCREENS.NO_COST_EMI_PAYMENT,
  SCREENS.CRED_PAY,
  SCREENS.WALLET_PAYMENT_SCREEN,
  SCREENS.WALLET_RECHARGE,
  SCREENS.WEBPAGE,
];

function syncLocalAndRalCart(currentName = ''): void {
  const { previousScreenName } = useCurrentScreen.getState();
  if (!CHECKOUT_AREA.includes(previousScreenName) || CHECKOUT_AREA.includes(currentName)) return;
  void fetchMiniCart();
  usePaymentEligibilityStore.getState().resetEligibilityData();
}

/** Whoever leaves the checkout finds the cart's count as it is now, and is asked anew how they may pay. */
export function useSyncLocalAndRalCart() {
  const current = useCurrentScreen((state) => state.currentScreenName);
  const previous = useCurrentScreen((state) => state.previousScreenName);
  useEffect(() => {
    if (current) syncLocalAndRalCart(current);
  }, [current, previous]);
  return { syncLocalAndRalCart };
}
