import { fetchCart, useCart } from '@/stores/cart';
import { useCartPage } from '@/stores/checkout';
import { fetchWalletPoints } from '@/stores/wallet';

import { loadAddressesAndStates } from './fetches';
import { Interstitial } from './Interstitial';
import { stepOfCheckout } from './nextStep';
import { useConsultation } from './useConsultation';
import { useVisit } from './useVisit';
import { useVisitFetches } from './useVisitFetches';

const FETCHES = {
  cart: fetchCart,
  addresses: loadAddressesAndStates,
  // Nobody waits for them.
  walletPoints: async () => void fetchWalletPoints(),
};

/** The way into the checkout from a link or the login, past the cart. */
export function CheckoutInterstitial() {
  const visit = useVisit();
  const { cartTotalItemCount: itemCount, rxStatus } = useCart({ callCheckPrescription: true }).state;
  const { isPaymentAddressSet } = useCartPage({ shouldFetchPageData: itemCount > 0 }).state;
  const consultation = useConsultation(rxStatus);
  const { outcome, retry } = useVisitFetches(FETCHES, visit.customer === 'loggedIn');

  const step = stepOfCheckout({ ...visit, fetches: outcome, itemCount, isPaymentAddressSet, consultation });
  return <Interstitial step={step} onRetry={retry} />;
}
