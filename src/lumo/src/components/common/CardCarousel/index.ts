export { Carousel as default } from './Carousel';
export { CardCarousel, type ICardCarouselProps } from './CardCarousel';
