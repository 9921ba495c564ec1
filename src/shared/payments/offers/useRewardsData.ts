/*
 * Gives the rewards list its state and turns a press into a call of `applyReward`, along with the
 * cart's total.
 */
import { useCart } from '@/stores/cart';
import { type IReward, useRewardsStore } from '@/stores/payments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { applyReward } from './rewardOperations';

export function useRewardsData() {
  const { totalAmount } = useCart().state;
  const { rewardsData, applying, selectedReward } = useRewardsStore();

  /** A second pick undoes the first. With `preselect` it is not the customer who picks. */
  function onSelectReward(reward: IReward, preselect = false): void {
    const isPicked = reward.rewardId === selectedReward?.rewardId;
    if (isPicked && (preselect || !selectedReward)) return;
    // An undone choice is not reported as a selection.
    if (!isPicked && !preselect) analytics.trigger(EVENT_MAP.TWID_METHOD_SELECTED, reward);
    // With 'points' chosen, a second press on it passes null, which asks for the amounts without a
    // reward.
    void applyReward(isPicked || !reward.rewardId ? null : reward, totalAmount);
  }

  return { rewardsData, applying, onSelectReward, selectedReward };
}
