export { type IOfferBannerSliderProps, OfferBannerSlider } from './OfferBannerSlider';
export { type IOfferDetailsBottomSheetProps, OfferDetailsBottomSheet } from './OfferDetailsBottomSheet';
export { PayExtraCallout } from './PayExtraCallout';
export { type IPayUsingRewardsProps, PayUsingRewards } from './PayUsingRewards';
export { Rewards } from './Rewards';
export { areRewardsOffered, useInitialRewardsData } from './useInitialRewardsData';
export { usePageContent } from './usePageContent';
export { useVerifyReward } from './useVerifyReward';
