export { CartAddressListing } from './CartAddressListing';
