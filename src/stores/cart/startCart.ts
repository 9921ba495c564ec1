import { LOCAL_STORAGE_KEYS, STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { whenCustomerIsKnown, whenCustomerLeaves } from '@/session/customer';
import { pushToDataLayer } from '@/utils/analytics';

import { usePaymentEligibilityStore } from '../payment-eligibility';
import { resetSlotsData, setSlotCategories } from './bookSlots';
import { fetchCart } from './cartOperations';
import { needsDoctor } from './cartRecord';
import { useCartStore } from './useCartStore';

function forgetCart(): Promise<unknown> {
  useCartStore.getState().resetCart();
  usePaymentEligibilityStore.getState().resetEligibilityData();
  resetSlotsData();
  pushToDataLayer({ cart: undefined });
  return Promise.all(
    [STORAGE_KEYS.CART_ID, LOCAL_STORAGE_KEYS.RX_APPOINTMENT_ID].map(ProtectedStorageAsync.removeItem),
  );
}

/** Called at start: the cart comes and goes with the customer. */
export function startCart(): void {
  whenCustomerIsKnown(() => fetchCart());
  whenCustomerLeaves(forgetCart);
  useCartStore.subscribe(({ cart }, before) => {
    if (cart === before.cart) return;
    if (cart.totalItems > 0 && needsDoctor(cart.rxStatus)) setSlotCategories(cart.rxStatus.rxCategories);
    // Else the next order would book a consultation that nobody asked for.
    else resetSlotsData();
  });
}
