/*
 * Describes a banner's shape once, for reading raw data and, through `Shaped`, for the types.
 */
import { address, filledText, flag, identifier, list, record, type Shaped, text } from '@/core/shape';

const offerDetails = record({
  crossIcon: address,
  image: address,
  title: text,
  subtitle: filledText,
  descriptionTitle: text,
  termAndConditions: list(record({ indicator: filledText, condition: text })),
});
export type IOfferDetails = Shaped<typeof offerDetails>;

export const offerBanner = record({
  id: identifier,
  image: address,
  text: filledText,
  htmlText: filledText,
  subText: filledText,
  cta: filledText,
  showCta: flag,
  bottomSheetData: offerDetails,
});
export type IOfferBanner = Shaped<typeof offerBanner>;

/**
 * Takes the payment page's raw value. `usePageContent` treats a missing result as no banners.
 */
export const offerBanners = list(offerBanner);
