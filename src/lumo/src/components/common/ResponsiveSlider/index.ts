export { default as ResponsiveSliderContainer } from '../ResponsiveContainer';
export { type IResponsiveSliderProps, ResponsiveSlider as default } from './ResponsiveSlider';
