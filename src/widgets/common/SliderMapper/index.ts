export {
  type ISliderMapperProps,
  SliderMapper as default,
  SliderMapper as SliderMapperContainer,
} from './SliderMapper';
