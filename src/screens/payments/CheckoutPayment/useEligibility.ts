import { useIsFocused } from '@react-navigation/native';
import { isEqual, omitBy } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent, useState } from 'react';

import { usePaymentEligibility } from '@/stores/cart';
import type { EligibilityData } from '@/stores/payment-eligibility';

/** Who lends to this customer. It is known when the page opens, and lost each time that they leave the checkout. */
export function useEligibility() {
  const [state, actions] = usePaymentEligibility();
  const { eligibilityData, hasEligibilityCallBeenMade, isEligibilityCallBeingMade } = state;
  const isMissed = useIsFocused() && !hasEligibilityCallBeenMade && !isEligibilityCallBeingMade;
  const askAgain = useEffectEvent(() => void actions.checkAllEligibility());
  useEffect(() => {
    if (isMissed) askAgain();
  }, [isMissed]);

  // Their next answer may come late, or not at all: no way to pay goes from under a finger meanwhile.
  const [known, setKnown] = useState<Partial<EligibilityData>>({});
  const latest = { ...known, ...omitBy({ ...eligibilityData }, isEmpty) };
  if (!isEqual(latest, known)) setKnown(latest);
  return known;
}
