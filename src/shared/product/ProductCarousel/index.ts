export { type IProductCarouselProps, ProductCarousel } from './ProductCarousel';
