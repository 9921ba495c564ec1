export { Carousel as default, type ICarouselPageProps, type ICarouselProps } from './Carousel';
export { CarouselItem, MEDIA_ASPECT_RATIO } from './CarouselItem';
export { useCarousel } from './useCarousel';
