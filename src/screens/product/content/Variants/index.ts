export { productVariations } from './shape';
export { type IVariantProps, Variants } from './Variants';
