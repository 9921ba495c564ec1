export { Button } from './Button';
export { type IRecommendationCardSettings, ProductCard } from './ProductCard';
export { type IRecommendedProduct, type IRecommendedSummary, recommendedProduct } from './shape';
export { TaggedImage } from './TaggedImage';
