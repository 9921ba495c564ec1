export {
  baseProduct,
  defaultProduct,
  type IBaseProduct,
  type ICateogry,
  type IProductCardProps,
  productPricing,
} from './baseProduct';
export { isReviewerEmail } from './isReviewerEmail';
export { type IMediaSlide, mediaSlide } from './mediaSlide';
export { productKeyOf } from './productKey';
