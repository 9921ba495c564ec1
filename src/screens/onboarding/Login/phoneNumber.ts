import { checkForAnyCharacters, validatePhoneNumber } from '@/lumo/src/utils/validation';

const LENGTH = 10;

const PHONE_WITH_COUNTRY_CODE_REGEX = /^(?:\+91|91|0)(\d{10})$/;

export interface IPhonePatterns {
  mobileNumberPattern: string;
  numberWithCharactersPattern: string;
}

/** The number as the back end knows it. Phones fill it in as "+91 98765 43210". */
export function readPhoneNumber(text: string): string {
  const number = text.replace(/[\s-]/g, '');
  return PHONE_WITH_COUNTRY_CODE_REGEX.exec(number)?.[1] ?? number;
}

export const isTooLong = (phoneNumber: string): boolean => phoneNumber.length > LENGTH;

/** What can be said against a number that is still being typed. */
export function errorWhileTyping(phoneNumber: string, patterns: IPhonePatterns): string {
  const { mobileNumberPattern, numberWithCharactersPattern } = patterns;
  const hasCharacters = phoneNumber !== '' && !checkForAnyCharacters(phoneNumber, numberWithCharactersPattern);
  const isWrong = phoneNumber.length === LENGTH && !validatePhoneNumber(phoneNumber, mobileNumberPattern);
  return hasCharacters || isWrong ? 'Enter valid phone number' : '';
}

/** The same for a number that the customer leaves as it is. */
export const errorOnLeaving = (phoneNumber: string): string =>
  phoneNumber !== '' && phoneNumber.length !== LENGTH ? 'Enter 10 digit Phone number' : '';

/** The same for one that shall be sent. */
export function errorOnSending(phoneNumber: string, { mobileNumberPattern }: IPhonePatterns): string {
  if (phoneNumber === '') return 'Phone Number cannot be empty';
  return validatePhoneNumber(phoneNumber, mobileNumberPattern) ? '' : 'Enter valid phone number';
}
