import { mapValues } from 'es-toolkit';
import { useEffect, useEffectEvent, useReducer } from 'react';
import { Keyboard } from 'react-native';

import { useLocalisationContext } from '@/lumo/src/localisation';
import { ADDRESS_FORM_CONSTANTS } from '@/lumo/src/utils/addressConstants';
import { isValidPincode } from '@/lumo/src/utils/addressValidation';
import { type AddressRecord, type IRequiredFields, type PincodeDetails, useAddress } from '@/stores/addresses';

import { beginEntry, changeEntry } from './addressEntry';
import { cleanText } from './cleanText';
import { judgeField } from './judgeField';
import { type FieldKey, useAddressForm } from './useAddressForm';

interface IEntryOptions {
  /** What the fields begin with. */
  addressDetail: AddressRecord;
  requiredFields: IRequiredFields;
  onEdit: boolean;
  isFromGokwik: boolean;
  source: string;
}

/** The fields of an address with what they hold and say, and the lookup of its pincode. */
export function useAddressEntry({ addressDetail, requiredFields, onEdit, isFromGokwik, source }: IEntryOptions) {
  const texts = useLocalisationContext();
  const [{ allStates, emailRegistered, phoneNumber, pinCodeDetails }, { getPinCodeDetails, onErrorAddress }] =
    useAddress();
  const { AddAddressForm } = useAddressForm({ requiredFields });
  const [entry, change] = useReducer(changeEntry, addressDetail, (address) =>
    beginEntry(
      { ...address, phoneNumber: address.phoneNumber || phoneNumber },
      // The partner's sheet also leads to an empty form, which has no gaps to point out yet.
      { isEdit: onEdit, isFromGokwik: isFromGokwik && Object.values(address).some(Boolean) },
    ),
  );

  const lookUpFirstPincode = useEffectEvent(() => {
    const { pincode } = addressDetail;
    if (pincode?.length === ADDRESS_FORM_CONSTANTS.PINCODE_LIMIT) void getPinCodeDetails(pincode);
  });
  useEffect(() => lookUpFirstPincode(), []);

  const takeAnswer = useEffectEvent(({ pincode, regionData, toastText = '' }: PincodeDetails) => {
    if (pincode !== entry.fields.pincode.text) return;
    const { city = '', state = '' } = regionData ?? {};
    const details = { pincode, city, state, deliveryMessage: toastText };
    if (!city || !state) onErrorAddress(details, source);
    change({ type: 'lookedUp', details });
  });
  useEffect(() => takeAnswer(pinCodeDetails), [pinCodeDetails]);

  // Android's back button puts the keyboard away and leaves the focus where it was.
  useEffect(() => {
    const hiding = Keyboard.addListener('keyboardDidHide', () => change({ type: 'left' }));
    return () => hiding.remove();
  }, []);

  function onValueChange(key: FieldKey, typed: string): void {
    const text = cleanText(key, typed, texts.ADDRESS_REMOVABLE_CHARACTERS);
    if (text === undefined || text === entry.fields[key].text) return;
    change({ type: 'typed', key, text });
    if (key !== 'pincode' || !isValidPincode(text)) return;
    // The fields then ask for what nobody could look up.
    const unknown = { pincode: text, city: '', state: '', deliveryMessage: '' };
    void getPinCodeDetails(text, () => change({ type: 'lookedUp', details: unknown }));
  }

  const fields = AddAddressForm.filter(({ id }) => id !== 'email' || !emailRegistered).map((details) => ({
    details,
    value: entry.fields[details.id].text,
    inputFocused: entry.activeInput === details.id,
    deliveryMessage: details.id === 'pincode' ? entry.deliveryDetails?.deliveryMessage : undefined,
    ...judgeField(details, entry, { allStates, texts }),
  }));

  return {
    fields,
    addressState: mapValues(entry.fields, ({ text }) => text.trim()),
    isEnable: fields.every(({ isValid }) => isValid),
    onValueChange,
    onFocus: (key: FieldKey) => change({ type: 'focused', key }),
    onBlur: (key: FieldKey) => change({ type: 'left', key }),
    setSelectedState: (name: string) => change({ type: 'statePicked', name }),
  };
}

export type AddressEntry = ReturnType<typeof useAddressEntry>;
