export { type IStackCarouselHandle, StackCarousel as default } from './StackCarousel';
