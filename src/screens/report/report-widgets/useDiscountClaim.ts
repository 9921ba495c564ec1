import { useEffect, useEffectEvent, useState } from 'react';

import { useTreatmentRecommendationsStore } from './useTreatmentRecommendationsStore';

const UNTIL_COLLAPSE = 400;
/** By then the kits have closed. */
const UNTIL_BURST = 1400;

/** What follows the claim, one after the other: the plan comes into view, its kits close, the new price bursts. */
export function useDiscountClaim(bringIntoView: () => void) {
  const discountClaimed = useTreatmentRecommendationsStore((store) => store.discountClaimed);
  const [stage, setStage] = useState<'open' | 'collapsed' | 'burst'>('open');
  const show = useEffectEvent(bringIntoView);

  useEffect(() => {
    if (!discountClaimed) return undefined;
    show();
    const timers = [
      setTimeout(() => setStage('collapsed'), UNTIL_COLLAPSE),
      setTimeout(() => setStage('burst'), UNTIL_BURST),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setStage('open');
    };
  }, [discountClaimed]);

  return { discountClaimed, collapsed: stage !== 'open', showsBurst: stage === 'burst' };
}
