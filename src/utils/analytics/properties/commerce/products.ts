/*
 * Reader tables that turn product views, variant clicks and searches into event properties. Events
 * that hand in a whole `product` share PRODUCT_BLOCK, and two that hand in flat fields share
 * SEEN_PRODUCT. `properties` runs the readers when an event is reported and leaves out those that
 * yield undefined, so a fallback decides whether a missing field is sent or dropped. Where a table
 * is spread, a later key of the same name wins.
 */
import { mapKeys } from 'es-toolkit';

import type { IAnalyticsDataLayer } from '../../hub/types';
import { anything, flag, number, orElse, properties, type Reader, text } from '../vocabulary';
import { userType } from './customer';
import { at, either, firstFilled } from './readers';

/**
 * Price skips an empty discounted price: 0 and an actual price of 499 give 499, and with neither
 * field it is 0. The space that ends 'Product Name ' is part of the key the services receive.
 */
export const PRODUCT_BLOCK = {
  'Product ID': at('product.urlKey', ''),
  'Product Name ': at('product.title', ''),
  'SKU Code': at('product.sku', ''),
  MRP: at('product.pricing.actualPrice', 0),
  Price: firstFilled(at('product.pricing.discountedPrice'), at('product.pricing.actualPrice', 0)),
  'Discount percentage': at('product.pricing.discountText', ''),
  'Rx Product': at('product.isRx', false),
  'Item Type': either(at('product.types.kits'), 'kit', 'product'),
  'Product Type': either(at('product.isRx'), 'rx', 'otc'),
};

export const processProductCardClicked = properties({
  ...PRODUCT_BLOCK,
  Source: text('source', ''),
  Category: at('product.category', ''),
  SubCategory: at('product.subcategory', ''),
  URL: at('product.productUrl'),
});

/**
 * A product without an actual price goes out with 0 as MRP but '' as 'selling price', because
 * orElse replaces 0 too.
 */
export const processProductPageView = properties({
  ...PRODUCT_BLOCK,
  'product name': at('product.title', ''),
  'product ID': orElse(at('product.id'), ''),
  category: orElse(at('product.category'), ''),
  // The reports know it by this name, though it is the price before discounts.
  'selling price': orElse(PRODUCT_BLOCK.MRP, ''),
  Category: at('product.category', ''),
  Source: text('source'),
  // Undefined keeps Status out of the event unless the product is discontinued; a null product is
  // fine.
  Status: ({ product }: { readonly product?: { readonly isDiscontinuedProduct?: unknown } | null }) =>
    product?.isDiscontinuedProduct ? 'Discontinued' : undefined,
});

export const processPDSwitch = properties({
  product_url_key: at('product.urlKey', ''),
  base_pdp: at('oldProduct.name'),
  base_pdp_url_key: at('oldProduct.urlKey'),
  ...PRODUCT_BLOCK,
  Source: () => 'pdp',
  Category: at('product.category', ''),
  URL: at('product.productUrl', ''),
});

interface VariantDiagnosis {
  readonly diagnosisData?: Partial<Record<'stage' | 'concerns' | 'severity', readonly string[] | null>> | null;
}

const diagnosed =
  (field: 'stage' | 'concerns' | 'severity'): Reader<VariantDiagnosis> =>
  ({ diagnosisData }) => {
    const found = diagnosisData?.[field];
    // ['a', 'b'] becomes 'a,b'. An empty list becomes '', which is still sent, while null or a
    // missing field drops the property.
    return Array.isArray(found) ? found.join() : undefined;
  };

/**
 * Prefixing the shared names, as in 'Base MRP', frees 'Product ID' for the clicked variant's own
 * urlKey. 'Base Product ID' is read again without a fallback, so a missing urlKey drops it instead
 * of sending ''.
 */
export const variantClicked = properties({
  ...mapKeys(PRODUCT_BLOCK, (_, name) => `Base ${name}`),
  'Base Product ID': at('product.urlKey'),
  Source: text('Source'),
  'Base Category': at('product.category', ''),
  'Base URL': at('product.productUrl', ''),
  'Product ID': text('urlKey'),
  'Variant Type': text('optionType'),
  'Variant Position': number('labelPosition'),
  text: text('label'),
  'Self diagnosis category': at('product.category', ''),
  'Self diagnosis stage': diagnosed('stage'),
  'Self diagnosis concern': diagnosed('concerns'),
  'Self diagnosis severity': diagnosed('severity'),
});

/**
 * 'User Type' is the one value here that comes from the data layer instead of the event.
 */
const SEEN_PRODUCT = {
  'Product ID': text('id', ''),
  'Product Name': text('name', ''),
  MRP: number('actual_price'),
  Price: number('selling_price'),
  'Discount Precentage': anything('discount_precentage'),
  Category: text('category', ''),
  'User Type': (_: object, { user }: IAnalyticsDataLayer) => userType(user),
  'Rx Product': flag('rx_product', false),
};

export const processViewImagesSeen = properties({
  ...SEEN_PRODUCT,
  'Item Type': text('item_type', 'Product'),
  'Product Type': text('product_type', ''),
  'Content Type': text('content_type', 'Image'),
  'View Type': text('view_type', ''),
  'Card Number': number('card_no'),
  'SKU Code': text('sku', ''),
});

export const processPDPSectionViewed = properties({
  ...SEEN_PRODUCT,
  Source: text('source', ''),
  'Item Type': text('item_type', 'Product'),
  'Product Type': text('product_type'),
  Section: text('section', ''),
  'Section Number': number('section_no'),
  'Interaction Type': text('interaction_type', ''),
  'SKU Code': text('sku', ''),
});

export const processSearchUsed = properties({
  resultCount: number('resultCount'),
  tagPosition: number('tagPosition'),
  cardPosition: number('cardPosition'),
  query: text('query'),
  from: text('from'),
  source: text('source'),
});
