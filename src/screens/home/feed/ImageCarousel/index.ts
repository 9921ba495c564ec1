export { ImageCarousel } from './ImageCarousel';
