/*
 * Builds the properties of three steps before payment: viewing the cart, clicking on to checkout
 * and checking a delivery date. The cart view has one shared base, `processCartOnScreen`, over
 * which both of its forms lay the back end's own properties, so the order of the spreads decides
 * who wins. The viewed cart comes with the event itself, whereas the checkout click reads the one
 * in the data layer. `slotsText` and `ConsultationFacts` also serve the payment events.
 */
import { isPlainObject, mapValues } from 'es-toolkit';
import get from 'es-toolkit/compat/get';

import type { Properties, PropertyBuilder } from '../types';
import { number, properties, text } from '../vocabulary';
import { afterWallet, basketBlock, cartType, readCart } from './cart';
import { walletBalance } from './customer';

interface CartViewed {
  /** The cart on screen, as the back end sent it. */
  readonly cart?: unknown;
  readonly page?: string;
  readonly source?: string;
  readonly couponCodeValue?: string | null;
}

const processCartOnScreen: PropertyBuilder<CartViewed> = (
  { page = 'Normal', source, couponCodeValue, cart },
  { user },
) => {
  // The coupon fields below follow the code handed in with the event and not the coupon recorded
  // in the cart.
  const facts = readCart(cart);
  return {
    'Cart Page': page,
    amount: facts.displayDiscountedPrice || 0,
    ...basketBlock(facts),
    'Free Gift Items': facts.freeGifts || '0',
    URL: facts.urls,
    Category: facts.categories,
    source: source || '',
    'Cart Type': get(cart, 'rxStatus.hasPseudoRx') && !facts.hasRx ? 'OPT_RX' : cartType(facts.hasRx),
    'Coupon Code': couponCodeValue,
    'Coupon Applied': Boolean(couponCodeValue),
    'Wallet Balance': walletBalance(user),
    'Wallet Used': Boolean(facts.walletUsed),
    'Discount Amount': facts.discountAmount,
    'Wallet Money Used': facts.walletUsed ? facts.walletValue : 0,
    Subtotal: facts.subtotal,
    'Net Payable Amount': afterWallet(facts.displayDiscountedPrice, facts),
  };
};

/** Properties that the back end adds to the cart's own, or sets in their place. */
function readAnalyticsData(cart: unknown): Properties {
  const data: unknown = get(cart, 'analyticsData');
  // Anything but a plain object, such as null or a list, adds nothing and overrides nothing.
  return isPlainObject(data) ? data : {};
}

/** CleverTap gets lists as text. */
export const processCartViewedForCt: PropertyBuilder<CartViewed> = (data, dataLayer) => ({
  ...processCartOnScreen(data, dataLayer),
  ...mapValues(readAnalyticsData(data.cart), (value) => (Array.isArray(value) ? value.join() : value)),
  'Wallet Callout Displayed': get(data.cart, 'walletCallout.display', false),
});

/**
 * Later spreads win: an instant-prescription cart replaces the base's 'Cart Type', the back end
 * may replace that again, and the milestone and wallet callout come last. With
 * `analyticsData.amount` at 900, a base amount of 1150 goes out as 900. Lists stay lists here.
 */
export const processCartViewedForMp: PropertyBuilder<CartViewed> = (data, dataLayer) => {
  const milestone: unknown = get(data.cart, 'checkoutInfo.milestoneTier.value');
  return {
    ...processCartOnScreen(data, dataLayer),
    ...(get(data.cart, 'rxStatus.hasInstantRx') ? { 'Cart Type': 'Instant RX' } : {}),
    ...readAnalyticsData(data.cart),
    ...(milestone ? { 'Milestone Tier Value': milestone } : {}),
    'Wallet Callout Displayed': get(data.cart, 'walletCallout.display', false),
  };
};

/** What the cart knows of the consultation that a prescription needs. */
export interface ConsultationFacts {
  readonly prescriptionAvailable?: unknown;
  readonly iaAvailable?: unknown;
  readonly slotsChosen?: { readonly [Field in 'appointmentSlotId' | 'dateId' | 'timeId']?: unknown } | '' | null;
  readonly slotsAvailable?: unknown;
  readonly appointmentAvailable?: unknown;
  readonly couponCodeValue?: string | null;
}

/**
 * A missing, empty or zero id reads 'NA', so three parts come out even when `chosen` is null: a
 * `dateId` of 5 alone gives 'NA, 5, NA'.
 */
export const slotsText = (chosen: ConsultationFacts['slotsChosen']): string =>
  ['appointmentSlotId', 'dateId', 'timeId'].map((field): unknown => get(chosen, field) || 'NA').join(', ');

interface CheckoutClicked extends ConsultationFacts {
  readonly source?: string;
}

export const processCheckoutClicked: PropertyBuilder<CheckoutClicked> = (data, { cart, user }) => {
  const facts = readCart(cart);
  // A display price of 0 or none gives way to the total. The net amount starts from the same
  // figure: 1150 less a wallet of 150 is 1000.
  const amount = facts.displayDiscountedPrice || facts.totalAmount;
  return {
    amount: amount || 0,
    ...basketBlock(facts),
    'Discount Amount': facts.discountAmount,
    'Free Gift Items': facts.freeGifts || '0',
    URL: facts.urls,
    'RX Exists': get(data, 'prescriptionAvailable', {}),
    'IA Available': data.iaAvailable,
    'Appointment Exists': data.appointmentAvailable || false,
    'Slots Chosen': slotsText(data.slotsChosen),
    'Slots Available': data.slotsAvailable,
    'Coupon Code': data.couponCodeValue,
    'Coupon Applied': Boolean(data.couponCodeValue),
    'Wallet Balance': walletBalance(user),
    'Wallet Used': Boolean(facts.walletUsed),
    'Cart Type': cartType(facts.hasRx),
    Subtotal: facts.subtotal,
    'Net Payable Amount': afterWallet(amount, facts),
    Source: get(data, 'source', ''),
  };
};

export const processDeliveryDateCheck = properties({
  // Sent as 3 whatever the event holds.
  days: () => 3,
  pincode: number('pincode'),
  type: text('type'),
});
