export { Address as CheckoutAddressNew } from './Address';
