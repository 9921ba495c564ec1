export { CommonCardCarousel as default, type ICommonCardCarousel } from './CommonCardCarousel';
