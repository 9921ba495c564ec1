export { CartHeader, CartHeader as default, type ICartHeaderProps } from './CartHeader';
