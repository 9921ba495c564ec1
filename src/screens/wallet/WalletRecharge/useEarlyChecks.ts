/*
 * Starts the eligibility checks and the loading of saved cards once the amount has rested for
 * PAUSE. The full check is started once per mount; after that a changed amount asks again about
 * BNPL only. The two refs remember what has been started without causing a render.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { usePaymentEligibility } from '@/stores/cart';
import { useSavedCards } from '@/stores/checkout';
import { handleInitializeAppPresenceChecks } from '@/stores/payment-eligibility';

/** Milliseconds in which the starting amount settles. */
const PAUSE = 100;

/** Finds out how the customer may pay while they choose the amount, so that the payment's screens find it done. */
export function useEarlyChecks(amount: string): void {
  const [{ shouldDoEligibilityCheck, isEligibilityCallBeingMade }, eligibility] = usePaymentEligibility({
    amount: Number(amount) || 0,
    type: 'wallet',
  });
  const [{ shouldFetchSavedCards, savedCardsLoading }, savedCards] = useSavedCards({ entryPoint: 'Wallet' });
  const hasCheckedAll = useRef(false);
  const hasAskedForCards = useRef(false);

  useEffect(() => void handleInitializeAppPresenceChecks(), []);

  const areCardsDue = shouldFetchSavedCards && !savedCardsLoading;
  // An effect event sees the latest amount and card state when the timer fires, though it is not a
  // dependency. Without an amount the full check stays due, but the cards may already be fetched.
  const startChecks = useEffectEvent(() => {
    if (amount) {
      hasCheckedAll.current = true;
      void eligibility.checkAllEligibility();
    }
    if (areCardsDue && !hasAskedForCards.current) {
      hasAskedForCards.current = true;
      void savedCards.fetchSavedCards();
    }
  });
  // Each change of a dependency clears the timer and starts a new one, so quick changes end in one
  // call.
  useEffect(() => {
    if (!shouldDoEligibilityCheck || hasCheckedAll.current) return undefined;
    const timer = setTimeout(() => startChecks(), PAUSE);
    return () => clearTimeout(timer);
  }, [amount, shouldDoEligibilityCheck, areCardsDue]);

  // The first amount passes through here without a request, since the full check that covers it
  // hasn't started.
  const askLendersAgain = useEffectEvent(() => {
    if (hasCheckedAll.current && !isEligibilityCallBeingMade) void eligibility.checkBnplEligibility();
  });
  useEffect(() => {
    if (amount) askLendersAgain();
  }, [amount]);
}
