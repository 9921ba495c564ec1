export { type RecommendedProduct, recommendedProduct } from './shape';
export { TreatmentRecommendationProduct } from './TreatmentRecommendationProduct';
