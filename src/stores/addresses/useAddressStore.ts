import { create } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';

interface IAddressStore {
  /** The back end's last answer about the customer's addresses. */
  addresses: Readonly<Record<string, unknown>> | null;
  /** Where parcels go. */
  selectedAddressId: string | null;
  resetAddressData: () => void;
}

export const useAddressStore = create<IAddressStore>((set) => ({
  addresses: null,
  selectedAddressId: null,
  resetAddressData: () => set({ addresses: null, selectedAddressId: null }),
}));

/** Called at start. */
export function startAddresses(): void {
  whenCustomerLeaves(useAddressStore.getState().resetAddressData);
}
