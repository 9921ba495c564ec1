import { isEqual } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { watchPage } from '@/core/navigation/navigationRef';
import { toast } from '@/core/toast';
import { useBottomSheetController, useShortWait } from '@/lumo/src/hooks';
import { type AddressRecord, getStates, useAddress, useAddressStore } from '@/stores/addresses';
import { useFetchAddressAndStates } from '@/stores/checkout';

import { useAddressEntry } from '../address-fields/useAddressEntry';
import type { IAddressPageParams } from './addressPageParams';

const STILL_SAVING = 'Your address is still on its way. We’ll tell you when it is saved.';
const STATES_ON_THEIR_WAY = 'The list of states is still loading. You can type yours.';
const NO_STATES = 'We could not load the list of states. Please try again, or type yours.';

export function useAddNewAddress(params: IAddressPageParams) {
  const { addressDetail, onEdit, selectOnSave, source } = params;
  const [{ allStates, hasAddresses, isAddressLoading }, addresses] = useAddress();
  const entry = useAddressEntry(params);
  const [selectStateOption, openStates, closeStates] = useBottomSheetController();
  const [isSaving, setIsSaving] = useState(false);
  /** What the form has sent for this address, the latest at the end. */
  const sent = useRef<readonly AddressRecord[]>([]);
  // Each of its own: who presses "Save" after the first wait sees that it was heard.
  const isHeldBySave = useShortWait(isSaving);
  const isHeldByBook = useShortWait(isAddressLoading);
  useFetchAddressAndStates({ fetchStates: true });

  const reportSeen = useEffectEvent(() => addresses.onAddressFormSeen(source, onEdit));
  useEffect(() => reportSeen(), []);

  /** Of a failure the customer has been told, and finds the form as they left it. */
  async function saveAnd(goOn: () => void): Promise<void> {
    if (!entry.isEnable) return;
    if (isSaving) toast('warning', STILL_SAVING);
    const isStillHere = watchPage();
    const { id = '', source: origin = '' } = addressDetail;
    const record = { ...entry.addressState, id, source: origin, addressEmail: entry.addressState.email };
    if (isSaving && isEqual(record, sent.current.at(-1))) return;
    // Changed after its save has ended, it is another address.
    const earlier = isSaving ? sent.current : sent.current.filter((one) => isEqual(one, record));
    sent.current = [...earlier, record];
    setIsSaving(true);
    const outcome = await (onEdit
      ? addresses.onEditAddress(record, source)
      : addresses.onAddNewAddress(record, source, earlier));
    // They have waited, changed it and saved it again.
    if (sent.current.at(-1) !== record) return;
    if (outcome === 'success') {
      // What they have picked since then stands.
      const hasPickedAnother = useAddressStore.getState().isPickOnItsWay;
      if (selectOnSave && id && !hasPickedAnother) void addresses.setDefaultAddress(id);
      if (isStillHere()) goOn();
    }
    setIsSaving(false);
  }

  async function onStatesSelected(): Promise<void> {
    Keyboard.dismiss();
    entry.onFocus('state');
    // Asks only if the first try has failed.
    if (await getStates()) return openStates();
    entry.onBlur('state');
    const isOnItsWay = useAddressStore.getState().isAddressLoading;
    toast('warning', isOnItsWay ? STATES_ON_THEIR_WAY : NO_STATES);
  }

  function onCloseBS(): void {
    entry.onBlur('state');
    closeStates();
  }

  return [
    { entry, allStates, hasAddresses, selectStateOption, isLoading: isHeldBySave || isHeldByBook },
    { saveAnd, onStatesSelected, onCloseBS },
  ] as const;
}
