export { recommendedProduct } from './shape';
export { TreatmentRecommendationProduct } from './TreatmentRecommendationProduct';
