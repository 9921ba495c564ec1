export { CardRow } from './CardRow';
export { sliderOf } from './shape';
export { getSliderStyles } from './sliderStyles';
export { useSlider } from './useSlider';
