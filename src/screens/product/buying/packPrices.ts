import type { IPack } from './shape';

/** What a pack costs, and its list price where that is another. */
export function packPrices({ actualPrice, discountedPrice }: Pick<IPack, 'actualPrice' | 'discountedPrice'>) {
  const price = Number(discountedPrice) > 0 ? discountedPrice : actualPrice;
  return { price: price || undefined, listPrice: (price !== actualPrice && actualPrice) || undefined };
}
