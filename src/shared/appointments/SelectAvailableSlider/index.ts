export { type ISelectAvailableSliderProps, SelectAvailableSlider, type SliderItem } from './SelectAvailableSlider';
