import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { deleteKeyInPerfStorage } from '@/core/storage/perfStorage';
import { whenCustomerIsKnown, whenCustomerLeaves } from '@/session/customer';
import { pushToDataLayer } from '@/utils/analytics';

import { usePaymentEligibilityStore } from '../payment-eligibility';
import { fetchCart } from './cartOperations';
import { useCartStore } from './useCartStore';

function forgetCart(): Promise<unknown> {
  useCartStore.getState().resetCart();
  usePaymentEligibilityStore.getState().resetEligibilityData();
  pushToDataLayer({ cart: undefined });
  return deleteKeyInPerfStorage(STORAGE_KEYS.CART_ID);
}

/** Called at start: the cart comes and goes with the customer. */
export function startCart(): void {
  whenCustomerIsKnown(() => fetchCart());
  whenCustomerLeaves(forgetCart);
}
