export { CarouselMapperWithBullets as default, type ICarouselMapperProps } from './CarouselMapperWithBullets';
