export { Banner as default, type IBannerProps } from './Banner';
