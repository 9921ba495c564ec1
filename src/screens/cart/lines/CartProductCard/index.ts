export { CartProductCard } from './CartProductCard';
