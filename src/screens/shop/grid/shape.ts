import { uniqBy } from 'es-toolkit';

import {
  address,
  amount,
  anyRecord,
  converted,
  either,
  filledText,
  flag,
  identifier,
  list,
  needed,
  number,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { mediaBanner } from '@/shared/home/MediaBannerWithCTA';

/** A product as the pages that the back end lays out send it. */
export const gridProduct = record({
  sku: needed(filledText),
  urlKey: text,
  name: text,
  image: either(
    address,
    converted(list(text), ([first]) => address(first)),
  ),
  Rating: text,
  showRating: flag,
  /** What it helps with. */
  For: text,
  /** What subcategories and filters find it by. */
  tags: list(text),
  category: text,
  subcategory: text,
  types: anyRecord,
  isRx: flag,
  /** The list, as a press on the card tells of it. */
  from: text,

  /** Before the discount. */
  price: number,
  discountedPrice: number,
  displayDiscountedPrice: number,
  discountText: text,
  isFree: flag,
  placeholder: text,
  showMRPDisclaimer: flag,

  ctaLabel: text,
  /** It is in the kit. */
  isAdded: flag,
  addedCtaLabel: text,
  outOfStock: flag,
  /** Until it is back in stock. */
  availableDays: identifier,
});

export const gridData = record({
  products: converted(list(gridProduct), (products): readonly IGridProduct[] => uniqBy(products, ({ sku }) => sku)),
  animate: flag,
});

export const bannerData = record({
  images: list(mediaBanner),
  showDots: flag,
  /** Milliseconds that each banner stays. */
  autoScrollTiming: amount,
  /** Width by height. */
  aspectRatio: amount,
  isLazyLoading: flag,
  isWidgetizedShop: flag,
});

export type IGridProduct = Shaped<typeof gridProduct>;
export type IGridData = Shaped<typeof gridData>;
export type IBannerData = Shaped<typeof bannerData>;
