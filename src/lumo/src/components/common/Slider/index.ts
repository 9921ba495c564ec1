export { Slider as default } from './Slider';
export { SlideTimer } from './SlideTimer';
export { type ISlideChange, useSlideInView } from './useSlideInView';
