/*
 * Registers a callback that puts the payment data and the saved cards back to their start when the
 * customer leaves.
 */
import { whenCustomerLeaves } from '@/session/customer';

import { usePaymentJsonStore } from './paymentJson';
import { useSavedCardsStore } from './useSavedCardsStore';

/** Called at start. */
export function startCheckout(): void {
  whenCustomerLeaves(() => {
    usePaymentJsonStore.getState().resetPaymentJsonData();
    useSavedCardsStore.getState().resetSavedCards();
  });
}
