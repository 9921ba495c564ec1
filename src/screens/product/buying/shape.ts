/*
 * Declares the shapes of the data behind the buying buttons and the pack sheet, and derives the
 * types from them, so that a changed field changes both the check and the type.
 */
import {
  address,
  anyRecord,
  either,
  filledText,
  flag,
  list,
  needed,
  number,
  openRecord,
  record,
  type Shaped,
  text,
} from '@/core/shape';

/**
 * Both forms reach packPrices, which therefore reads the discounted price with parseFloat: '1,299'
 * gives 1, and that is enough to tell it is above zero.
 */
const price = either(number, filledText);

/** It is what goes into the cart, by its own SKU. */
const pack = openRecord({
  sku: needed(filledText),
  id: text,
  name: text,
  taggdImage: address,
  quantity: text,
  offerText: text,
  actualPrice: price,
  discountedPrice: price,
  discount: text,
});

export const buyNowOptions = record({ items: list(pack), modalTitle: text, buttonCTA: text });

const configuredButton = record({
  label: text,
  variant: text,
  link: record({ action: text, actionData: anyRecord }),
  analyticsData: record({ eventName: text, properties: anyRecord }),
});

export const stickyButtonsConfig = record({ enableCustomConfig: flag, ctas: list(configuredButton) });

export const discontinuedProductCta = record({ label: text, action: text, actionData: anyRecord });

export type IPack = Shaped<typeof pack>;
export type IBuyNowOptions = Shaped<typeof buyNowOptions>;
export type IConfiguredButton = Shaped<typeof configuredButton>;
export type IStickyButtonsConfig = Shaped<typeof stickyButtonsConfig>;
export type IDiscontinuedProductCta = Shaped<typeof discontinuedProductCta>;
