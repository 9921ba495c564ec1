import { whenCustomerLeaves } from '@/session/customer';

import { usePaymentJsonStore } from './paymentJson';
import { useSavedCardsStore } from './useSavedCardsStore';

/** The next payment page asks anew for its record and the saved cards. After an order a new card may be among them. */
export function forgetPaymentPageAndCards(): void {
  usePaymentJsonStore.getState().resetPaymentJsonData();
  useSavedCardsStore.getState().resetSavedCards();
}

/** Called at start. */
export function startCheckout(): void {
  whenCustomerLeaves(forgetPaymentPageAndCards);
}
