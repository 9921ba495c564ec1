import { useAppConfig } from '@/config/appConfig';
import { imageUrl } from '@/config/origins';
import {
  address,
  color,
  converted,
  either,
  filledText,
  flag,
  list,
  openRecord,
  record,
  type Shape,
  type Shaped,
  table,
  text,
} from '@/core/shape';
import type { SavedCard } from '@/stores/checkout/useSavedCardsStore';

/** For a brand without a picture of its own. */
export const DEFAULT_CARD_IMAGE = imageUrl('card');

export interface IBrandLook {
  image?: string;
  name?: string;
  /** It came as its picture alone, which the card form then shows. */
  isPicture?: boolean;
}

const brandLook: Shape<IBrandLook> = either(
  record({ image: address, name: filledText }),
  converted(address, (image) => ({ image, isPicture: true })),
);

/** Texts in the place of the number field's own. */
const errorState = record({
  unsupportedCardText: filledText,
  invalidCardNumberText: filledText,
  /** With "__BANK__" for the chosen bank. */
  noBankSelectedText: text,
  emiNotAvailableCard: filledText,
  bankNotMatched: filledText,
});

/** The box under the card form. Its texts may hold markup. */
const callout = record({
  calloutData: list(record({ image: address, title: text, text, textColor: color })),
  backgroundColor: color,
  saveCardText: text,
  showCheckbox: flag,
  noCostEmi: flag,
});

/** An offer above the card form. */
const infoBanner = record({ image: address, text: filledText, textColor: color, backgroundColor: color });

/** How cards are shown. Under a brand or a payment-info key it may hold other settings for that one: see `settingsUnder`. */
export const cardSettings = openRecord({
  showSavedCards: flag,
  /** By brand. */
  provider: table(brandLook),
  /** The brands by the length of their CVV. */
  cvvLengthOnCardType: table(list(text)),
  errorState,
  callout,
  calloutNoCost: callout,
  infoBanner,
  infoBannerNoCost: infoBanner,
  /** The brands that the form takes. */
  supportedCard: record({ title: text, images: list(address) }),
});
export type ICardSettings = Shaped<typeof cardSettings>;

/** The app configuration's `cardProviderMapping`, with the customer's saved cards. */
export type CardsState = ICardSettings & { readonly cards?: readonly SavedCard[] | null };

const NO_SETTINGS: ICardSettings = {};

export const useSavedCardsConfig = (): ICardSettings =>
  cardSettings(useAppConfig()?.cardProviderMapping) ?? NO_SETTINGS;

/** What holds for one brand or one payment-info key only, such as "SODEXO". */
export const settingsUnder = (settings: ICardSettings, key = ''): ICardSettings =>
  cardSettings(Reflect.get(settings, key)) ?? NO_SETTINGS;

export const cvvLengthOf = (brand: string | undefined, lengths: ICardSettings['cvvLengthOnCardType']): 3 | 4 =>
  brand && lengths?.[4]?.includes(brand) ? 4 : 3;
