import { create } from 'zustand';

import { address, anyRecord, filledText, list, openRecord, record, type Shaped, text } from '@/core/shape';

import { paymentInfo } from '../cart';

/** Points of a partner's programme that pay a part of an order. */
export const reward = openRecord({
  /** An option without one stands for no reward. */
  rewardId: filledText,
  title: text,
  subtitle: filledText,
  icon: address,
  /** "card" when it holds for cards only. */
  applicableOnPaymentMethod: text,
  /** How the payment is split; it goes to the gateway. */
  additionalPaymentData: anyRecord,
});
export type IReward = Shaped<typeof reward>;

/** The rewards on offer. The gateway takes `clientAuthToken` with a reward. */
export const rewardsAnswer = record({
  heading: filledText,
  recommendedMethod: reward,
  otherMethods: list(reward),
  /** What each way of paying costs under the reward that was asked about. */
  paymentInfo,
  clientAuthToken: text,
  analyticsData: anyRecord,
});
export type IRewardsData = Shaped<typeof rewardsAnswer>;

/** Whether the typed card qualifies for a reward that holds for cards only. */
export interface IRewardCallout {
  readonly isCardEnabled?: boolean;
  readonly calloutData?: { readonly text?: string; readonly icon?: string; readonly backgroundColor?: string };
}

interface IRewards {
  rewardsData: IRewardsData | null;
  selectedReward: IReward | null;
  /** The amounts for a new choice are being fetched. Nobody pays meanwhile. */
  applying: boolean;
  callout: IRewardCallout | null;
}

interface IRewardsStore extends IRewards {
  setRewardsData: (rewardsData: IRewardsData | null) => void;
  setSelectedReward: (selectedReward: IReward | null) => void;
  setApplying: (applying: boolean) => void;
  setCallout: (callout: IRewardCallout | null) => void;
  resetCallout: () => void;
  resetSelectedReward: () => void;
}

const NONE: IRewards = { rewardsData: null, selectedReward: null, applying: false, callout: null };

export const useRewardsStore = create<IRewardsStore>((set) => ({
  ...NONE,
  setRewardsData: (rewardsData) => set({ rewardsData }),
  setSelectedReward: (selectedReward) => set({ selectedReward }),
  setApplying: (applying) => set({ applying }),
  setCallout: (callout) => set({ callout }),
  resetCallout: () => set({ callout: null }),
  resetSelectedReward: () => set({ selectedReward: null }),
}));

export const forgetRewards = (): void => useRewardsStore.setState(NONE);
