import { isNotNil } from 'es-toolkit';

import { transformPriceToNumber } from '@/utils/prices';

import { cartPrices, type CartPricing, type CartRecord } from './cartRecord';

/** The back end tells prices in one record or all over the cart. */
export function readPricing(cart: CartRecord): CartPricing {
  const { subtotal, discountAmount: billedDiscount } = cart.billingSummary?.analyticsInfo ?? {};
  const told = { ...cartPrices(cart), ...cartPrices(cart.pricing) };
  const { displayDiscountedPrice, discountAmount = billedDiscount } = told;
  return {
    subTotal: subtotal,
    savingsBottomText: cart.savedAmount,
    discountAmount,
    ...(isNotNil(displayDiscountedPrice) &&
      isNotNil(discountAmount) && { actualPrice: displayDiscountedPrice + discountAmount }),
    ...told,
  };
}

/** A number, or nothing while the cart isn't known. */
export function readTotalAmount({ totalAmount }: CartRecord): number | undefined {
  if (typeof totalAmount === 'number') return totalAmount;
  return totalAmount ? transformPriceToNumber(totalAmount) : undefined;
}

/** Coupon and wallet as they stand, and what came of the last attempt to use them. */
export function readDiscountState({ appliedDiscount: { discount, ...outcome } }: CartRecord) {
  return { ...discount, ...outcome };
}
