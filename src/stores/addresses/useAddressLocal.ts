import { useShallow } from 'zustand/react/shallow';

import {
  createAddress,
  deleteAddress,
  getAddresses,
  getPincodeDetails,
  getStates,
  setDefaultAddress,
  updateAddress,
} from './addressOperations';
import { useAddressStore } from './useAddressStore';

const actions = {
  getAddresses,
  getStates,
  getPincodeDetails,
  createAddress,
  updateAddress,
  deleteAddress,
  setDefaultAddress,
  resetAddressData: useAddressStore.getState().resetAddressData,
};

/** The customer's address book and all that can be done with it. */
export function useAddressLocal() {
  const state = useAddressStore(
    useShallow((all) => ({
      stateDropDown: all.statesOfIndia,
      hasAddresses: all.hasAddresses,
      selectedAddressId: all.selectedAddressId,
      isAddressLoading: all.isAddressLoading,
      addresses: all.addresses,
      haveAddressesBeenFetched: all.haveAddressesBeenFetched,
    })),
  );
  return [state, actions] as const;
}
