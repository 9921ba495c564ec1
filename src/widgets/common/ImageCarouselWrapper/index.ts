export { ImageCarouselWrapper as default } from './ImageCarouselWrapper';
