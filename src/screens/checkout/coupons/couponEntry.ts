import type { IDiscountStatus, UseCartState } from '@/stores/cart';

export const INTERACTION_TYPE = { TAP: 'tap', INPUT: 'input' } as const;
export type Interaction = (typeof INTERACTION_TYPE)[keyof typeof INTERACTION_TYPE];

/** The code that the cart holds, and what came of the last attempt. */
export interface ICartCoupon extends IDiscountStatus {
  isApplied: boolean;
  value: string;
}

/** The old wallet's back end tells the status in another place. */
export function cartCouponOf(discounts: UseCartState['applyDiscountState'], hasNewWallet = false): ICartCoupon {
  const { coupon: { isApplied = false, value = '' } = {}, discountStatus, message } = discounts;
  const status = hasNewWallet ? discountStatus?.coupon : message;
  return { isApplied, value, type: status?.type ?? 'none', label: status?.label ?? '' };
}

/** Whether the entry's button removes the cart's coupon instead of applying the entry. */
export const offersRemoval = ({ isApplied, type, value }: ICartCoupon, entry: string): boolean =>
  isApplied && (type === 'success' || (type === 'warning' && entry === value));

/** Why the code in the entry was refused; "" for any other code. */
export const refusalOf = ({ type, label, value }: ICartCoupon, entry: string): string =>
  type === 'warning' && entry === value ? label : '';
