export { CarouselBullets as default, type ICarouselBulletsProps } from './CarouselBullets';
