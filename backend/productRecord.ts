/*
 * Turns a product of the sample data into the record that the back end sends. Discount, tag and
 * rating are worked out here, and `satisfies` has the compiler hold the result against the app's
 * own schema, so a field that changes there shows up here.
 */
import type { Sent } from '@/core/shape';
import type { baseProduct } from '@/utils/product/baseProduct';

import type { Product } from './data/products.ts';

const BESTSELLER = { label: 'Bestseller', textColor: '#7A4A00', backgroundColor: '#FFE9C2' };
const NEW = { label: 'New', textColor: '#0B5A3C', backgroundColor: '#D3F2E4' };

/**
 * Up to 99 reviews count as new, 100 to 7499 get no tag. A product without reviews is therefore
 * tagged as new and has no rating.
 */
function tagOf({ reviews }: Product) {
  if (reviews >= 7500) return BESTSELLER;
  return reviews < 100 ? NEW : undefined;
}

/** "hair-fall" reads "Hair fall". */
const readable = (key: string) => key.charAt(0).toUpperCase() + key.slice(1).replaceAll('-', ' ');

/**
 * 12345 gives "12.3K", which the record puts in lower case.
 */
const compact = new Intl.NumberFormat('en', { notation: 'compact', maximumFractionDigits: 1 });

/**
 * Rounded down, so that no more is promised than is taken off: 299 instead of 399 gives 25. 999
 * instead of 1000 gives 0, and the record then leaves the text empty.
 */
const percentOff = ({ actualPrice, discountedPrice }: Product) =>
  Math.floor(100 - (100 * discountedPrice) / actualPrice);

/** A product as lists, product pages and carts show it. `origin` is where the back end is reached. */
export function productRecord(product: Product, origin: string) {
  const { sku, urlKey, title, category, subcategory, actualPrice, discountedPrice, rating, reviews } = product;
  const discount = percentOff(product);
  return {
    id: sku.replace(/\D/g, ''),
    sku,
    urlKey,
    title,
    subtitle: product.benefit,
    image: `${origin}/images/products/${category}/${product.family}.svg`,
    productUrl: `${origin}/product/${urlKey}`,
    category,
    subcategory,
    pricing: { actualPrice, discountedPrice, discountText: discount > 0 ? `${discount}% OFF` : '' },
    rating: reviews > 0 ? { rating, count: reviews, compactCount: compact.format(reviews).toLowerCase() } : undefined,
    tag: tagOf(product),
    concerns: [
      { label: 'For', text: readable(subcategory) },
      { label: 'Size', text: product.size },
    ],
    types: { kits: product.contents.length > 0 },
    isRx: product.isRx,
    outOfStock: product.stock === 0,
    availableDays: product.backInDays,
    isDiscontinuedProduct: product.isDiscontinued,
  } satisfies Sent<typeof baseProduct>;
}
