export { type ICartHeaderProps, CartHeader } from './CartHeader';
