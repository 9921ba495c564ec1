import {
  address,
  anyRecord,
  color,
  either,
  filledText,
  flag,
  list,
  number,
  oneOf,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

import { rechargeOption } from '../wallet';

const status = record({ type: orElse(oneOf(['none', 'success', 'warning']), 'none'), label: orElse(text, '') });
export type IDiscountStatus = Shaped<typeof status>;

export const appliedDiscount = openRecord({
  discount: record({
    /** A refused code may be kept too; its status is then "warning". */
    coupon: openRecord({ isApplied: flag, value: text }),
    /** `value` is how much of the wallet is used. */
    wallet: openRecord({ isApplied: flag, value: either(number, text) }),
  }),
  /** What came of the last attempt. Back ends with the old wallet tell it as `message`. */
  discountStatus: record({ coupon: status }),
  message: status,
});

/** The strip by which the wallet pays for the cart, or is topped up. */
export const walletCallout = record({
  display: flag,
  title: text,
  subtitle: text,
  buttonText: text,
  balance: number,
  /** Why a press does nothing. */
  toastMessage: text,
  bottomSheetData: record({
    title: text,
    subtitle: text,
    tiers: orElse(list(rechargeOption), []),
    buttonText: text,
    crossIcon: address,
    buttonAction: record({ event: filledText, eventData: anyRecord }),
  }),
});
export type IWalletCallout = Shaped<typeof walletCallout>;

/** The reward that the cart's value is heading for, or has reached. */
export const milestoneTier = record({
  /** "LOCKED", "UNLOCKED" or "APPLIED". */
  state: filledText,
  discountText: text,
  iconImage: address,
  iconLottie: address,
  isIconLottie: flag,
  gradient: record({ startColor: color, endColor: color }),
  productCtaText: filledText,
  /** The value that reaches it, and how many percent of that the cart has. */
  value: number,
  progress: number,
  couponCodeData: record({ couponCode: text, title: text, subtitle: text }),
});
export type IMilestoneTier = Shaped<typeof milestoneTier>;

/** One of the lines that take turns above the footer. */
export const bannerOffer = record({ id: text, img: address, text });
export type IBannerOffer = Shaped<typeof bannerOffer>;
