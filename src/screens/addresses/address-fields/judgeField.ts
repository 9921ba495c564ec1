import { ADDRESS_FORM_CONSTANTS as FORM } from '@/lumo/src/utils/addressConstants';
import { enterAddressDetailsValidation, type IAddressOverrides } from '@/lumo/src/utils/addressValidation';
import type { IAddressStates } from '@/stores/addresses';

import { type IAddressEntry, isTypingIn } from './addressEntry';
import type { FieldKey, IAddressField } from './useAddressForm';

export interface IFieldRules {
  allStates: readonly IAddressStates[];
  texts: IAddressOverrides & {
    readonly ADDRESS_IS_REQUIRED_TEXT?: string;
    readonly ADDRESS_INVALID_STATE_DROPDOWN_ERROR?: string;
  };
}

export interface IVerdict {
  isValid: boolean;
  /** What the field says now; "" for nothing. */
  errorMessage: string;
}

const normalised = (name: string) => name.trim().toLowerCase().replace(FORM.REMOVE_SPACE_MORE_THAN_ONE, ' ');

/** Undefined for a text without fault. */
function faultOf(key: FieldKey, value: string, { allStates, texts }: IFieldRules): string | undefined {
  if (key === 'state' && value) {
    const isListed = allStates.some(({ name }) => normalised(name) === normalised(value));
    // The list may not have come. Then the back end judges.
    return isListed || allStates.length === 0 ? undefined : (texts.ADDRESS_INVALID_STATE_DROPDOWN_ERROR ?? '');
  }
  const [{ errorMessage }, isValid] = enterAddressDetailsValidation({ type: key, value, variables: texts });
  return isValid ? undefined : errorMessage;
}

const LEFT_OPEN_BY_LOOKUP: Partial<Record<FieldKey, string>> = {
  city: 'Please enter the City',
  state: 'Please select the State from the list',
};

export function judgeField(
  { id, isRequired, placeHolder = '' }: Pick<IAddressField, 'id' | 'isRequired' | 'placeHolder'>,
  entry: IAddressEntry,
  rules: IFieldRules,
): IVerdict {
  const { text, origin, isArmed } = entry.fields[id];
  const isTyping = isTypingIn(entry, id);
  const afterLookup = entry.deliveryDetails && LEFT_OPEN_BY_LOOKUP[id];

  if (text === '') {
    const required = isRequired && isArmed ? `${placeHolder} ${rules.texts.ADDRESS_IS_REQUIRED_TEXT ?? ''}` : '';
    // That the state is missing stays in sight: instead of typing it, the customer can choose it from the list.
    const isHidden = isTyping && id !== 'state';
    return { isValid: !isRequired, errorMessage: isHidden ? '' : afterLookup || required };
  }
  const fault = origin === 'customer' || afterLookup ? faultOf(id, text, rules) : undefined;
  return { isValid: origin !== 'customer' || fault === undefined, errorMessage: isTyping ? '' : (fault ?? '') };
}
