export { type IMediaBannerWithCTAProps, MediaBannerWithCTA } from './MediaBannerWithCTA';
export { banner as mediaBanner } from './shape';
