/* In rupees, all measured by what the products of a cart cost. */

export const SHIPPING = 49;
export const FREE_SHIPPING_FROM = 499;
export const GIFT_FROM = 1499;

export interface Coupon {
  code: string;
  /** Taken off: rupees, or percent. */
  amount?: number;
  percent?: number;
  from: number;
  hasEnded?: boolean;
  /** Shown among the offers. Any other has to be known. */
  isListed?: boolean;
}

/** Large carts are led to it. */
export const MILESTONE = { code: 'CARE200', amount: 200, from: 1999 };

/** The steps on the way there, for the layout that shows them all. */
export const MILESTONES = [
  { code: 'CARE50', amount: 50, from: 699 },
  { code: 'CARE100', amount: 100, from: 1199 },
  MILESTONE,
];

export const LARGEST_TOP_UP = 10_000;

/** What the wallet adds to a top-up. */
export const BONUS_TIERS = [
  { lowerLimit: 1000, upperLimit: 4999, bonusType: 'PERCENT', bonusValue: 5 },
  { lowerLimit: 5000, upperLimit: LARGEST_TOP_UP, bonusType: 'PERCENT', bonusValue: 10 },
] as const;

/** It divides first, as the app does: the two must round alike. */
export function topUp(amount: number) {
  const tier = BONUS_TIERS.find(({ lowerLimit, upperLimit }) => amount >= lowerLimit && amount <= upperLimit);
  return { amount, bonus: Math.ceil(amount * ((tier?.bonusValue ?? 0) / 100)) };
}

/** Those that the shop suggests. */
export const TOP_UPS = [topUp(1000), topUp(2000), topUp(5000)] as const;

export const COUPONS: readonly Coupon[] = [
  { code: 'CARE600', amount: 600, from: 4999, isListed: true },
  { code: 'CARE10', percent: 10, from: 0, isListed: true },
  ...MILESTONES.map((milestone) => ({ ...milestone, isListed: true })),
  { code: 'SUMMER25', percent: 25, from: 0, hasEnded: true },
];

/** Kits that customers put together. The coupon takes its share off the kit's products alone, and the order ships free. */
export const KITS = [
  { id: 'two', code: 'KIT2', size: 2, percent: 10 },
  { id: 'three', code: 'KIT3', size: 3, percent: 15 },
];
