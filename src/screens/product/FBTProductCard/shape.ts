import { pick } from 'es-toolkit';

import { address, filledText, flag, needed, record, text } from '@/core/shape';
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
    'category',
    'urlKey',
    'types',
    'isRx',
  ]),
  sku: needed(filledText),
  /** Some pages spell it this way. */
  isRX: flag,
  ctaButtonText: text,
  /** Plays in place of the large picture. */
  reviewVideo: address,
  isCartUpdating: flag,
});
