export { safeKeyGenerator } from './CartRecommendationCarousel';
export { CartRecommendationContainer } from './CartRecommendationContainer';
export { type RecommendationGroups, recommendationGroups } from './groups';
export { contactsOrders, ProductRecommendation } from './ProductRecommendation';
