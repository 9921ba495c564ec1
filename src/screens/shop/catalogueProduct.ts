import { address, anyRecord, color, either, filledText, flag, list, number, record, text } from '@/core/shape';

export const outOfStockTexts = record({
  outOfStockLabel: text,
  outOfStockCtaLabel: text,
  outOfStockToastMessage: text,
  outOfStockDeliveryToastText: text,
});

/** A figure that is shown as it was sent: "4.50" keeps its zero. */
const figure = either((input) => (typeof input === 'number' ? number(input) : undefined), text);

/** What the cards of the shop with tabs and of the search both read of a product. */
export const catalogueProduct = record({
  sku: filledText,
  urlKey: text,
  title: text,
  image: address,
  category: text,
  tag: record({ label: text, textColor: color, backgroundColor: color }),
  rating: record({ rating: figure, count: figure }),
  pricing: record({
    actualPrice: number,
    discountedPrice: number,
    displayDiscountedPrice: number,
    discountText: text,
    isFree: flag,
    placeholder: text,
    showMRPDisclaimer: flag,
  }),
  concerns: list(record({ label: text, text })),
  types: anyRecord,
  isRx: flag,
  outOfStock: flag,
  ctaButtonText: text,
  source: text,
});
