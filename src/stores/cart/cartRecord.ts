import { mapValues } from 'es-toolkit';

import {
  address,
  anyRecord,
  anything,
  either,
  filledText,
  flag,
  list,
  number,
  openRecord,
  orElse,
  record,
  type Shape,
  type Shaped,
  table,
  text,
} from '@/core/shape';

import { billingSummary } from './billingSummary';
import { cartLine, kit, offeredProduct, recommendedGroups } from './cartLines';
import { appliedDiscount, bannerOffer, milestoneTier, walletCallout } from './cartOffers';

export const cartPrices = record({
  actualPrice: number,
  /** What is left to pay. 0 is an order without payment. */
  discountedPrice: number,
  /** The total before the wallet's part. */
  displayDiscountedPrice: number,
  discountAmount: number,
  discountText: text,
  savingsBottomText: text,
  subTotal: number,
});
export type CartPricing = Shaped<typeof cartPrices>;

/** What each way of paying costs. */
export const paymentInfo = table(
  openRecord({
    totalAmount: number,
    partialAmount: number,
    paymentText: text,
    dynamicText: text,
    warningData: anything,
  }),
);
export type IPaymentInfo = Shaped<typeof paymentInfo>;

/** The cart as the back end holds it. */
export const cartRecord = record({
  ...cartPrices.fields,
  id: orElse(text, ''),
  totalItems: orElse(number, 0),
  products: orElse(list(cartLine), []),
  byokProducts: kit,

  /** What is to be paid, mostly as a text. */
  totalAmount: orElse(either(number, text), ''),
  savedAmount: orElse(text, ''),
  /** The prices in one record, or the rows of the bill. */
  pricing: orElse(either(list(anything), anyRecord), []),
  billingSummary,
  appliedDiscount: orElse(appliedDiscount, {}),
  walletCallout,
  checkoutInfo: openRecord({ paymentInfo, bottomBanner: list(bannerOffer), milestoneTier }),

  recommended: orElse(recommendedGroups, []),
  milestoneProducts: list(offeredProduct),
  hasFreeGift: flag,
  freeGiftPrice: number,
  freeGiftTitle: text,
  freeGiftImage: address,

  /**
   * `hasRx`: a line is sold on prescription only. `hasPseudoRx`: a doctor should be asked, but need not. Events alone
   * tell of `hasInstantRx`.
   */
  rxStatus: orElse(record({ hasRx: flag, hasInstantRx: flag, hasPseudoRx: flag, rxCategories: list(filledText) }), {}),
  /** Its preview reads it. */
  prescription: orElse(anyRecord, {}),

  /** Which of its layouts the cart page shows, and what plays over it. */
  cartUi: filledText,
  animationUrl: address,

  // The blocks of an order's summary, and of the small cart.
  product: anything,
  amountSummary: anything,
  savingSummary: anything,
  paymentSummary: anything,
  widgetData: anything,
});
export type CartRecord = Shaped<typeof cartRecord>;

export const cartInitialState: CartRecord = {
  id: '',
  totalItems: 0,
  totalAmount: '',
  savedAmount: '',
  appliedDiscount: {},
  products: [],
  recommended: [],
  pricing: [],
  rxStatus: {},
  prescription: {},
};

export const needsDoctor = ({ hasRx, hasPseudoRx }: CartRecord['rxStatus']): boolean => Boolean(hasRx || hasPseudoRx);

const FIELDS: ReadonlyMap<unknown, Shape<unknown>> = new Map(Object.entries(cartRecord.fields));

/**
 * What an answer tells of the cart. Some tell only a part of it, so a field that isn't named stays out, and one that
 * is named and doesn't fit ends what the cart held there.
 */
export function readCart({
  id,
  totalItems,
  cartCount,
  ...others
}: Readonly<Record<string, unknown>>): Partial<CartRecord> {
  const count = number(cartCount) || (totalItems ?? cartCount);
  const fields: object = mapValues(others, (value, field) => (FIELDS.has(field) ? FIELDS.get(field)!(value) : value));
  return {
    ...fields,
    ...(filledText(id) && { id: filledText(id) }),
    ...(count !== undefined && count !== null && { totalItems: number(count) ?? 0 }),
  };
}
