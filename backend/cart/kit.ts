import { KITS } from '../data/offers.ts';
import { rupees } from '../rupees.ts';
import type { Line } from './bill.ts';
import { billOf } from './bill.ts';

export const isKitCoupon = (coupon: string): boolean => KITS.some(({ code }) => code === coupon.toUpperCase());

/** The coupon that makes these products a kit. Any other one that the customer tries only takes its place. */
export const couponOfKit = (skus: readonly string[] = []): string =>
  KITS.findLast(({ size }) => skus.length >= size)?.code ?? '';

/** What the cart says around the lines of a kit. */
export function kitSummary(lines: readonly Line[], coupon: string) {
  if (lines.length === 0) return {};
  const kit = KITS.find(({ code }) => code === coupon);
  const { subtotal, couponDiscount } = billOf(lines, kit?.code);
  const isReduced = couponDiscount > 0;
  return {
    title: 'Your own kit',
    removeCtaLabel: 'Remove',
    pricingSummary: {
      title: 'Total:',
      discountText: isReduced ? `${kit?.percent}% OFF` : '',
      actualAmountLabel: isReduced ? rupees(subtotal) : '',
      discountedAmountLabel: rupees(subtotal - couponDiscount),
    },
  };
}
