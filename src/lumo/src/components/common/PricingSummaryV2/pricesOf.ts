import { isDiscountAvailable } from '../../../utils';
import { numberOf } from '../../../utils/serverData';

/** Prices of a product in rupees, as lists send them. */
export interface IPrices {
  /** Before the discount. */
  actualPrice?: number | string;
  discountedPrice?: number | string | null;
  /** Unless it is 0, it takes the place of the discounted price. */
  displayDiscountedPrice?: number | string | null;
  isFree?: boolean;
}

/** What the customer pays, and what that was before. A product whose prices are unknown has neither. */
export function pricesOf({ actualPrice, discountedPrice, displayDiscountedPrice, isFree }: IPrices) {
  const listPrice = numberOf(actualPrice);
  const offered = numberOf(displayDiscountedPrice) || numberOf(discountedPrice);
  if (isFree) return { before: listPrice };
  return isDiscountAvailable(offered, listPrice)
    ? { price: offered, before: listPrice }
    : { price: listPrice ?? offered };
}
