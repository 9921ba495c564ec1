/*
 * Checks the typed card against the chosen reward. Checks are numbered, and an answer counts just
 * while its number is still the latest, so a slow one cannot replace the verdict on a newer card.
 */
import { useEffect, useRef } from 'react';

import { useRewardsStore } from '@/stores/payments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { askAboutCard } from './rewardRequests';

const { getState: store } = useRewardsStore;

/** For a card form: asks whether a reward for cards holds for the typed card. The answer is the store's `callout`. */
export function useVerifyReward() {
  const checks = useRef({ latest: 0 });
  useEffect(() => {
    const { current } = checks;
    store().resetCallout();
    // Raises the number on unmount, so an answer still under way is not stored.
    return () => void (current.latest += 1);
  }, []);

  async function verifyRewardOnCard(cardBin: string): Promise<void> {
    const { selectedReward } = store();
    if (selectedReward?.applicableOnPaymentMethod !== 'card') return;
    const check = checks.current.latest + 1;
    checks.current.latest = check;
    // A failed request becomes no answer, and the verdict so far stays.
    const answer = await askAboutCard(cardBin, selectedReward.rewardId).catch(() => undefined);
    if (!answer || check !== checks.current.latest) return;
    if (!answer.isCardEnabled) analytics.trigger(EVENT_MAP.TWID_PAYMENT_FAILURE, selectedReward);
    store().setCallout(answer);
  }

  return { verifyRewardOnCard };
}
