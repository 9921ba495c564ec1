import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { usePaymentEligibility } from '@/stores/cart';

/** Who lends to this customer. It is known when the page opens, and lost each time that they leave the checkout. */
export function useEligibility() {
  const [state, actions] = usePaymentEligibility();
  const { eligibilityData, hasEligibilityCallBeenMade, isEligibilityCallBeingMade } = state;
  const isMissed = useIsFocused() && !hasEligibilityCallBeenMade && !isEligibilityCallBeingMade;
  const askAgain = useEffectEvent(() => void actions.checkAllEligibility());
  useEffect(() => {
    if (isMissed) askAgain();
  }, [isMissed]);

  // Until they answer, no way to pay goes and comes back under a finger.
  const [known, setKnown] = useState(eligibilityData);
  if (eligibilityData && eligibilityData !== known) setKnown(eligibilityData);
  return known;
}
