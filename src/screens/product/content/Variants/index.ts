export { productVariations } from './shape';
export { Variants } from './Variants';
