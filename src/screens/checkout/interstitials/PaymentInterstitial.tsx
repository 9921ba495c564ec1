import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { flag, openRecord } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';
import { fetchCart } from '@/stores/cart';
import { ensureSavedCards, getPaymentJsonData, usePaymentJsonStore } from '@/stores/checkout';
import {
  checkAllEligibility,
  handleInitializeAppPresenceChecks,
  usePaymentEligibilityStore,
} from '@/stores/payment-eligibility';
import { fetchWalletPoints } from '@/stores/wallet';
import { useInForeGroundAfterLongTime } from '@/utils/useInForeGroundAfterLongTime';

import { loadAddresses, loadCart, selectAddress } from './fetches';
import { Interstitial } from './Interstitial';
import { stepOfPayment } from './nextStep';
import { useVisit } from './useVisit';
import { useVisitFetches } from './useVisitFetches';

/** The others are the payment screen's. */
export const routeParams = openRecord({ shouldFetchWalletPoints: flag, forceFetchCart: flag });

/** In seconds: by then the ways to pay may be others. */
const LONG_ABSENCE = 3600;

/** Whether it is known how the customer may pay. Leaving the checkout voids a check, so the way back starts another. */
function useEligibility(mayAsk: boolean): boolean {
  const isFocused = useIsFocused();
  const { hasEligibilityCallBeenMade, isEligibilityCallBeingMade, isAboutTopUp, resetEligibilityData } =
    usePaymentEligibilityStore();
  useEffect(() => {
    if (isAboutTopUp && isFocused) resetEligibilityData();
  }, [isAboutTopUp, isFocused, resetEligibilityData]);

  const isKnown = hasEligibilityCallBeenMade && !isAboutTopUp;
  const isDue = mayAsk && isFocused && !hasEligibilityCallBeenMade && !isEligibilityCallBeingMade && !isAboutTopUp;
  useEffect(() => {
    if (isDue) void checkAllEligibility();
  }, [isDue]);
  return isKnown;
}

/** Gathers what the payment screen needs. */
export function PaymentInterstitial({ route }: IScreenProps) {
  const { shouldFetchWalletPoints, forceFetchCart, ...params } = routeParams(route.params) ?? {};
  const visit = useVisit();
  const isLoggedIn = visit.customer === 'loggedIn';
  const { outcome, outcomeOf, start, retry } = useVisitFetches(
    {
      presence: handleInitializeAppPresenceChecks,
      cart: forceFetchCart ? fetchCart : loadCart,
      paymentPage: getPaymentJsonData,
      savedCards: ensureSavedCards,
      addresses: loadAddresses,
    },
    isLoggedIn,
  );
  // Before the phone has been asked, CRED would count as absent.
  const isEligibilityKnown = useEligibility(isLoggedIn && outcomeOf('presence') === 'done');

  const hasCustomer = useRawUserStore(({ user }) => user.isLoggedIn);
  useEffect(() => {
    if (shouldFetchWalletPoints && hasCustomer) void fetchWalletPoints();
  }, [shouldFetchWalletPoints, hasCustomer]);

  useInForeGroundAfterLongTime({
    timeoutInSeconds: LONG_ABSENCE,
    doRefresh() {
      usePaymentJsonStore.getState().resetPaymentJsonData();
      if (hasCustomer) start('paymentPage', getPaymentJsonData);
    },
  });

  const hasSelectionBeenTried = outcomeOf('selection') !== undefined;
  const step = stepOfPayment({ ...visit, fetches: outcome, hasSelectionBeenTried, isEligibilityKnown, params });

  const idToSelect = step.kind === 'selectAddress' ? step.id : undefined;
  const select = useEffectEvent((id: string) => start('selection', () => selectAddress(id)));
  useEffect(() => {
    if (idToSelect) select(idToSelect);
  }, [idToSelect]);

  return <Interstitial step={step} onRetry={retry} />;
}
