import { formatPrice } from '@/utils/prices';

import type { IPack } from './shape';

const shown = (price?: number | string) => (price ? formatPrice(price) : undefined);

/** What a pack costs, and its list price where that is another. */
export function packPrices({ actualPrice, discountedPrice }: Pick<IPack, 'actualPrice' | 'discountedPrice'>) {
  // Not `Number`, which knows no thousands commas.
  const price = parseFloat(String(discountedPrice)) > 0 ? discountedPrice : actualPrice;
  return { price: shown(price), listPrice: price === actualPrice ? undefined : shown(actualPrice) };
}
