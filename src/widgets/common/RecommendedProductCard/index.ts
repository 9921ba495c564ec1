export {
  type IRecommendedProduct,
  type IRecommendedProductCardProps,
  RecommendedProductCard as default,
} from './RecommendedProductCard';
