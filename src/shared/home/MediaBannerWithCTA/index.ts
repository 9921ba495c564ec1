export { type IMediaBannerWithCTAProps, MediaBannerWithCTA } from './MediaBannerWithCTA';
export { useMediaBannerWithCTAScreen } from './useMediaBannerWithCTAScreen';
