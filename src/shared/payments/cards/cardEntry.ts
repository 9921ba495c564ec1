export const NAME_KEY = 'name';
export const CARD_KEY = 'cardNumber';
export const EXPIRY_KEY = 'expiryDate';
export const CVV_KEY = 'cvv';

export const CARD_NUMBER = 'Card number';
export const CARD_VALID_THROUGH = 'Valid through (MM/YY)';
export const CARD_CVV = 'CVV';
export const CARD_NAME = 'Name on card';

export type CardFieldKey = typeof NAME_KEY | typeof CARD_KEY | typeof EXPIRY_KEY | typeof CVV_KEY;

/** A card as it is typed. It goes to the gateway and nowhere else: into no store, route, event or log. */
export type ICardEntry = Record<CardFieldKey, string>;

export const EMPTY_CARD: ICardEntry = { name: '', cardNumber: '', expiryDate: '', cvv: '' };

/** Groups by four. Deleting the first digit of a group takes the blank before it along. */
export function onCardNumberTextChange(text: string): string {
  if (text.endsWith(' ')) return text.slice(0, -1);
  return text.replaceAll(/\W/g, '').replaceAll(/.{4}/g, '$& ').trimEnd();
}

/** Puts the slash after the month. */
export function onSetExpiryText(text: string): string {
  // Else the slash could not be deleted.
  if (text.length === 3 && text[2] === '/') return text;
  const bare = text.replace('/', '');
  return (bare.length >= 3 ? `${bare.slice(0, 2)}/${bare.slice(2)}` : bare).trim();
}

/** True for a whole date that is over or doesn't exist. An unfinished one isn't judged. */
export function checkExpiryDate(text: string): boolean {
  if (text.length !== 5) return false;
  if (!/^(0[1-9]|1[0-2])\/[1-9]\d$/.test(text)) return true;
  const [month, year] = [Number(text.slice(0, 2)), Number(text.slice(3))];
  const today = new Date();
  const thisYear = today.getFullYear() % 100;
  return year < thisYear || (year === thisYear && month <= today.getMonth());
}

/** 12 to 19 digits, of which the last is the check digit of the others. */
export function checkCardNumberValid(cardNumber: string): boolean {
  const digits = cardNumber.replaceAll(' ', '');
  if (!/^\d{12,19}$/.test(digits)) return false;
  const sum = Array.from(digits, Number).reduce((total, digit, place) => {
    const weighed = (digits.length - place) % 2 === 0 ? digit * 2 : digit;
    return total + (weighed > 9 ? weighed - 9 : weighed);
  }, 0);
  return sum % 10 === 0;
}

export const isCvvComplete = (cvv: string, length: number): boolean => cvv.length === length && /^\d+$/.test(cvv);
