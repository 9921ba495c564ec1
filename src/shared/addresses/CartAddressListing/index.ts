export { CartAddressListing, type ICartAddressListingProp } from './CartAddressListing';
