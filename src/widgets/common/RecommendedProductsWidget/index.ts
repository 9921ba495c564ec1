export {
  type IRecommendedProductsWidgetProps,
  RecommendedProductsWidget as default,
} from './RecommendedProductsWidget';
