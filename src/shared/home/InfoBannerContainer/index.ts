export { InfoBannerContainer } from './InfoBannerContainer';
export { ShimmerToastV2 } from './ShimmerToastV2';
