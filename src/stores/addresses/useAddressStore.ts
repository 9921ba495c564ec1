import { create } from 'zustand';

import type { AddressListResponse, StatesResponse } from './addressRecord';

interface IAddressData {
  /** The back end's last answer about the customer's addresses. */
  addresses: AddressListResponse | null;
  statesOfIndia: StatesResponse | null;
  /** The addresses or the states are being fetched. */
  isAddressLoading: boolean;
  /** Of their own: the checkout partner's don't count. */
  hasAddresses: boolean;
  /** Where parcels go, as the back end has it. Null until the addresses are known, then "" for nowhere. */
  selectedAddressId: string | null;
  haveAddressesBeenFetched: boolean;
}

interface IAddressStore extends IAddressData {
  setIsAddressLoading: (isAddressLoading?: boolean) => void;
  updateStates: (answer: StatesResponse) => void;
  updateAddresses: (answer?: AddressListResponse) => void;
  updateSelectedAddressId: (id?: string) => void;
  resetAddressData: () => void;
}

const NOTHING_KNOWN: IAddressData = {
  addresses: null,
  statesOfIndia: null,
  isAddressLoading: false,
  hasAddresses: false,
  selectedAddressId: null,
  haveAddressesBeenFetched: false,
};

export const useAddressStore = create<IAddressStore>((set) => ({
  ...NOTHING_KNOWN,
  setIsAddressLoading: (isAddressLoading = false) => set({ isAddressLoading }),
  updateStates: (statesOfIndia) => set({ statesOfIndia }),
  updateAddresses: (addresses = { address: [] }) =>
    set({
      addresses,
      // Nothing can be sent to one without an id: form and payment would hand the customer to each other for ever.
      hasAddresses: !addresses.ifAddressesPoweredByGokwik && addresses.address.some(({ id }) => id),
      selectedAddressId: addresses.selectedAddressId ?? '',
      haveAddressesBeenFetched: true,
    }),
  updateSelectedAddressId: (selectedAddressId = '') => set({ selectedAddressId }),
  resetAddressData: () => set(NOTHING_KNOWN),
}));
