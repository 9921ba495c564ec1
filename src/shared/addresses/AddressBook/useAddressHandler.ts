import { useState } from 'react';

import type { AddressRecord } from '@/stores/addresses';

import type { useBSController } from './useBSController';

export interface IAddressBookActions {
  onAddressSelect?: (address: AddressRecord) => unknown;
  onAddNewAddress?: (address: AddressRecord, source?: string) => unknown;
  onEditAddress?: (address: AddressRecord, source?: string) => unknown;
  onDeleteAddress?: (address: AddressRecord) => unknown;
}

/** Holds the address that a sheet is about. A sheet closes as its action starts, without waiting for the answer. */
export function useAddressHandler(book: IAddressBookActions, sheets: ReturnType<typeof useBSController>['actions']) {
  const [addressToEdit, setAddressToEdit] = useState<AddressRecord>();
  const [addressToDelete, setAddressToDelete] = useState<AddressRecord>();

  const actions = {
    handleAddNewAddress: (address: AddressRecord, source?: string) => {
      book.onAddNewAddress?.(address, source);
      sheets.closeAddAddressBS();
    },
    handleEditAddress: (address: AddressRecord, source?: string) => {
      book.onEditAddress?.(address, source);
      sheets.closeEditAddressBS();
    },
    handleDeleteAddress: () => {
      if (addressToDelete) book.onDeleteAddress?.(addressToDelete);
      // The sheet can still be pressed while it fades.
      setAddressToDelete(undefined);
      sheets.closeDeleteAddressBS();
    },
    onHandleEditAddress: (address: AddressRecord) => {
      // A copy, so that the form is filled anew also for the address that it showed last.
      setAddressToEdit({ ...address });
      sheets.openEditAddressBS();
    },
    onHandleDeleteAddress: (address: AddressRecord) => {
      setAddressToDelete(address);
      sheets.openDeleteAddressBS();
    },
  };
  return { addressToEdit, actions };
}
