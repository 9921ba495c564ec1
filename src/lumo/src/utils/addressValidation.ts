/*
 * Checks what is typed into an address form and words the error for it. A value goes from
 * enterAddressDetailsValidation to errorOf, which asks addressValidations whether the pattern fits
 * and then picks a message or measures the length. The street's patterns and some messages can be
 * overridden by the caller; the other fields keep the built-in patterns. Nothing is stored between
 * calls. The remaining helpers clean typed text, split a full name and decide whether a form is
 * complete.
 */
import { ADDRESS_FORM_CONSTANTS as FORM, VALID_PIN_CODE_REGEX } from './addressConstants';

/**
 * A missing text is tested as an empty one, which fails.
 */
export const isValidPincode = (text?: string | null): boolean => VALID_PIN_CODE_REGEX.test(text ?? '');

/** The last word is the last name. "." stands for a missing part, since the back end wants both. */
export function getFirstAndLastName(fullName?: string | null): { firstName: string; lastName: string } {
  const words = (fullName ?? '').trim().split(' ');
  // A single word stays the first name: "Meera" gives "Meera" and ".".
  const lastName = words.length > 1 ? words.pop() : '';
  // Splitting "Meera  Nair" at each blank leaves an empty word in the middle, and this trim
  // removes the blank it causes.
  return { firstName: words.join(' ').trim() || '.', lastName: lastName || '.' };
}

/** "-" stands for no state. */
export const getIsFormValid = (selectedState: string | null | undefined, isValid: boolean): boolean =>
  Boolean(selectedState) && selectedState !== '-' && isValid;

/**
 * These shared expressions must stay without the g flag, since test() would then remember its
 * position from one value to the next. SPECIAL_CHARACTER_ONLY is no field but a second check on
 * the street.
 */
const PATTERNS = new Map<string, RegExp>([
  [FORM.FULL_NAME_KEY, FORM.TEXT_ONLY_LETTER_SPACE],
  [FORM.ADDRESS, FORM.ADDRESS_REGEX],
  ['SPECIAL_CHARACTER_ONLY', FORM.ADDRESS_SPECIAL_CHARACTER_ONLY],
  [FORM.PINCODE_KEY, FORM.PINCODE_REGEX],
  [FORM.CITY_KEY, FORM.CITY_REGEX],
  [FORM.STATE_KEY, FORM.TEXT_ONLY_LETTER_SPACE],
  [FORM.PHONE_NUMBER_KEY, FORM.PHONE_NUMBER_REGEX],
  [FORM.EMAIL_KEY, FORM.EMAIL_REGEX_ADDRESS],
]);

/** The text comes from the server. One that doesn't compile counts as absent. */
function compile(pattern: string): RegExp | undefined {
  try {
    // An empty pattern would compile and match everything, so it counts as absent, too.
    return pattern ? new RegExp(pattern) : undefined;
  } catch {
    return undefined;
  }
}

interface IFieldValue {
  /** The field's key. */
  type?: string;
  value?: string;
}

/** Whether the trimmed value has the field's pattern. `REGEX` can replace the two patterns of the street address. */
export function addressValidations({ type = '', value = '', REGEX = '' }: IFieldValue & { REGEX?: string }): boolean {
  const isReplaceable = type === FORM.ADDRESS || type === 'SPECIAL_CHARACTER_ONLY';
  const pattern = (isReplaceable && compile(REGEX)) || PATTERNS.get(type);
  // An unknown type or an empty value never fits.
  if (!pattern || !value) return false;
  // A phone number is judged by its last ten characters, so "919876543210" is tested as
  // "9876543210". Its length is left to phoneNumberError.
  return pattern.test(type === FORM.PHONE_NUMBER_KEY ? value.trim().slice(-FORM.PHONE_NUMBER_LIMIT) : value.trim());
}

/** What the back end's texts may replace. */
export interface IAddressOverrides {
  readonly ADDRESS_REGEX?: string;
  readonly ADDRESS_SPECIAL_CHARACTER_ONLY?: string;
  readonly ADDRESS_ERROR?: string;
  readonly ADDRESS_CITY_ERROR?: string;
}

