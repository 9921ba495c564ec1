import {
  address,
  amount,
  anyRecord,
  converted,
  either,
  flag,
  identifier,
  list,
  number,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { mediaBanner } from '@/shared/home/MediaBannerWithCTA';

const productEntry = record({
  sku: orElse(text, ''),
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

/** A product as the pages that the back end lays out send it. An empty entry is none. */
export const gridProduct = converted(productEntry, (entry) => (entry.sku || entry.name ? entry : undefined));

export const gridData = record({ products: list(gridProduct), animate: flag });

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
