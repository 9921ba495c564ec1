/*
 * Declares how one product of a treatment plan is read, and derives the type of the component's
 * `product` from that declaration.
 */
import { address, amount, filledText, list, number, record, type Shaped, text } from '@/core/shape';

export const recommendedProduct = record({
  productId: filledText,
  urlKey: filledText,
  image: list(address),
  name: text,
  info: record({ prefix: filledText, label: filledText }),
  /** In rupees, like the next. */
  price: number,
  discountedPrice: amount,
});
export type RecommendedProduct = Shaped<typeof recommendedProduct>;
