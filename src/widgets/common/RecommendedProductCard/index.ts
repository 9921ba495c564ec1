export { type IRecommendedProduct, RecommendedProductCard as default } from './RecommendedProductCard';
