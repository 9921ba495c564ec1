import { sumBy } from 'es-toolkit';

import { COUPONS, FREE_SHIPPING_FROM, GIFT_FROM, SHIPPING } from '../data/offers.ts';
import type { Product } from '../data/products.ts';
import { rupees } from '../rupees.ts';

export interface Line {
  product: Pick<Product, 'actualPrice' | 'discountedPrice'>;
  quantity: number;
}

/** In rupees. */
export interface Bill {
  /** The products before their own discounts, and after them. */
  listPrice: number;
  subtotal: number;
  couponDiscount: number;
  /** Why the coupon takes nothing off, for the customer. */
  couponRefusal: string;
  shipping: number;
  /** What the order costs. */
  total: number;
  /** The part of it that the wallet pays, and what is left. */
  fromWallet: number;
  toPay: number;
  saved: number;
  hasGift: boolean;
}

function tryCoupon(code: string, subtotal: number): { discount: number; refusal: string } {
  const refuse = (refusal: string) => ({ discount: 0, refusal });
  if (!code) return refuse('');
  if (subtotal === 0) return refuse('Your cart is empty.');
  const coupon = COUPONS.find((it) => it.code === code);
  if (!coupon) return refuse('This coupon code is not valid.');
  if (coupon.hasEnded) return refuse('This coupon has expired.');
  const missing = coupon.from - subtotal;
  if (missing > 0) return refuse(`Add products worth ${rupees(missing)} more to use this coupon.`);
  return { discount: coupon.amount ?? Math.floor((subtotal * (coupon.percent ?? 0)) / 100), refusal: '' };
}

export function billOf(lines: readonly Line[], coupon = '', walletPoints = 0): Bill {
  const listPrice = sumBy(lines, ({ product, quantity }) => product.actualPrice * quantity);
  const subtotal = sumBy(lines, ({ product, quantity }) => product.discountedPrice * quantity);
  const { discount: couponDiscount, refusal: couponRefusal } = tryCoupon(coupon, subtotal);
  const shipping = subtotal > 0 && subtotal < FREE_SHIPPING_FROM ? SHIPPING : 0;
  const total = subtotal - couponDiscount + shipping;
  const fromWallet = Math.min(walletPoints, total);
  return {
    listPrice,
    subtotal,
    couponDiscount,
    couponRefusal,
    shipping,
    total,
    fromWallet,
    toPay: total - fromWallet,
    saved: listPrice - subtotal + couponDiscount,
    hasGift: subtotal >= GIFT_FROM,
  };
}
