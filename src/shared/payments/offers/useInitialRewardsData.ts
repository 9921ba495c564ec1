import { delay } from 'es-toolkit';
import { useEffect, useState } from 'react';

import { useCart, useCartStore } from '@/stores/cart';
import { type IPaymentJson, usePaymentJsonStore } from '@/stores/checkout';
import { useRewardsStore } from '@/stores/payments';

import { dropReward, loadRewards } from './rewardOperations';

export const areRewardsOffered = (page: IPaymentJson | null, walletPoints: number): boolean =>
  Boolean(page?.twidRewardsEnabled && !(page.hideTwidIfWalletBalanceAvailable && walletPoints));

/** How long the page waits for them, in milliseconds. */
const PATIENCE = 1000;

/** For the order's payment page: the rewards for its cart. A choice lasts as long as the page and the cart's sums. */
export function useInitialRewardsData() {
  const { totalAmount = 0, discountedPrice, walletPoints, paymentInfo } = useCart().state;
  const isOffered = usePaymentJsonStore(({ paymentJson }) => areRewardsOffered(paymentJson, walletPoints));
  const { rewardsData, applying, selectedReward } = useRewardsStore();

  const isDue = isOffered && totalAmount > 0;
  // The wallet's part changes what is left to pay, but not the total.
  const sums = [totalAmount, discountedPrice, walletPoints].join(' ');
  const [wait, setWait] = useState({ sums: '', isLate: false });
  useEffect(() => {
    let isLatest = true;
    if (isDue) {
      const loading = loadRewards(totalAmount).then(() => false);
      const patience = delay(PATIENCE).then(() => true);
      void Promise.race([loading, patience]).then((isLate) => isLatest && setWait({ sums, isLate }));
    }
    return () => {
      isLatest = false;
      dropReward();
    };
  }, [isDue, totalAmount, sums]);

  // Each answer of the cart tells its amounts without the reward.
  useEffect(() => {
    const { selectedReward: chosen, rewardsData: offer } = useRewardsStore.getState();
    const amounts = offer?.paymentInfo;
    if (chosen && amounts && amounts !== paymentInfo) useCartStore.getState().setCartPaymentInfo(amounts);
  }, [paymentInfo]);

  const isOver = wait.sums === sums;
  return { rewardsData, applying, selectedReward, isAwaited: isDue && !isOver, isLate: isOver && wait.isLate };
}
