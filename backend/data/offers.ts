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

/** What the wallet adds to a top-up. */
export const TOP_UPS = [
  { amount: 1000, bonus: 50 },
  { amount: 2000, bonus: 100 },
  { amount: 5000, bonus: 500 },
] as const;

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
