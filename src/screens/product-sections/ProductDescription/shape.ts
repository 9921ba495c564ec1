/*
 * Describes the widget's own data; the gift offer's label is marked as needed.
 */
import { address, filledText, needed, orElse, record, text } from '@/core/shape';

export const productDescription = record({
  /** As it is shown: "10k+". */
  unitsSold: text,
  usersReviewed: orElse(text, ''),
  giftOffer: record({ label: needed(filledText), leadingImage: address }),
});
