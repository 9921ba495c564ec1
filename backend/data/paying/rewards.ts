/** What the rewards partner offers every customer. Only the gateway can split a payment with it. */
export const REWARDS = [
  { rewardId: 'rwd_miles', title: 'SkyTrail miles', worth: 40, isForCards: false },
  { rewardId: 'rwd_card', title: 'Visa card points', worth: 75, isForCards: true },
] as const;

/** The cards that the reward for cards holds for. */
export const REWARDED_CARD_RANGES = /^4/;
