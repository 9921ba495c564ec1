import { color, either, filledText, flag, list, number, openRecord, record, type Shaped, text } from '@/core/shape';

/** Chooses a scale of the theme's colours; a key that the theme doesn't know gets the brand's own. */
export type ICateogry = string;

/** In rupees. */
export const productPricing = openRecord({
  /** Before the discount. */
  actualPrice: number,
  discountedPrice: number,
  /** Shown in place of `discountedPrice`. */
  displayDiscountedPrice: either(number, filledText),
  discountText: text,
  isFree: flag,
  /** Stands for the price of what is free. */
  placeholder: text,
});

export const productRating = record({
  /** Out of 5. */
  rating: number,
  count: either(number, text),
  /** "12.5k" */
  compactCount: text,
});

const productTag = record({ label: text, textColor: color, backgroundColor: color });

/** The one labelled "For" tells what the product helps with. */
const productConcern = record({ label: text, text });

const descriptionTab = record({ title: text, text });

/** A product wherever the back end sends one. It keeps its other fields for the cart and for analytics. */
export const baseProduct = openRecord({
  /** Names the product's page. */
  urlKey: text,
  /** Names the product in the cart. */
  sku: text,
  id: text,
  image: text,
  title: text,
  /** The title, where a flow asks for it by this name. */
  name: text,
  category: filledText,
  subcategory: text,
  pricing: productPricing,
  rating: productRating,
  tag: productTag,
  concerns: list(productConcern),
  types: openRecord({ kits: flag }),
  /** Sold on prescription. */
  isRx: flag,
  outOfStock: flag,
  /** Until one that is sold out is back. */
  availableDays: number,

  // On its own page
  /** Nothing is shipped. */
  isVirtual: flag,
  isDiscontinuedProduct: flag,
  oneClickCheckout: flag,
  /** Its id at the review service. */
  stampedId: text,
  productUrl: text,
  subtitle: text,

  // In a preview
  productImage: text,
  description: record({ details: descriptionTab, usage: descriptionTab }),
  concern: text,
  productFor: text,
  unitsSold: text,
});
export type IBaseProduct = Shaped<typeof baseProduct>;

/** A card takes the product's fields as its own, beside its settings. */
export type IProductCardProps<Settings = object> = IBaseProduct & Settings;

export const defaultProduct: IBaseProduct & { readonly sku: string } = {
  urlKey: '',
  sku: '',
  image: '',
  title: '',
  id: '',
  pricing: { actualPrice: 0 },
  category: 'hair',
};
