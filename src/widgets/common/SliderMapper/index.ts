export { type ISliderMapperProps, SliderMapper as default } from './SliderMapper';
