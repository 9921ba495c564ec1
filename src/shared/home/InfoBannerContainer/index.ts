export { InfoBannerContainer, InfoBannerContainer as InfoBannerContainerWrapper } from './InfoBannerContainer';
export { ShimmerToastV2 } from './ShimmerToastV2';
