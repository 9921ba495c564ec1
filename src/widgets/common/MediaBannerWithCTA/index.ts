export { type IMediaBannerWithCTAProps, MediaBannerWithCTA as default } from './MediaBannerWithCTA';
export { useMediaBannerWithCTAScreen } from './useMediaBannerWithCTAScreen';
