export { OfferBannerSlider } from './OfferBannerSlider';
export { OfferDetailsBottomSheet } from './OfferDetailsBottomSheet';
export { PayExtraCallout } from './PayExtraCallout';
export { PayUsingRewards } from './PayUsingRewards';
export { Rewards } from './Rewards';
export { areRewardsOffered, useInitialRewardsData } from './useInitialRewardsData';
export { usePageContent } from './usePageContent';
export { useVerifyReward } from './useVerifyReward';
