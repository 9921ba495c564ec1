export { AddNewAddress, AddressPage } from './AddNewAddress';
export { addressPageParams } from './addressPageParams';
