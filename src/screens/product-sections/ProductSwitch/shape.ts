import { color, oneOf, openRecord, record, text } from '@/core/shape';
import { baseProduct, productPricing } from '@/utils/product';

export const switchCard = record({
  ...baseProduct.fields,
  pricing: openRecord({
    ...productPricing.fields,
    config: record({ discountTextBgColor: color, discountTextColor: color, size: oneOf(['MEDIUM', 'LARGE']) }),
  }),
  /** Of the tag over the card. */
  label: text,
  ctaButtonText: text,
});
