import { round } from 'es-toolkit';

import { REWARDS } from '../data/paying/rewards.ts';
import { rupees } from '../rupees.ts';

/** What is paid ahead of a partial cash on delivery: a fifth, in whole rupees. */
const partialAmountOf = (toPay: number): number => Math.min(toPay, Math.ceil(toPay / 5));

/** The gateway is always left a rupee to charge. */
export const rewardedAmountOf = (toPay: number, worth: number): number =>
  Math.max(0, Math.min(worth, Math.floor(toPay - 1)));

/** They don't pass the gateway, so no reward holds for them. */
const DIRECT_METHODS = ['UPI', 'PHONEPE_GOKWIK', 'GPAY_GOKWIK', 'PAYTM_GOKWIK', 'CRED', 'SIMPLPAYIN3'];

/** Where `paymentInfoOf` tells what a method costs. */
export function paymentInfoKeyOf(method: string) {
  if (method === 'CARD' || method === 'CASH_ON_DELIVERY' || method === 'PARTIAL_COD') return method;
  return DIRECT_METHODS.includes(method) ? 'DIRECT' : 'CART_AND_NET_BANKING';
}

/** What each way of paying costs, by the keys that the payment page's sections name. */
export function paymentInfoOf(toPay: number, rewardId = '') {
  const partialAmount = partialAmountOf(toPay);
  const reward = REWARDS.find((it) => it.rewardId === rewardId);
  const whole = { totalAmount: toPay, paymentText: 'To Pay' };
  const rewarded = reward && {
    ...whole,
    totalAmount: round(toPay - rewardedAmountOf(toPay, reward.worth), 2),
    dynamicText: `${reward.title} pay ${rupees(rewardedAmountOf(toPay, reward.worth))}`,
  };
  const unrewarded = {
    ...whole,
    ...(reward && { warningData: { text: 'Your reward does not hold for this way to pay' } }),
  };
  return {
    CART_AND_NET_BANKING: rewarded && !reward.isForCards ? rewarded : unrewarded,
    CARD: rewarded ?? whole,
    DIRECT: unrewarded,
    CASH_ON_DELIVERY: { ...unrewarded, dynamicText: 'Pay when your parcel arrives' },
    PARTIAL_COD: {
      ...unrewarded,
      partialAmount,
      remainingAmount: round(toPay - partialAmount, 2),
      dynamicText: `${rupees(partialAmount)} now, the rest on delivery`,
    },
  };
}
