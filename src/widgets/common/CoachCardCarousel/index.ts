export { CoachCardCarousel as default, type ICoachCardCarouselProps } from './CoachCardCarousel';
export { CoachCardRenderItem } from './CoachCardRenderItem';
