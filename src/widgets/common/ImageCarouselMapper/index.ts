export { ImageCarouselMapper as default } from './ImageCarouselMapper';
