export { HeaderBanner as default, type IHeaderBannerData } from './HeaderBanner';
