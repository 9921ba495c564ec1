import { checkForAnyCharacters, validatePhoneNumber } from '@/lumo/src/utils/validation';
import { withoutCountryCode } from '@/shared/onboarding/readPhoneNumber';

const LENGTH = 10;

export interface INumberPatterns {
  mobileNumberPattern: string;
  numberWithCharactersPattern: string;
}

export interface INumberEntry {
  phoneNumber: string;
  errorMessage: string;
  isSubmitDisabled: boolean;
}

export const NO_NUMBER: INumberEntry = { phoneNumber: '', errorMessage: '', isSubmitDisabled: true };

const refused = (phoneNumber: string, errorMessage: string) => ({ phoneNumber, errorMessage, isSubmitDisabled: true });

export function afterTyping(entry: INumberEntry, text: string, patterns: INumberPatterns): INumberEntry {
  const phoneNumber = withoutCountryCode(text.trim().replace(' ', ''));
  // Cut off, it would be a stranger's.
  if (phoneNumber.length > LENGTH) return entry;
  if (validatePhoneNumber(phoneNumber, patterns.mobileNumberPattern)) {
    return { phoneNumber, errorMessage: '', isSubmitDisabled: false };
  }
  if (phoneNumber.length === LENGTH) return refused(phoneNumber, 'Please enter a valid Phone number');
  if (phoneNumber && !checkForAnyCharacters(phoneNumber, patterns.numberWithCharactersPattern)) {
    return refused(phoneNumber, 'Enter valid phone number');
  }
  return { ...entry, phoneNumber, errorMessage: '' };
}

export function afterLeaving(entry: INumberEntry): INumberEntry {
  const { phoneNumber } = entry;
  return phoneNumber && phoneNumber.length !== LENGTH ? refused(phoneNumber, 'Enter 10 digit Phone number') : entry;
}

export function errorOnSubmit(phoneNumber: string, mobileNumberPattern: string): string {
  if (!phoneNumber) return 'Phone Number cannot be empty';
  return validatePhoneNumber(phoneNumber, mobileNumberPattern) ? '' : 'Please enter valid phone number';
}
