export { type IImageBannerProps, ImageBanner as default } from './ImageBanner';
