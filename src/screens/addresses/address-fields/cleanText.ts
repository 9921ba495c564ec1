import { ADDRESS_FORM_CONSTANTS as FORM } from '@/lumo/src/utils/addressConstants';
import { removeExceptionCharacter } from '@/lumo/src/utils/addressValidation';
import { readPhoneNumber } from '@/shared/onboarding/readPhoneNumber';

import type { FieldKey } from './useAddressForm';

const digitsOf = (text: string) => text.replace(FORM.REMOVE_OTHER_THAN_DIGIT, '');

const WITH_COUNTRY_CODE = new RegExp(`^${FORM.REMOVE_DIGIT_BETWEEN_PLUS_DASH.source}$`);

/** With room for "+", a country code and a separator. */
const LONGEST_PHONE_NUMBER = FORM.PHONE_NUMBER_LIMIT + 4;

function cleanPhoneNumber(text: string): string | undefined {
  // A phone would cut off what is pasted, and leave the first ten digits of "91 987 654 3210".
  if (text.length > LONGEST_PHONE_NUMBER) return undefined;
  const number = text.trim();
  if (number.startsWith('+')) return WITH_COUNTRY_CODE.exec(number)?.[2];
  // The first ten digits of "91 98765 43210" are a stranger's number.
  return digitsOf(readPhoneNumber(number)).slice(0, FORM.PHONE_NUMBER_LIMIT);
}

/** What a field takes of a text that was typed, pasted or filled in; undefined when it stays as it was. */
export function cleanText(key: FieldKey, text: string, marksOfStreet: readonly string[] = []): string | undefined {
  switch (key) {
    case 'phoneNumber':
      return cleanPhoneNumber(text);
    case 'pincode':
      return digitsOf(text);
    case 'fullName':
    case 'state':
      return text.replace(FORM.REMOVE_EMOJI_REGEX, '');
    case 'address':
      return removeExceptionCharacter(text, key, marksOfStreet);
    default:
      return removeExceptionCharacter(text, key);
  }
}
