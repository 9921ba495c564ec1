import { readPhoneNumber } from '@/shared/onboarding/readPhoneNumber';

const BEGINNING = /^(?:[6-9]\d{0,9})?$/;

export const NUMBER_LENGTH = 10;

/** What the field shows for a text that was typed, pasted or picked; nothing for one that can't become a number. */
export function typedNumber(text: string): string | undefined {
  const number = readPhoneNumber(text);
  return BEGINNING.test(number) ? number : undefined;
}
