import { pickBy } from 'es-toolkit';

import { filledText, either, number, record, text } from '@/core/shape';
import type { CartItem, CartProduct, CartRecord } from '@/stores/cart';

/** What a product tells of its part in a plan. */
export const planFacts = record({
  rating: record({ rating: either(number, text) }),
  productFor: filledText,
  concern: filledText,
  /** "Essential" or "Mandatory". */
  rxType: filledText,
});

/** Those of a kit too: the customer pays for all. */
export const linesOf = ({ byokProducts, products }: Pick<CartRecord, 'byokProducts' | 'products'>): CartItem[] => [
  ...(byokProducts?.products ?? []),
  ...products,
];

/** By SKU or URL key. A gift doesn't stand in for the product. */
export const holds = (lines: readonly CartItem[], key: string): boolean =>
  lines.some(({ item, freeProduct }) => !freeProduct && [item.sku, item.urlKey].includes(key));

/** Of quantities by SKU or URL key. */
export const missingFrom = (lines: readonly CartItem[], products: Readonly<Record<string, unknown>>) =>
  pickBy(products, (_, key) => !holds(lines, key));

/** The share of the plan's products that the customer keeps, in percent. */
export function calculateCompliance(keptCount = 0, removedCount = 0): string | 0 {
  const total = keptCount + removedCount;
  return total > 0 ? String(Math.round((keptCount / total) * 100)) : 0;
}

export function getAnalyticsData(lines?: readonly { item?: Pick<CartProduct, 'urlKey' | 'title'> }[]) {
  if (!lines) return null;
  return {
    productId: lines.map(({ item }) => item?.urlKey).join(','),
    productName: lines.map(({ item }) => item?.title).join(','),
  };
}

/** A line's product, or one that a card offers. */
export type NamedProduct = Pick<CartProduct, 'sku' | 'urlKey' | 'title'>;

export function describeProduct(product: NamedProduct) {
  const rxType = planFacts(product)?.rxType?.toLowerCase();
  return {
    productId: product.urlKey,
    productName: product.title,
    essential: rxType === 'essential',
    mandatory: rxType === 'mandatory',
  };
}
