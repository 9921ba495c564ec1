export { type IInfoBannerContainerProps, InfoBannerContainer as default } from './InfoBannerContainer';
