export { AddressSheet } from './AddressSheet';
