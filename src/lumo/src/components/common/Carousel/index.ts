export { Carousel as default, type ICarouselProps } from './Carousel';
export { useCarousel } from './useCarousel';
