export { FomoCard } from './FomoCard';
