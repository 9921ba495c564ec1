export { type ICartTextProps, CartText } from './CartText';
