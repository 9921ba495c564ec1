export { CartItemHandler } from './CartItemHandler';
