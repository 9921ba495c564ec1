export { AddressesBottomSheet } from './AddressesBottomSheet';
