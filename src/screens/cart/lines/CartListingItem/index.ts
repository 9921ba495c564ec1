export { CartListingItem, type ICartListingProps } from './CartListingItem';
