export { CategoryCard } from './CategoryCard';
export { CategoryCardsGrid as default, type ICategoryCardsGridProps } from './CategoryCardsGrid';
