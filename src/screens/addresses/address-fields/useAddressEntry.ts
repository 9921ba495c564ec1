import { mapValues } from 'es-toolkit';
import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { Keyboard } from 'react-native';

import { useLocalisationContext } from '@/lumo/src/localisation';
import { ADDRESS_FORM_CONSTANTS } from '@/lumo/src/utils/addressConstants';
import { isValidPincode } from '@/lumo/src/utils/addressValidation';
import { type AddressRecord, type IRequiredFields, useAddress } from '@/stores/addresses';

import { beginEntry, changeEntry, isTypingIn } from './addressEntry';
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
    beginEntry({ ...address, phoneNumber: address.phoneNumber || phoneNumber }, { isEdit: onEdit, isFromGokwik }),
  );
  /** Without what is only half typed. */
  const [pincode, setPincode] = useState(addressDetail.pincode ?? '');

  const lookUpFirstPincode = useEffectEvent(() => {
    if (pincode.length === ADDRESS_FORM_CONSTANTS.PINCODE_LIMIT) void getPinCodeDetails(pincode);
  });
  useEffect(() => lookUpFirstPincode(), []);

  const { city = '', state = '' } = pinCodeDetails.regionData ?? {};
  const { pincode: answered, toastText: deliveryMessage = '' } = pinCodeDetails;
  const takeAnswer = useEffectEvent(() => {
    if (answered) change({ type: 'lookedUp', details: { pincode: answered, city, state, deliveryMessage } });
  });
  useEffect(() => takeAnswer(), [pinCodeDetails]);

  const reportGap = useEffectEvent(() => {
    if (answered && !(city && state)) onErrorAddress({ pincode, city, state, deliveryMessage }, source);
  });
  useEffect(() => reportGap(), [pinCodeDetails, pincode, source]);

  // Android's back button puts the keyboard away and leaves the focus where it was.
  useEffect(() => {
    const hiding = Keyboard.addListener('keyboardDidHide', () => change({ type: 'inputClosed' }));
    return () => hiding.remove();
  }, []);

  function onValueChange(key: FieldKey, typed: string): void {
    const text = cleanText(key, typed, texts.ADDRESS_REMOVABLE_CHARACTERS);
    if (text === undefined || text === entry.fields[key].text) return;
    change({ type: 'typed', key, text });
    if (key !== 'pincode') return;
    if (!text || isValidPincode(text)) setPincode(text);
    if (!isValidPincode(text)) return;
    // The fields then ask for what nobody could look up.
    const unknown = { pincode: text, city: '', state: '', deliveryMessage: '' };
    void getPinCodeDetails(text, () => change({ type: 'lookedUp', details: unknown }));
  }

  const fields = AddAddressForm.filter(({ id }) => id !== 'email' || !emailRegistered).map((details) => ({
    details,
    value: entry.fields[details.id].text,
    inputFocused: isTypingIn(entry, details.id),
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
    onInputClosed: () => change({ type: 'inputClosed' }),
    setSelectedState: (name: string) => change({ type: 'statePicked', name }),
  };
}

export type AddressEntry = ReturnType<typeof useAddressEntry>;
