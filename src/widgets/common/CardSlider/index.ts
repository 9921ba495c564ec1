export { CardSlider as default } from './CardSlider';
