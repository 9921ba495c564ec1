/* In rupees, all measured by what the products of a cart cost. */

export const SHIPPING = 49;
export const FREE_SHIPPING_FROM = 499;
export const GIFT_FROM = 1499;

interface Coupon {
  code: string;
  /** Taken off: rupees, or percent. */
  amount?: number;
  percent?: number;
  from: number;
  hasEnded?: boolean;
}

/** Large carts are led to it. */
export const MILESTONE = { code: 'CARE200', amount: 200, from: 1999 };

export const COUPONS: readonly Coupon[] = [
  { code: 'CARE10', percent: 10, from: 0 },
  MILESTONE,
  { code: 'SUMMER25', percent: 25, from: 0, hasEnded: true },
];
