/*
 * Builds the properties of events around coupons, wallet recharges and incentives.
 * `computeCartAnalytics` joins what `readCart` finds with a shipping charge taken from the cart's
 * price rows, and `discountBlock` words that summary for the two coupon events. The recharge event
 * needs both the summary and the facts themselves, because subtotal and wallet are only in the
 * latter. No state is kept; cart and customer come from the data layer at each call.
 */
import find from 'es-toolkit/compat/find';
import get from 'es-toolkit/compat/get';

import type { IAnalyticsUser } from '../../hub/types';
import type { Properties, PropertyBuilder } from '../types';
import { properties, text } from '../vocabulary';
import { afterWallet, readCart } from './cart';
import { loggedInWalletBalance, userType } from './customer';

/** The price row tells it as a text with the currency sign in front. */
function readShippingCharges(cart: unknown): number {
  // Null rows are passed over, and the first row with this label counts.
  const charges: unknown = get(find(get(cart, 'pricing'), { label: 'Shipping Charges' }), 'value');
  // Cuts off one character, so '₹49' gives 49. Without a text the result is NaN, and since NaN > 0
  // is false, shipping then counts as not charged.
  return typeof charges === 'string' ? Number(charges.slice(1)) : NaN;
}

/** The cart while a discount is chosen. */
export function computeCartAnalytics(cart: unknown) {
  const { lines, product_ids, titles, skus, totalItems, discountedPrice, categories, freeGifts } = readCart(cart);
  const shippingAmount = readShippingCharges(cart);
  return {
    product_id: product_ids,
    product_names: titles,
    sku_codes: skus,
    total_items: totalItems,
    amount: discountedPrice,
    category: categories,
    shipping_amount: shippingAmount,
    shipping_charged: shippingAmount > 0,
    free_gift_items: freeGifts,
    rx_product: lines.some((line) => Boolean(get(line, 'item.isRx'))),
  };
}

type CartSummary = ReturnType<typeof computeCartAnalytics>;

interface Discount {
  readonly coupon?: string;
  readonly coupon_applied?: boolean;
}

/**
 * The callers choose `code`, since they differ on when a coupon is named.
 */
const discountBlock = (
  summary: CartSummary,
  data: Discount,
  code: string | undefined,
  user?: IAnalyticsUser | null,
): Properties => ({
  'Product ID': summary.product_id,
  'Product(s) Name': summary.product_names,
  'SKU Code': summary.sku_codes,
  'Total Items': summary.total_items,
  amount: summary.amount,
  'Coupon Applied': get(data, 'coupon_applied', false),
  'Coupon Code': code,
  category: summary.category,
  'User Type': userType(user),
});

interface DiscountApplied extends Discount {
  readonly section?: string;
}

/**
 * The coupon is named only when the event says it was applied; otherwise the code is '-', even if
 * `coupon` is filled.
 */
export const processApplyDiscount: PropertyBuilder<DiscountApplied> = (data, { cart, user }) => {
  const summary = computeCartAnalytics(cart);
  return {
    ...discountBlock(summary, data, data.coupon_applied ? data.coupon : '-', user),
    Section: get(data, 'section', ''),
    'Shipping Amount': summary.shipping_amount,
    'Shipping Charged': summary.shipping_charged,
    'Free Gift Items': summary.free_gift_items,
    'Wallet Balance': loggedInWalletBalance(user),
  };
};

interface CouponTried extends Discount {
  readonly state?: string;
  /** The coupon's place in the list, counted from 1. */
  readonly couponId?: number;
  readonly interaction_type?: string;
  readonly isFailed?: boolean;
  readonly source?: string;
}

/**
 * An attempt names its coupon whether or not it worked, unlike `processApplyDiscount`.
 */
export const processCouponCode: PropertyBuilder<CouponTried> = (data, { cart, user }) => {
  const summary = computeCartAnalytics(cart);
  return {
    ...discountBlock(summary, data, data.coupon || '-', user),
    'Rx Product': summary.rx_product,
    state: data.state,
    'Interaction Type': data.interaction_type,
    Number: data.couponId || '-',
    'Wallet Balance': loggedInWalletBalance(user),
    isFailed: data.isFailed,
    source: get(data, 'source', ''),
  };
};

interface WalletRecharge {
  readonly Source?: string;
  /**
   * Goes out twice, as 'Wallet Recharge Amount' and, through the spread of the data, as `amount`.
   */
  readonly amount?: unknown;
  readonly bonus?: unknown;
}

/** What the feature hands in wins over what is known of the cart and the customer. */
export const processWalletRecharge: PropertyBuilder<WalletRecharge> = (data, { cart, user }) => {
  // 'Shipping Charged' comes from the price row in `summary`, not from the billing figures in
  // `facts`.
  const facts = readCart(cart);
  const summary = computeCartAnalytics(cart);
  return {
    'Net Payable Amount': afterWallet(facts.displayDiscountedPrice, facts),
    Subtotal: facts.subtotal,
    'Wallet Applied': facts.walletUsed,
    'Wallet Used': facts.walletUsed,
    'Wallet Recharge Amount': data.amount,
    'Free Gift Items': summary.free_gift_items,
    isLoggedIn: get(user, 'isLoggedIn', false),
    'Shipping Charged': summary.shipping_charged,
    'Wallet Balance': loggedInWalletBalance(user),
    'Total Items': summary.total_items,
    'Product(s) Name': summary.product_names,
    'user type': userType(user),
    ...data,
  };
};

export const processIncentiveClicked = properties({
  CTA: text('cta', ''),
  'Coupon Code': text('coupon_code', ''),
});
