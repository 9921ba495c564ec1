export { CardCarouselWrapper as default } from './CardCarouselWrapper';
