import { isEqual } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { watchPage } from '@/core/navigation/navigationRef';
import { useBottomSheetController } from '@/lumo/src/hooks';
import { type AddressRecord, getStates, isPickOnItsWay, useAddress } from '@/stores/addresses';
import { useFetchAddressAndStates } from '@/stores/checkout';

import { useAddressEntry } from '../address-fields/useAddressEntry';
import type { IAddressPageParams } from './addressPageParams';

export function useAddNewAddress(params: IAddressPageParams) {
  const { addressDetail, onEdit, selectOnSave, source } = params;
  const [{ allStates, hasAddresses, isAddressLoading }, addresses] = useAddress();
  const entry = useAddressEntry(params);
  const [selectStateOption, openStates, closeStates] = useBottomSheetController();
  const [isSaving, setIsSaving] = useState(false);
  const sent = useRef<readonly AddressRecord[]>([]);
  useFetchAddressAndStates({ fetchStates: true });

  const reportSeen = useEffectEvent(() => addresses.onAddressFormSeen(source, onEdit));
  useEffect(() => reportSeen(), []);

  /** Of a failure the customer has been told, and finds the form as they left it. */
  async function saveAnd(goOn: () => void): Promise<void> {
    if (!entry.isEnable) return;
    const isStillHere = watchPage();
    const { id = '', source: origin = '' } = addressDetail;
    const record = { ...entry.addressState, id, source: origin, addressEmail: entry.addressState.email };
    const wasSent = sent.current.some((earlier) => isEqual(earlier, record));
    sent.current = [...sent.current, record];
    setIsSaving(true);
    const outcome = await (onEdit
      ? addresses.onEditAddress(record, source)
      : addresses.onAddNewAddress(record, source, wasSent));
    if (outcome === 'success') {
      // What they have picked since then stands.
      if (selectOnSave && id && !isPickOnItsWay()) void addresses.setDefaultAddress(id);
      if (isStillHere()) goOn();
    }
    setIsSaving(false);
  }

  function onStatesSelected(): void {
    Keyboard.dismiss();
    entry.onFocus('state');
    openStates();
    // Asks only if the first try has failed.
    void getStates();
  }

  function onCloseBS(): void {
    entry.onInputClosed();
    closeStates();
  }

  // The open list of states fills in its place.
  const isLoading = isSaving || (isAddressLoading && !selectStateOption);
  return [
    { entry, allStates, hasAddresses, selectStateOption, isLoading },
    { saveAnd, onStatesSelected, onCloseBS },
  ] as const;
}
