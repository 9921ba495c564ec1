export { type IMiniInfoBannerItem, MiniInfoBannerBackground, MiniInfoBannerItem } from './MiniInfoBanner';
export { miniInfoBannerItem } from './shape';
