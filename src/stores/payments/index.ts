export {
  countDay,
  dropPayment,
  type IOpenPayment,
  keepPayment,
  markPayment,
  type PaymentKind,
  useOpenPayments,
} from './openPayments';
export { callPaymentWatcher, startPayments, useIsPaymentWatcherNeeded } from './startPayments';
export {
  forgetRewards,
  type IReward,
  type IRewardCallout,
  type IRewardsData,
  rewardsAnswer,
  useRewardsStore,
} from './useRewardsStore';
