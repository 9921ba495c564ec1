export { ImageBanner as default } from './ImageBanner';
