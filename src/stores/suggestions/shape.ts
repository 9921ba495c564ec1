import { address, filledText, flag, list, needed, openRecord, orElse, record, type Shaped, text } from '@/core/shape';

/** It travels on to the cart and to events, which read its `title` and `pricing`. */
const suggestion = openRecord({
  sku: needed(filledText),
  urlKey: text,
  name: text,
  image: address,
  category: text,
  rating: filledText,
  discountText: text,
  priceLabel: filledText,
  discountedPriceLabel: filledText,
  isFree: flag,
  /** Stands in place of the price of what is free. */
  placeholder: filledText,
  showMRPDisclaimer: flag,
  ctaButtonText: filledText,
  addedText: filledText,
});

/** What goes with a product, in titled rows. */
export const suggestions = record({
  sections: list(record({ title: text, products: orElse(list(suggestion), []) })),
  crossIcon: address,
  showAtcBottomSheetOnApp: flag,
});

export type AtcSuggestionProduct = Shaped<typeof suggestion>;
export type AtcSheetProducts = Shaped<typeof suggestions>;

export const holdsProducts = (sheet?: AtcSheetProducts): boolean =>
  !!sheet?.sections?.some(({ products }) => products.length > 0);
