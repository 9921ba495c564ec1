import { DEFAULT_CARD_IMAGE, type ICardSettings, isDomestic, MEAL_CARD } from '@/shared/payments/cards';

interface ICard {
  /** "SODEXO" for the form of meal cards. */
  paymentInfoKey?: string;
  /** The brand; "" when none is known. */
  cardProvider: string;
  cardProviderCountry: string;
  provider: ICardSettings['provider'];
}

/** The picture beside the number: "" for none, nothing when it stays as it was. */
export function brandImageOf({ paymentInfoKey, cardProvider, cardProviderCountry, provider }: ICard) {
  if (!cardProvider) return DEFAULT_CARD_IMAGE;
  const look = provider?.[cardProvider];
  if (!look || !isDomestic(cardProviderCountry)) return undefined;
  if (look.isPicture) return look.image;
  return (cardProvider === MEAL_CARD) === (paymentInfoKey === MEAL_CARD) ? DEFAULT_CARD_IMAGE : '';
}
