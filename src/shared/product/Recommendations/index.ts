export { CartRecommendationCarousel, safeKeyGenerator } from './CartRecommendationCarousel';
export { CartRecommendationContainer, type IAddRequest } from './CartRecommendationContainer';
export { type RecommendationGroups, recommendationGroups } from './groups';
export { contactsOrders, ProductRecommendation } from './ProductRecommendation';
