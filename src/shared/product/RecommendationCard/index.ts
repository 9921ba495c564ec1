export { Button } from './Button';
export { type IRecommendationCardProps, ProductCard } from './ProductCard';
export { type IRecommendedProduct, type IRecommendedSummary, recommendedProduct } from './shape';
export { TaggedImage } from './TaggedImage';
