import { useEffect } from 'react';

import { CHECKOUT_AREA } from '@/core/navigation/checkoutArea';
import { SCREENS } from '@/core/navigation/screenNames';
import { useCurrentScreen } from '@/navigation/state';
import { fetchMiniCart } from '@/stores/cart';
import { usePaymentEligibilityStore } from '@/stores/payment-eligibility';

/**
 * They tell how a payment stands. The warning of a fetch that fails would be read as the payment's failure, and the order
 * be paid twice.
 */
const PAYMENT_NEWS: readonly string[] = [SCREENS.PAYMENT_LOADING_SCREEN, SCREENS.ORDER_PROCESSING];

function syncLocalAndRalCart(currentName = ''): void {
  const { previousScreenName } = useCurrentScreen.getState();
  if (!CHECKOUT_AREA.includes(previousScreenName) || CHECKOUT_AREA.includes(currentName)) return;
  void fetchMiniCart({ isQuiet: PAYMENT_NEWS.includes(currentName) });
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
