import { API_URL } from '@/config/apiUrl';
import { fetchResource, postResource } from '@/core/http';
import { address, color, flag, record, text } from '@/core/shape';
import { type IRewardCallout, type IRewardsData, rewardsAnswer } from '@/stores/payments';

export const cardCheckAnswer = record({
  isCardEnabled: flag,
  calloutData: record({ text, icon: address, backgroundColor: color }),
});

/** In milliseconds. Nobody can pay while a reward is being applied. */
const PATIENCE = 10_000;

/** The rewards on offer, with what each way of paying costs under one of them. Nothing for an answer without any. */
export async function askForRewards(amount: number | undefined, rewardId = ''): Promise<IRewardsData | undefined> {
  const params = { amount, type: 'order', rewardId };
  const { isError, data } = await fetchResource(API_URL.WALLET_TWID, { params, timeout: PATIENCE });
  return isError ? undefined : rewardsAnswer(data);
}

export async function askAboutCard(cardBin: string, rewardId?: string): Promise<IRewardCallout | undefined> {
  const { data } = await postResource(API_URL.VERIFY_CARD_FOR_REWARD, { cardBin, rewardId });
  return cardCheckAnswer(data);
}
