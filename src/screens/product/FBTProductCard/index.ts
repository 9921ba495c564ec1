export { FBTProductCard } from './FBTProductCard';
export { FBTProductCardsContainer } from './FBTProductCardsContainer';
