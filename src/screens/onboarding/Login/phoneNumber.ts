import { checkForAnyCharacters, validatePhoneNumber } from '@/lumo/src/utils/validation';

const LENGTH = 10;

export interface IPhonePatterns {
  mobileNumberPattern: string;
  numberWithCharactersPattern: string;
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
