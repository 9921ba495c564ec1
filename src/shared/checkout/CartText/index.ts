export { CartText, CartText as default, type ICartTextProps } from './CartText';
