import { useEffect } from 'react';

import { useCart, useCartStore } from '@/stores/cart';
import { type IPaymentJson, usePaymentJsonStore } from '@/stores/checkout';
import { useRewardsStore } from '@/stores/payments';

import { dropReward, loadRewards } from './rewardOperations';

export const areRewardsOffered = (page: IPaymentJson | null, walletPoints: number): boolean =>
  Boolean(page?.twidRewardsEnabled && !(page.hideTwidIfWalletBalanceAvailable && walletPoints));

/** For the order's payment page: the rewards for its cart. A choice lasts as long as the page and the cart's sums. */
export function useInitialRewardsData() {
  const { totalAmount = 0, discountedPrice, walletPoints, paymentInfo } = useCart().state;
  const isOffered = usePaymentJsonStore(({ paymentJson }) => areRewardsOffered(paymentJson, walletPoints));
  const { rewardsData, applying, selectedReward } = useRewardsStore();

  // The wallet's part changes what is left to pay, but not the total.
  useEffect(() => {
    if (isOffered && totalAmount > 0) void loadRewards(totalAmount);
    return dropReward;
  }, [isOffered, totalAmount, discountedPrice, walletPoints]);

  // Each answer of the cart tells its amounts without the reward.
  useEffect(() => {
    const { selectedReward: chosen, rewardsData: offer } = useRewardsStore.getState();
    const amounts = offer?.paymentInfo;
    if (chosen && amounts && amounts !== paymentInfo) useCartStore.getState().setCartPaymentInfo(amounts);
  }, [paymentInfo]);

  return { rewardsData, applying, selectedReward };
}
