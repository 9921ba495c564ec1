export { type IProductSwitchProps, ProductSwitch as default } from './ProductSwitch';
