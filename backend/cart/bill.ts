import { round, sumBy } from 'es-toolkit';

import { COUPONS, FREE_SHIPPING_FROM, GIFT_FROM, KITS, SHIPPING } from '../data/offers.ts';
import type { Product } from '../data/products.ts';
import { rupees } from '../rupees.ts';

export interface Line {
  product: Pick<Product, 'actualPrice' | 'discountedPrice'>;
  quantity: number;
  /** It belongs to the kit that the customer has put together. */
  isInKit?: boolean;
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

/** To the paisa, as the kit's page has worked it out. */
function tryKit({ size, percent }: (typeof KITS)[number], lines: readonly Line[]) {
  const kit = lines.filter(({ isInKit }) => isInKit);
  if (kit.length < size) return { discount: 0, refusal: `This coupon is for a kit of ${size} products.` };
  return {
    discount: (sumBy(kit, ({ product, quantity }) => product.discountedPrice * quantity) * percent) / 100,
    refusal: '',
  };
}

export function billOf(lines: readonly Line[], coupon = '', walletPoints = 0): Bill {
  const listPrice = sumBy(lines, ({ product, quantity }) => product.actualPrice * quantity);
  const subtotal = sumBy(lines, ({ product, quantity }) => product.discountedPrice * quantity);
  const kit = KITS.find(({ code }) => code === coupon);
  const { discount: couponDiscount, refusal: couponRefusal } = kit ? tryKit(kit, lines) : tryCoupon(coupon, subtotal);
  const shipsFree = subtotal >= FREE_SHIPPING_FROM || (kit && !couponRefusal);
  const shipping = subtotal > 0 && !shipsFree ? SHIPPING : 0;
  const total = round(subtotal - couponDiscount + shipping, 2);
  const fromWallet = Math.min(walletPoints, total);
  return {
    listPrice,
    subtotal,
    couponDiscount,
    couponRefusal,
    shipping,
    total,
    fromWallet,
    toPay: round(total - fromWallet, 2),
    saved: round(listPrice - subtotal + couponDiscount, 2),
    hasGift: subtotal >= GIFT_FROM,
  };
}
