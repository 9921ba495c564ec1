export { Slider as default } from './Slider';
export { type ISlideChange, useSlideInView } from './useSlideInView';
export { useSlideTimer } from './useSlideTimer';
