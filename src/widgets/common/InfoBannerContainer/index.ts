export { InfoBannerContainer as default } from './InfoBannerContainer';
