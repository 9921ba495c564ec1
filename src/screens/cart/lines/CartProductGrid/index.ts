export { CartProductGrid } from './CartProductGrid';
