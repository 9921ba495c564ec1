import { ADDRESS_FORM_CONSTANTS as FORM } from '@/lumo/src/utils/addressConstants';
import { removeExceptionCharacter } from '@/lumo/src/utils/addressValidation';
import { readPhoneNumber } from '@/shared/onboarding/readPhoneNumber';

import type { FieldKey } from './useAddressForm';

const digitsOf = (text: string) => text.replace(FORM.REMOVE_OTHER_THAN_DIGIT, '');

function cleanPhoneNumber(text: string): string | undefined {
  const number = readPhoneNumber(text);
  if (number.startsWith('+')) return FORM.REMOVE_DIGIT_BETWEEN_PLUS_DASH.exec(text)?.[2];
  return digitsOf(number).slice(0, FORM.PHONE_NUMBER_LIMIT);
}

/** What a field takes of a text that was typed, pasted or filled in; undefined when it stays as it was. */
export function cleanText(key: FieldKey, text: string, marksOfStreet: readonly string[] = []): string | undefined {
  switch (key) {
    case 'phoneNumber':
      return cleanPhoneNumber(text);
    case 'pincode':
      return digitsOf(text);
    case 'fullName':
      return text.replace(FORM.REMOVE_EMOJI_REGEX, '');
    case 'address':
      return removeExceptionCharacter(text, key, marksOfStreet);
    default:
      return removeExceptionCharacter(text, key);
  }
}
