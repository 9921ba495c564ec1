import type { IPack } from './shape';

/** What a pack costs, and its list price where that is another. */
export function packPrices({ actualPrice, discountedPrice }: Pick<IPack, 'actualPrice' | 'discountedPrice'>) {
  // Not `Number`, which knows no thousands commas.
  const price = parseFloat(String(discountedPrice)) > 0 ? discountedPrice : actualPrice;
  return { price: price || undefined, listPrice: (price !== actualPrice && actualPrice) || undefined };
}
