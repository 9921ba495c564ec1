export { CartFooter, type ICartFooterProps } from './CartFooter';
