export {
  createAddressApi,
  deleteAddressApi,
  getAddressesApi,
  getPincodeDetailsApi,
  getStatesApi,
  setDefaultAddressApi,
  updateAddressApi,
} from './addressRequests';
export { startAddresses, useAddressStore } from './useAddressStore';
