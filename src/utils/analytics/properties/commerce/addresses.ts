/*
 * Builds the properties of seeing, choosing, editing, filling in and deleting an address.
 * `addressProductAnalytics` first reads the cart and wallet from the data layer, and
 * `addressBlock` turns that into the part the events share. The builders then add the place, the
 * street or the checkout partner's facts, in an order that decides which value wins for a repeated
 * name. Nothing is written back to the data layer.
 */
import get from 'es-toolkit/compat/get';

import type { IAnalyticsDataLayer } from '../../hub/types';
import type { Properties, PropertyBuilder } from '../types';
import { basketBlock, cartType, readCart } from './cart';
import { walletBalance } from './customer';

/**
 * Matched exactly, including case. The element type is unknown so that `includes` accepts an
 * undefined or null source, which simply doesn't match.
 */
const GOKWIK_SOURCES: readonly unknown[] = ['Gokwik Bottom Sheet', 'gokwik', 'Gokwik Bottom Sheet_New'];

/** What the addresses of the checkout partner had to do with an event. */
export const gokwikAddresses = (
  dataLayer: IAnalyticsDataLayer,
  source?: string | null,
  addressSource?: unknown,
): Properties => ({
  'Gokwik Address available': get(dataLayer, 'gokwikAddressesAvailable', false),
  'Count of Gokwik Addresses': get(dataLayer, 'gokwikAddressesCount', 0),
  'Gokwik Address Used': GOKWIK_SOURCES.includes(source) || addressSource === 'gokwik',
  'Gokwik Email Exists': get(dataLayer, 'gokwikEmailExists', false),
});

/** The cart while an address is chosen. */
export function addressProductAnalytics({ dataLayer }: { readonly dataLayer: IAnalyticsDataLayer }) {
  const cart = readCart(dataLayer.cart);
  // With `||` a discounted price of 0 counts as absent: 0 and a total of 900 give 900, and when
  // both are 0 or missing the result is blank.
  return {
    ...cart,
    finalTotalAmount: cart.discountedPrice || cart.totalAmount || '',
    walletPoints: walletBalance(dataLayer.user),
  };
}

interface AddressEvent {
  readonly source?: string;
  readonly emailRegistered?: boolean;
  readonly noOfAddresses?: number;
}

interface AddressSeen extends AddressEvent {
  /** These reach Apxor alone, which gets the event as it was handed in. */
  readonly existingAddress?: number;
  readonly emailField?: boolean;
  readonly goGwikAddressFlag?: boolean;
}

/**
 * The values are unknown because they are passed on unchecked; only the edit event converts one,
 * the index, to a number.
 */
type Address = { readonly [Field in 'pincode' | 'city' | 'state' | 'phoneNumber' | 'source' | 'index']?: unknown };

interface AddressChosen extends AddressEvent {
  readonly address?: Address | null;
  readonly street?: string;
}

/**
 * `details` comes after the source but before the cart values, so it can replace the former and
 * never the latter. `Email Field` is the opposite of `emailRegistered`, so leaving that out
 * reports true. No free gifts gives the string '0'.
 */
function addressBlock(data: AddressEvent, dataLayer: IAnalyticsDataLayer, details: Properties = {}): Properties {
  const cart = addressProductAnalytics({ dataLayer });
  return {
    source: data.source,
    ...details,
    amount: cart.finalTotalAmount,
    ...basketBlock(cart),
    'Discount Amount': cart.discountAmount,
    Subtotal: cart.subtotal,
    'Free Gift Items': cart.freeGifts || '0',
    'Wallet Balance': cart.walletPoints,
    'Wallet Used': cart.walletUsed,
    URL: cart.urls,
    'Coupon Applied': cart.couponApplied,
    'Coupon Code': cart.couponValue,
    'Cart Type': cartType(cart.hasRx),
    'Email Field': !data.emailRegistered,
    'Existing Address': data.noOfAddresses,
  };
}

/**
 * A missing address still yields the three keys, each undefined.
 */
const placeBlock = (address: AddressChosen['address']): Properties => ({
  pincode: address?.pincode,
  city: address?.city,
  state: address?.state,
});

/**
 * No address has been chosen yet, so the partner's address counts as used on the strength of the
 * event's source alone.
 */
export const processAddressSeen: PropertyBuilder<AddressSeen> = (data, dataLayer) => ({
  ...addressBlock(data, dataLayer),
  ...gokwikAddresses(dataLayer, data.source),
});

export const processAddressDelete: PropertyBuilder<AddressChosen> = (data, dataLayer) => ({
  ...placeBlock(data.address),
  ...addressBlock(data, dataLayer),
});

/**
 * The rank is the index plus one: index 0 gives 1 and '2' gives 3. A missing or null index gives
 * 1, and text that isn't a number gives NaN.
 */
export const processAddressEdit: PropertyBuilder<AddressChosen> = (data, dataLayer) => ({
  ...placeBlock(data.address),
  ...addressBlock(data, dataLayer, { street: get(data, 'street', '') }),
  'Address Rank': Number(get(data, 'address.index', 0)) + 1,
  ...gokwikAddresses(dataLayer, data.source, data.address?.source),
});

/**
 * Like editing, but with the address's phone number as the alternate phone and without a rank. The
 * partner's address counts as used if either the event's source or the address's own says so.
 */
export const processAddressFilled: PropertyBuilder<AddressChosen> = (data, dataLayer) => ({
  ...placeBlock(data.address),
  ...addressBlock(data, dataLayer, {
    street: get(data, 'street', ''),
    'Alternate Phone': get(data, 'address.phoneNumber', ''),
  }),
  ...gokwikAddresses(dataLayer, data.source, data.address?.source),
});