function phoneNumberError(value: string): string {
  const limit = FORM.PHONE_NUMBER_LIMIT;
  const isIndian = addressValidations({ type: FORM.PHONE_NUMBER_KEY, value });
  // The first digit is judged before the length, so "12345" gets this message and "98765" the next
  // one. The isIndian check matters for "9123456789" with a blank behind it: the raw last ten
  // characters start with 1, though the trimmed number fits.
  if (!isIndian && /^[0-5]/.test(value.slice(-limit))) return 'Please enter valid Indian Phone number';
  if (value.length < limit) return 'Please enter 10 digit phone number';
  return value.length > limit ? 'Please enter valid Phone number' : '';
}

function errorOf(type: string, value: string, overrides: IAddressOverrides): string {
  const fits = addressValidations({ type, value, REGEX: overrides.ADDRESS_REGEX });
  // Counts the raw value, outer blanks included; a value exactly at the limit passes.
  const lengthError = (name: string, limit: number, ending = '') =>
    value.length > limit ? `${name} cannot be more than ${limit} characters${ending}` : '';

  switch (type) {
    case FORM.FULL_NAME_KEY:
      return fits ? lengthError('Name', FORM.FULL_NAME_LIMIT) : 'Name can only have letters & spaces';
    case FORM.ADDRESS: {
      if (!fits) return overrides.ADDRESS_ERROR || "Address can have A-Z, a-z, 0-9, .'-#&%@/,";
      const REGEX = overrides.ADDRESS_SPECIAL_CHARACTER_ONLY;
      // Here a match is the error: "12/34" consists of digits and marks alone. The built-in
      // pattern has no blank, so "12 34" passes.
      const lacksLetters = addressValidations({ type: 'SPECIAL_CHARACTER_ONLY', value, REGEX });
      return lacksLetters ? 'Address must have alphabets' : lengthError('Address', FORM.ADDRESS_LIMIT);
    }
    case FORM.PINCODE_KEY:
      if (fits) return '';
      // A leading 0 can't be mended by typing on, so "05" is called invalid at once, while "56000"
      // is asked for more digits.
      return value.startsWith('0') || value.length === FORM.PINCODE_LIMIT
        ? 'Please enter a valid pincode'
        : 'Pincode must be at least 6 digits';
    case FORM.CITY_KEY:
      // Only the message can be overridden for a city, not its pattern.
      if (!fits) return overrides.ADDRESS_CITY_ERROR || 'City can have A-Z, a-z, 0-9, -().&/';
      return lengthError('City', FORM.CITY_LIMIT, '.');
    case FORM.STATE_KEY:
      return fits ? lengthError('State', FORM.STATE_LIMIT) : 'State can only have letters & spaces';
    case FORM.PHONE_NUMBER_KEY:
      return phoneNumberError(value);
    case FORM.EMAIL_KEY:
      return fits ? lengthError('Email', FORM.EMAIL_LIMIT) : 'Invalid Email ID';
    default:
      return '';
  }
}

/** An empty value passes: whether a field may stay empty is the form's business. */
export function enterAddressDetailsValidation({
  type = '',
  value = '',
  variables = {},
}: IFieldValue & { variables?: IAddressOverrides }): [{ isError: boolean; errorMessage: string }, boolean] {
  // A value of blanks alone isn't empty and does go through the field's check.
  const errorMessage = value && errorOf(type, value, variables);
  return [{ isError: errorMessage !== '', errorMessage }, errorMessage === ''];
}

const CITY_MARKS = ['-', '(', ')', '.', '&', '/', "'"];

/** Strips emoji and symbols, but for those in `allowed`, or else for the field's usual marks. */
export function removeExceptionCharacter(text: string, fieldKey = '', allowed: readonly string[] = []): string {
  const usual = fieldKey === FORM.CITY_KEY ? CITY_MARKS : ['-'];
  // A given list replaces the usual marks instead of adding to them.
  const exempt = allowed.length > 0 ? allowed : usual;
  // Without the u flag an emoji arrives as two halves, each removed by a call of its own.
  return text.replace(FORM.REMOVE_EMOJI_REGEX, (character) => (exempt.includes(character) ? character : ''));
}
