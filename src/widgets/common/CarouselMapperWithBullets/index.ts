export { CarouselMapperWithBullets as default } from './CarouselMapperWithBullets';
