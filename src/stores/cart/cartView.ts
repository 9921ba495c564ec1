import { isNotNil, isPlainObject, pick, pickBy } from 'es-toolkit';

import { transformPriceToNumber } from '@/utils/prices';

import type { CartPricing, CartRecord } from './cartRecord';

const PRICES = [
  'actualPrice',
  'discountedPrice',
  'displayDiscountedPrice',
  'discountText',
  'savingsBottomText',
  'subTotal',
] as const;

/** Nobody may be offered an order without payment on a guess, so only a number counts as what is left to pay. */
const readPrices = (record: CartPricing): CartPricing =>
  pickBy(pick(record, PRICES), (price, name) =>
    name === 'discountedPrice' ? typeof price === 'number' : isNotNil(price),
  );

/** The back end tells prices in one record or all over the cart. */
export function readPricing(cart: CartRecord): CartPricing {
  const { pricing, savedAmount, billingSummary } = cart;
  const { subtotal, discountAmount } = billingSummary?.analyticsInfo ?? {};
  const told = { ...readPrices(cart), ...(isPlainObject(pricing) && readPrices(pricing)) };
  const { displayDiscountedPrice } = told;
  return {
    subTotal: subtotal,
    savingsBottomText: savedAmount,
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
