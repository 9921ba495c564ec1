export { type IRecommendations, RecommendedProducts as default } from './RecommendedProducts';
