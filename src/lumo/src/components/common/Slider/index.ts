export { type ISliderProps, Slider as default } from './Slider';
