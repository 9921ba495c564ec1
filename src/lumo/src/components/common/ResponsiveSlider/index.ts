export { default as ResponsiveSliderContainer } from '../ResponsiveContainer';
export { ResponsiveSlider as default } from './ResponsiveSlider';
