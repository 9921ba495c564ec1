/*
 * Asks whether CRED can be used as soon as the customer is logged in, the app's presence has been
 * checked and there is something to pay. These conditions fold into one `question`, "Y", "N" or
 * undefined, and the effect asks again only when it changes. The answer is stored with its
 * question, so a stale one can be told from a current one.
 */
import { useEffect, useState } from 'react';

import { logError } from '@/core/errors/logError';
import { useRawUserStore } from '@/session/user';
import { readPricing, useCartStore } from '@/stores/cart';
import { askCred, type EligibilityData, useAppPresenceStore } from '@/stores/payment-eligibility';

type Verdict = Pick<EligibilityData['credData'], 'isCredEligible' | 'credMode' | 'credOfferText' | 'credSubText'>;

const UNASKED: Verdict = { isCredEligible: false, credMode: '', credOfferText: '', credSubText: '' };

/**
 * A failure becomes an empty verdict, so it still counts as an answer and ends the wait.
 */
function logFailure(error: unknown): Verdict {
  logError(error, { context: 'getCredEligibility' });
  return {};
}

/** Whether the customer may pay `amount` by CRED; without one, what the cart costs. */
export function useCred(amount?: number) {
  // `||` lets an amount of 0 fall back to the cart's price. Only whether the sum is zero matters:
  // going from 299 to 500 asks nothing new.
  const isFree = useCartStore(({ cart }) => (amount || readPricing(cart).discountedPrice) === 0);
  const isCustomerKnown = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && user.isLoggedIn);
  const { isAppSupported, presenceChecked } = useAppPresenceStore(({ cred }) => cred);
  const presence = isAppSupported ? ('Y' as const) : ('N' as const);
  const isCredPresent = presenceChecked ? presence : undefined;

  const question = isCustomerKnown && !isFree ? isCredPresent : undefined;
  const [answer, setAnswer] = useState<{ question: string; verdict: Verdict }>();
  useEffect(() => {
    if (!question) return undefined;
    // Cleared when the question changes or the component unmounts, so a late answer can't replace
    // a newer one.
    let isStillAsked = true;
    void askCred()
      .catch(logFailure)
      .then((verdict) => isStillAsked && setAnswer({ question, verdict }));
    return () => {
      isStillAsked = false;
    };
  }, [question]);

  const state = {
    ...(answer?.verdict ?? UNASKED),
    isCredPresent,
    isCredPresenceChecked: presenceChecked,
    hasCredEligibilityCallBeenMade: answer !== undefined,
  };
  // After a change from "N" to "Y" the old verdict stays in `state`, but this is true until the
  // new answer arrives.
  return { state, isAwaitingAnswer: question !== undefined && answer?.question !== question };
}
