import type { ICardSettings } from './cardsState';

/** A brand with a form of its own, which takes no other. */
export const MEAL_CARD = 'SODEXO';

export const NUMBER_FIELD_TEXTS = {
  unsupportedCardText: 'Unsupported Card',
  invalidCardNumberText: 'Invalid Card Number',
  noBankSelectedText: 'Enter __BANK__ Credit Card Number',
  emiNotAvailableCard: 'No Cost EMI is not supported on this card',
  bankNotMatched: 'Selected Bank & card details do not match',
} as const satisfies ICardSettings['errorState'];

export interface ICardFacts {
  /** As the field holds it, with its blanks. */
  cardNumber: string;
  /** "SODEXO" for the form of meal cards. */
  paymentInfoKey?: string;
  /** The brand; "" when the gateway knows none. */
  cardProvider: string;
  /** "" without a brand. */
  cardProviderCountry: string;
  /** The card's bank lends no instalments. */
  noEmiForCard?: boolean;
  /** False when the card isn't from the bank that was chosen for the instalments. */
  matchProviderBank?: boolean;
}

/** The six digits that tell the issuer, and the blank among them. */
const RANGE_AS_TYPED = 7;

export const isDomestic = (country: string): boolean => country.toUpperCase() === 'INDIA';

/** Why this card can't pay in this form, as the key of the text that says so. */
export function findCardFault(facts: ICardFacts): keyof typeof NUMBER_FIELD_TEXTS | undefined {
  const { cardNumber, paymentInfoKey, cardProvider, cardProviderCountry, matchProviderBank = true } = facts;
  if (!cardNumber) return undefined;
  if (cardProviderCountry && !isDomestic(cardProviderCountry)) return 'unsupportedCardText';
  const isOfItsForm = !!cardProvider && (cardProvider === MEAL_CARD) === (paymentInfoKey === MEAL_CARD);
  if (cardNumber.length > RANGE_AS_TYPED && !isOfItsForm) return 'unsupportedCardText';
  if (facts.noEmiForCard) return 'emiNotAvailableCard';
  return matchProviderBank ? undefined : 'bankNotMatched';
}
