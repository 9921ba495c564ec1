/*
 * Builds the properties of adding products to the cart and of buying at once. Single-product
 * events read nested paths of the event, and those for buying now also take cart totals from the
 * data layer. The multi-product event checks its lines before handing them to `readCart` and
 * reports nothing when they are unusable. Some keys look alike or end in a space; they are
 * separate names to the reports, so tidying them would change what is sent.
 */
import get from 'es-toolkit/compat/get';

import { logError } from '@/core/errors/logError';

import type { PropertyBuilder } from '../types';
import { context, flag, orElse, properties, type Reader, text } from '../vocabulary';
import { readCart } from './cart';
import { PRODUCT_BLOCK } from './products';
import { at, either, firstFilled } from './readers';

/**
 * The block is spread first so that the entries below replace any of the same name.
 */
export const processAddToCart = properties({
  ...PRODUCT_BLOCK,
  Category: at('product.category', ''),
  SubCategory: at('product.subcategory', ''),
  URL: at('product.productUrl', ''),
  source: text('source', ''),
  'source URL of ATC': () => '',
  cardPosition: at('analyticsProperties.cardPosition', ''),
  query: at('analyticsProperties.query', ''),
  tagPosition: at('analyticsProperties.tagPosition', '-1'),
  'Self diagnosis category': at('product.category', ''),
  'Self diagnosis stage': at('product.diagnosisStage', ''),
  'Self diagnosis concern': at('product.diagnosisConcern', ''),
  'Self diagnosis severity': at('product.diagnosisSeverity', ''),
  basePdpId: text('baseProductUrlKey', ''),
});

interface MultiAddToCart {
  /** Lines of the cart, as the back end sent them. */
  readonly products?: readonly unknown[];
  readonly source?: string;
}

/**
 * One line without an item rejects the whole event: it is logged and {} returned, so the caller
 * sees no exception. An empty list passes the check, because `every` holds for no lines, and gives
 * blank quantities.
 */
export const processMultiAddToCart: PropertyBuilder<MultiAddToCart> = ({ products, source }) => {
  if (!Array.isArray(products) || !products.every((line) => get(line, 'item'))) {
    logError(new Error('No lines with items'), { context: 'processMultiAddToCart' });
    return {};
  }
  // The same reader that serves the stored cart, given only the lines of this event. The ids and
  // SKUs therefore cover what was just added, not the cart's earlier contents.
  const { product_ids, skus } = readCart({ products });
  // Quantities are joined with commas in line order, and a missing one leaves a gap: 2, undefined,
  // 1 becomes '2,,1'. `Source` is left out altogether when blank.
  return {
    'Product IDs': product_ids,
    Quantities: products.map((line): unknown => get(line, 'quantity')).join(),
    'SKU Codes': skus,
    ...(source && { Source: source }),
  };
};

/**
 * These describe the cart in the data layer, not the product of the event, so they reflect
 * whatever cart is stored when the event is built. The discounted price is listed before the
 * total, and '0' is a string.
 */
const CART_TOTALS = {
  'Total Cart amount': orElse(firstFilled(context('cart.discountedPrice'), context('cart.totalAmount')), '0'),
  'Total Cart Items': (_, { cart }) => readCart(cart).totalItems,
} satisfies Record<string, Reader>;

/**
 * Shared by both buy-now events so that they name the checkout in the same words.
 */
const checkoutType = either(flag('isOneClickCheckout'), 'Buy Now One Click', 'Cart Checkout');

/**
 * Prices may sit under `product.pricing` or directly on the product. The candidates list the
 * nested pair first, and within each pair the discounted price before the actual one, so the order
 * decides which price is reported. The id, title and SKU are repeated under several names on
 * purpose of the reports' keys, each reading the same field.
 */
export const processBuyNow = properties({
  'Prod name': at('product.title'),
  'product id': at('product.urlKey'),
  category: at('product.category'),
  'SKU codes': at('product.sku'),
  Price: orElse(
    firstFilled(
      at('product.pricing.discountedPrice'),
      at('product.pricing.actualPrice'),
      at('product.discountedPrice'),
      at('product.actualPrice'),
    ),
    0,
  ),
  'source asset': at('product.image'),
  'Product ID': at('product.urlKey'),
  'Product Name ': at('product.title'),
  'SKU Code': at('product.sku'),
  Source: text('source', ''),
  MRP: firstFilled(at('product.pricing.actualPrice'), at('product.actualPrice')),
  'Discount percentage': firstFilled(at('product.pricing.discountText'), at('product.discountText')),
  Category: at('product.category'),
  'Rx Product': at('product.isRx'),
  'Item Type': PRODUCT_BLOCK['Item Type'],
  'Product Type': PRODUCT_BLOCK['Product Type'],
  URL: at('product.productUrl'),
  'source URL of ATC': () => '',
  ...CART_TOTALS,
  'Upsell enabled': flag('UpsellEnabled', false),
  'Checkout Type ': checkoutType,
});

/** The product is the offer chosen on the sheet, the base product the one of the page. */
export const processBuyNowUpsell = properties({
  'Product ID': at('product.urlKey', ''),
  'Product Name ': at('product.name', ''),
  MRP: at('product.actualPrice', ''),
  Price: firstFilled(at('product.discountedPrice'), at('product.actualPrice', '')),
  source: text('source', ''),
  'SKU Code': at('product.sku', ''),
  'Discount percentage': at('product.discount', ''),
  'Base MRP': at('baseProduct.pricing.actualPrice'),
  'Base SKU Code': at('baseProduct.sku', ''),
  'Base Price': firstFilled(at('baseProduct.pricing.discountedPrice'), at('baseProduct.pricing.actualPrice')),
  'Base Discount percentage': at('baseProduct.pricing.discountText'),
  'Base Category': at('baseProduct.category', ''),
  'Base Rx Product': at('baseProduct.isRx', ''),
  'Base Item Type': either(at('baseProduct.types.kits'), 'kit', 'product'),
  'Base Product Type': either(at('baseProduct.isRx'), 'rx', 'otc'),
  'Base URL': at('baseProduct.productUrl', ''),
  'Base Product ID': at('baseProduct.urlKey', ''),
  'Base Product Name': at('baseProduct.title', ''),
  ...CART_TOTALS,
  'Checkout Type ': checkoutType,
});
