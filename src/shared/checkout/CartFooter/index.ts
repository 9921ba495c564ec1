export { CartFooter, defaultPricing, type ICartFooterProps } from './CartFooter';
