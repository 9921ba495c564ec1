export { CommonCardCarousel as default } from './CommonCardCarousel';
