export { HeaderBanner, type IHeaderBannerData } from './HeaderBanner';
