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
  /** Where the customer wants parcels to go. Null until the addresses are known, then "" for nowhere. */
  selectedAddressId: string | null;
  /** Where they go as the back end has it. */
  knownAddressId: string | null;
  /** The customer has picked another address, and the back end hasn't confirmed it: an order would go to the old one. */
  isPickOnItsWay: boolean;
  haveAddressesBeenFetched: boolean;
}

interface IAddressStore extends IAddressData {
  setIsAddressLoading: (isAddressLoading?: boolean) => void;
  updateStates: (answer: StatesResponse) => void;
  updateAddresses: (answer?: AddressListResponse) => void;
  updateSelectedAddressId: (id?: string) => void;
  /** Undefined ends it: what the back end has counts again. */
  showPick: (addressId?: string) => void;
  resetAddressData: () => void;
}

const NOTHING_KNOWN: IAddressData = {
  addresses: null,
  statesOfIndia: null,
  isAddressLoading: false,
  hasAddresses: false,
  selectedAddressId: null,
  knownAddressId: null,
  isPickOnItsWay: false,
  haveAddressesBeenFetched: false,
};

const known = (knownAddressId: string, book: IAddressData) => ({
  knownAddressId,
  selectedAddressId: book.isPickOnItsWay ? book.selectedAddressId : knownAddressId,
});

export const useAddressStore = create<IAddressStore>((set) => ({
  ...NOTHING_KNOWN,
  setIsAddressLoading: (isAddressLoading = false) => set({ isAddressLoading }),
  updateStates: (statesOfIndia) => set({ statesOfIndia }),
  updateAddresses: (addresses = { address: [] }) =>
    set((book) => ({
      ...known(addresses.selectedAddressId ?? '', book),
      addresses,
      // Nothing can be sent to one without an id: form and payment would hand the customer to each other for ever.
      hasAddresses: !addresses.ifAddressesPoweredByGokwik && addresses.address.some(({ id }) => id),
      haveAddressesBeenFetched: true,
    })),
  updateSelectedAddressId: (addressId = '') => set((book) => known(addressId, book)),
  showPick: (addressId) =>
    set(({ knownAddressId }) => ({
      selectedAddressId: addressId ?? knownAddressId,
      isPickOnItsWay: addressId !== undefined,
    })),
  resetAddressData: () => set(NOTHING_KNOWN),
}));
