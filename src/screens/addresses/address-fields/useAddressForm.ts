import { Platform, type TextInputProps } from 'react-native';

import { useLocalisationContext } from '@/lumo/src/localisation';
import { ADDRESS_FORM_CONSTANTS as FORM } from '@/lumo/src/utils/addressConstants';
import type { IRequiredFields } from '@/stores/addresses';

export type FieldKey = 'fullName' | 'address' | 'pincode' | 'city' | 'state' | 'phoneNumber' | 'email';

export interface IAddressField extends Pick<
  TextInputProps,
  'inputMode' | 'keyboardType' | 'maxLength' | 'autoComplete'
> {
  id: FieldKey;
  /** What screen readers call it. */
  type: string;
  /** The label. */
  placeHolder?: string;
  assistiveText?: string;
  isRequired: boolean;
  showDropDown?: boolean;
  stateIcon?: string;
}

const WORDS = { inputMode: 'text', keyboardType: 'default', isRequired: true } as const;
const DIGITS = { inputMode: 'numeric', keyboardType: 'number-pad', isRequired: true } as const;

/** The form's fields, from the top. A text may be one character too long, so that the customer is told of the limit. */
export function useAddressForm({ requiredFields }: { requiredFields: IRequiredFields }) {
  const texts = useLocalisationContext();
  const AddAddressForm: readonly IAddressField[] = [
    {
      ...WORDS,
      id: FORM.FULL_NAME_KEY,
      type: 'Name',
      placeHolder: texts.ADDRESS_FNAME_LABEL,
      assistiveText: texts.ADDRESS_FNAME_ASSISTIVE_TEXT,
      maxLength: FORM.FULL_NAME_LIMIT + 1,
      autoComplete: FORM.NAME_AUTOCOMPLETE,
    },
    {
      ...WORDS,
      id: FORM.ADDRESS,
      type: 'Address',
      placeHolder: texts.ADDRESS_ADDRESS_LABEL,
      assistiveText: texts.ADDRESS_ADDRESS_ASSISTIVE_TEXT,
      maxLength: FORM.ADDRESS_LIMIT + 1,
      autoComplete: FORM.ADDRESS_AUTOCOMPLETE,
    },
    {
      ...DIGITS,
      id: FORM.PINCODE_KEY,
      type: 'Pincode',
      placeHolder: texts.ADDRESS_PINCODE_LABEL,
      assistiveText: texts.ADDRESS_PINCODE_ASSISTIVE_TEXT,
      maxLength: FORM.PINCODE_LIMIT,
      autoComplete: FORM.PINCODE_AUTOCOMPLETE,
    },
    {
      ...WORDS,
      id: FORM.CITY_KEY,
      type: 'City',
      placeHolder: texts.ADDRESS_CITY_LABEL,
      assistiveText: texts.ADDRESS_CITY_ASSISTIVE_TEXT,
      maxLength: FORM.CITY_LIMIT + 1,
      autoComplete: FORM.CITY_AUTOCOMPLETE,
    },
    {
      ...WORDS,
      id: FORM.STATE_KEY,
      type: 'State',
      placeHolder: texts.ADDRESS_STATE_LABEL,
      assistiveText: texts.ADDRESS_STATE_ASSISTIVE_TEXT,
      maxLength: FORM.STATE_LIMIT + 1,
      autoComplete: FORM.STATE_AUTOCOMPLETE,
      showDropDown: true,
      stateIcon: FORM.BACK_ICON,
    },
    {
      ...DIGITS,
      id: FORM.PHONE_NUMBER_KEY,
      type: 'Phone Number',
      placeHolder: texts.ADDRESS_PHONE_LABEL,
      assistiveText: texts.ADDRESS_PHONE_ASSISTIVE_TEXT,
      autoComplete: Platform.OS === 'android' ? 'tel-national' : 'tel',
      isRequired: requiredFields.phoneNumberRequired ?? true,
    },
    {
      ...WORDS,
      id: FORM.EMAIL_KEY,
      type: 'Email',
      placeHolder: texts.ADDRESS_EMAIL_LABEL,
      assistiveText: texts.ADDRESS_EMAIL_ASSISTIVE_TEXT,
      maxLength: FORM.EMAIL_LIMIT + 1,
      autoComplete: 'email',
    },
  ];
  return { AddAddressForm };
}
