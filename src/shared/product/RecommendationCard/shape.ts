import { filledText, flag, openRecord, type Shaped } from '@/core/shape';
import { baseProduct, productPricing } from '@/utils/product';

export const recommendedProduct = openRecord({
  ...baseProduct.fields,
  pricing: openRecord({ ...productPricing.fields, showMRPDisclaimer: flag }),
  /** A line in place of the concern that is labelled so. */
  For: filledText,
  ctaButtonText: filledText,
});
export type IRecommendedProduct = Shaped<typeof recommendedProduct>;

/** What a card tells of its product when it is pressed. */
export function summaryOf(product: IRecommendedProduct) {
  const { image = '', title = '', rating, tag = {}, pricing = {}, concerns = [], sku = '' } = product;
  const { category = 'hair', urlKey = '', types = {}, isRx = false } = product;
  return { image, title, rating, tag, pricing, concerns, sku, category, urlKey, types, isRx };
}
export type IRecommendedSummary = ReturnType<typeof summaryOf>;
