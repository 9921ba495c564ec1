export {
  createAddress,
  deleteAddress,
  getAddresses,
  getStates,
  isPickOnItsWay,
  setDefaultAddress,
  updateAddress,
  useIsAddressChanging,
} from './addressOperations';
export {
  type AddressRecord,
  addressRecord,
  type IAddressStates,
  type IRequiredFields,
  type PincodeDetails,
  requiredAddressFields,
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
export { keepOrderPincode } from './lastOrder';
export type { IAddressEvent } from './reportedOperations';
export { useAddress } from './useAddress';
export { useAddressLocal } from './useAddressLocal';
export { useDeliveryEstimate } from './useDeliveryEstimate';
export { startAddresses } from './startAddresses';
export { useAddressStore } from './useAddressStore';
