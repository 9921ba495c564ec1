export { ProductSwitch as default } from './ProductSwitch';
