/*
 * Turns the raw hits of the search service into the props of a product card. `productHit` first
 * reads the known fields of a hit, and the converter then renames them and builds the texts to
 * show.
 */
import { address, converted, count, filledText, flag, list, needed, number, record, text } from '@/core/shape';
import type { IHit } from '@/platform/search';

import type { IBaseProductExt } from './SearchProductCard';

/**
 * A hit without `prod_id` is dropped, since it becomes the card's `urlKey`; the other fields may
 * be missing.
 */
const productHit = record({
  prod_id: needed(filledText),
  prod_sku: filledText,
  prod_name: text,
  prod_img: address,
  prod_cat: text,
  rating_score: number,
  mrp: number,
  sale_price: number,
  /** Percent. */
  discount: number,
  outOfStock: flag,
  __queryID: text,
  __position: count,
});

/**
 * A score of 4.5 becomes "4.50", and a discount of 17 becomes "17% Off". Without a SKU there is no
 * button text either.
 */
const cards = list(
  converted(productHit, ({ __queryID: queryId, __position: position, ...hit }): IBaseProductExt => ({
    image: hit.prod_img,
    title: hit.prod_name,
    rating: hit.rating_score === undefined ? undefined : { rating: hit.rating_score.toFixed(2) },
    pricing: {
      actualPrice: hit.mrp,
      discountedPrice: hit.sale_price,
      discountText: hit.discount ? `${hit.discount}% Off` : '',
    },
    sku: hit.prod_sku,
    urlKey: hit.prod_id,
    category: hit.prod_cat,
    queryId,
    position,
    outOfStock: hit.outOfStock,
    ctaButtonText: hit.prod_sku && 'Add to Cart',
  })),
);

export function useSearchHitMapping(hits: readonly IHit[] = []): { mappedHits: readonly IBaseProductExt[] } {
  return { mappedHits: cards(hits) ?? [] };
}
