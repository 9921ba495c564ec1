export { AddressForm } from './AddressForm';
export type { IAddAddress } from './types';
