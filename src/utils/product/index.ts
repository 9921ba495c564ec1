export {
  baseProduct,
  defaultProduct,
  type IBaseProduct,
  type ICateogry,
  type IProductCardProps,
  productPricing,
} from './baseProduct';
export { type IMediaSlide, mediaSlide } from './mediaSlide';
export { productKeyOf } from './productKey';
