export { InfoBannerContainer } from './InfoBannerContainer';
