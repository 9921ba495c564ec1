import { useEffect } from 'react';

import { CHECKOUT_AREA } from '@/core/navigation/checkoutArea';
import { SCREENS } from '@/core/navigation/screenNames';
import { useCurrentScreen } from '@/navigation/state';
import { fetchMiniCart } from '@/stores/cart';
import { usePaymentEligibilityStore } from '@/stores/payment-eligibility';

function syncLocalAndRalCart(currentName = ''): void {
  const { previousScreenName } = useCurrentScreen.getState();
  if (!CHECKOUT_AREA.includes(previousScreenName) || CHECKOUT_AREA.includes(currentName)) return;
  usePaymentEligibilityStore.getState().resetEligibilityData();
  // A payment empties the cart before the app hears of it: who has paid would read of missing items, and order again.
  if (currentName === SCREENS.PAYMENT_LOADING_SCREEN) return;
  // Beside the thanks, the warning of a fetch that fails would be read as the order's failure.
  void fetchMiniCart({ isQuiet: currentName === SCREENS.ORDER_PROCESSING });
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
