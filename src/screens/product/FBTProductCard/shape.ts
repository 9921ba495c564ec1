import { pick } from 'es-toolkit';

import { address, flag, record, text } from '@/core/shape';
import { baseProduct } from '@/utils/product';

export const fbtProductCard = record({
  ...pick(baseProduct.fields, [
    'id',
    'image',
    'title',
    'rating',
    'tag',
    'pricing',
    'concerns',
    'sku',
    'category',
    'urlKey',
    'types',
  ]),
  isRX: flag,
  ctaButtonText: text,
  /** Plays in place of the large picture. */
  reviewVideo: address,
  isCartUpdating: flag,
});
