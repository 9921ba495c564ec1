export { type IStackCarouselHandle, type IStackCarouselProps, StackCarousel as default } from './StackCarousel';
