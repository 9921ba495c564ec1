export { ImageCarouselWrapper } from './ImageCarouselWrapper';
