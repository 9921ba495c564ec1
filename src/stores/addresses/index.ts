export {
  type AddressOutcome,
  createAddress,
  deleteAddress,
  getAddresses,
  getPincodeDetails,
  getStates,
  setDefaultAddress,
  updateAddress,
} from './addressOperations';
export {
  type AddressListResponse,
  type AddressRecord,
  addressRecord,
  type IAddressStates,
  type IRequiredFields,
  requiredAddressFields,
  type StatesResponse,
} from './addressRecord';
export {
  createAddressApi,
  deleteAddressApi,
  getAddressesApi,
  getPincodeDetailsApi,
  getStatesApi,
  setDefaultAddressApi,
  updateAddressApi,
} from './addressRequests';
export type { IAddressEvent } from './reportedOperations';
export { useAddress } from './useAddress';
export { useAddressLocal } from './useAddressLocal';
export { startAddresses, useAddressStore } from './useAddressStore';
