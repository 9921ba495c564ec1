export { Carousel as default, type ICarouselProps } from './Carousel';
export { CardCarousel, type ICardCarouselProps } from './CardCarousel';
