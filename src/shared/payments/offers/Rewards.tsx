/*
 * Joins the rewards state to the list that shows it. Picks go back through `useRewardsData`, and
 * the rows are locked while the order is being paid.
 */
import Loading from '@/lumo/src/components/common/Loading';
import { useIsOrderBeingPaid } from '@/shared/payments/engine';

import { PayUsingRewards } from './PayUsingRewards';
import { useRewardsData } from './useRewardsData';

/** The rewards block of the order's payment page. */
export function Rewards() {
  const { rewardsData, applying, onSelectReward, selectedReward } = useRewardsData();
  const isBusy = useIsOrderBeingPaid();
  // Before an answer, or with one that offers nothing, no heading or empty card is drawn.
  if (!rewardsData?.recommendedMethod && !rewardsData?.otherMethods?.length) return null;
  return (
    <>
      <Loading isLoading={applying} />
      <PayUsingRewards
        {...rewardsData}
        selectedReward={selectedReward}
        isBusy={isBusy}
        onSelectReward={onSelectReward}
      />
    </>
  );
}
