export {
  type IRecommendations,
  type IRecommendedProductsProps,
  RecommendedProducts as default,
} from './RecommendedProducts';
