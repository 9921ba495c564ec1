/*
 * Prepares products for the shop's grids. One function flattens a product's full record into a
 * grid's entry, with tags made from its category, price band, label and kind. The other groups
 * products into shelves, on which such entries can be laid out.
 */
import type { Sent } from '@/core/shape';
import type { gridProduct } from '@/screens/shop/grid/shape';

import { categoryName } from '../../data/brands.ts';
import type { Product } from '../../data/products.ts';
import { productRecord } from '../../productRecord.ts';

/**
 * Must run from cheap to dear, because the first band whose `below` exceeds the price is taken:
 * 299 is in the first, 300 in the second. Infinity catches the rest.
 */
export const PRICE_BANDS = [
  { value: 'under-300', label: 'Under ₹300', below: 300 },
  { value: '300-to-599', label: '₹300 to ₹599', below: 600 },
  { value: 'from-600', label: '₹600 and more', below: Infinity },
];

/** A product as the grids of the widgetized shop and of the kit take it. */
export function gridEntry(product: Product, origin: string) {
  const { sku, urlKey, title, category, subcategory, isRx, image, pricing, rating, tag, types, ...record } =
    productRecord(product, origin);
  // The band goes by the discounted price, not by the actual one.
  const band = PRICE_BANDS.find(({ below }) => pricing.discountedPrice < below)!;
  return {
    sku,
    urlKey,
    name: title,
    image,
    Rating: rating?.rating ?? '',
    For: categoryName(subcategory),
    tags: [
      category,
      subcategory,
      band.value,
      ...(tag ? [tag.label.toLowerCase()] : []),
      ...(types.kits ? ['kit'] : []),
    ],
    category,
    subcategory,
    types,
    isRx,
    price: pricing.actualPrice,
    discountedPrice: pricing.discountedPrice,
    discountText: pricing.discountText,
    outOfStock: record.outOfStock,
    availableDays: record.availableDays,
  } satisfies Sent<typeof gridProduct>;
}

/** Products by category or by subcategory, each group with its name and the picture of its first. */
export const shelvesOf = (products: readonly Product[], by: 'category' | 'subcategory', origin: string) =>
  [...new Set(products.map((product) => product[by]))].map((name) => {
    // Never empty, since each name was taken from these same products; so `own[0]` exists.
    const own = products.filter((product) => product[by] === name);
    return { name, label: categoryName(name), icon: productRecord(own[0]!, origin).image, products: own };
  });
