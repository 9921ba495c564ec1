export { CardSlider as default, type ICardSliderProps } from './CardSlider';
