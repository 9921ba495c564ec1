export { CardCarouselWrapper } from './CardCarouselWrapper';
