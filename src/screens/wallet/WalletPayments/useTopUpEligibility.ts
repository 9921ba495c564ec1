import { useEffect, useEffectEvent } from 'react';

import { useCred } from '@/shared/payments/useCred';
import { usePaymentEligibility } from '@/stores/cart';
import { handleInitializeAppPresenceChecks, useAppPresenceStore } from '@/stores/payment-eligibility';

/** What decides which ways to pay `amount` this customer gets on this phone. */
export function useTopUpEligibility(amount: number) {
  const [{ eligibilityData, hasEligibilityCallBeenMade }, { checkBnplEligibility }] = usePaymentEligibility({
    amount,
    type: 'wallet',
  });
  const simplBnplData = eligibilityData?.simplData ?? {};
  // An earlier verdict was for another amount.
  const askLendersAgain = useEffectEvent(() => {
    if (simplBnplData.isSimplBnplEligible && hasEligibilityCallBeenMade) void checkBnplEligibility();
  });
  useEffect(() => askLendersAgain(), [amount]);

  const { cred, phonepe, gpay, paytm } = useAppPresenceStore();
  const areAppsKnown = phonepe.presenceChecked && gpay.presenceChecked && paytm.presenceChecked;
  // Not every way to this screen leads through the cart, which looks for them.
  const lookForApps = useEffectEvent(() => {
    if (!areAppsKnown || !cred.presenceChecked) void handleInitializeAppPresenceChecks();
  });
  useEffect(() => lookForApps(), []);

  const appPresenceCheck = areAppsKnown
    ? {
        isPhonePayPresent: phonepe.isAppSupported,
        isGPayPresent: gpay.isAppSupported,
        isPaytmPresent: paytm.isAppSupported,
      }
    : undefined;
  return { simplBnplData, appPresenceCheck, credData: useCred(amount).state };
}
