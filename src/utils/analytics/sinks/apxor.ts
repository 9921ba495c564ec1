/*
 * Sends events and customer details to Apxor. An event passes from trackForApxor through
 * trackNamed, which is given the panel's events and the builders, to recordOnApxor, which adds the
 * fields common to its events and logs the result. Attribution runs on its own through the sink,
 * or ahead of the event when a user has been fetched.
 */
import { attempt, pick } from 'es-toolkit';

import { getPlatformName } from '@/platform/device';
import { apxor } from '@/platform/marketing/apxor';

import { APXOR_PANEL_EVENTS, EVENT_MAP } from '../events';
import type { IAnalyticsDataLayer, IAnalyticsSink, IAnalyticsUser } from '../hub/types';
import { COMMERCE_BUILDERS, getPhoneWithCountryCode } from '../properties/commerce';
import { readCart } from '../properties/commerce/cart';
import { firstFilled } from '../properties/commerce/readers';
import type { Properties, PropertyBuilders } from '../properties/types';
import { anything, context, orElse, properties } from '../properties/vocabulary';
import { trackForWidget, trackNamed } from './namedEvents';

/**
 * The amount is the discounted price, else the total: 0 and 499 give 499. If both are empty,
 * orElse turns even a 0 into undefined, so the event goes without an amount.
 */
const processCheckoutView = properties({
  amount: orElse(firstFilled(context('cart.discountedPrice'), context('cart.totalAmount')), undefined),
  RX_Product: context('cart.rxStatus.hasRx', false),
  RX_Exists: anything('RX_Exists', false),
  Products_Added: (_: object, { cart }: IAnalyticsDataLayer) => readCart(cart).titles,
  Appointment_Exists: anything('Appointment_Exists', false),
  Slots_Chosen: anything('Slots_Chosen', ''),
  IA_Available: anything('IA_Available', false),
  Slots_Available: anything('Slots_Available', ''),
});

/** All other events go out as their features reported them, also some that the other services get reshaped. */
export const APXOR_BUILDERS = {
  ...pick(COMMERCE_BUILDERS, [
    'ADD_TO_CART_CLICK',
    'BUY_NOW_CLICKED',
    'PRODUCT_PAGE_VIEWED',
    'PD_SWITCH_CLICK',
    'SEARCH_USED',
    'VARIANT_CLICK',
    'CHECKOUT_CLICKED',
    'DELIVERY_DATE_CHECKED',
    'ADDRESS_DELETED_NEW',
    'ADDRESS_EDIT',
    'ADDRESS_FILLED',
    'PAYMENT_VIEWED',
    'PAYMENT_SELECTED',
    'PAY_CLICKED',
    'OTP_FILLED',
  ]),
  CHECKOUT_VIEWED: processCheckoutView,
} satisfies PropertyBuilders;

export function recordOnApxor(eventName: string, properties: Properties, { user }: IAnalyticsDataLayer): void {
  // The common fields come after the spread, so an event's own `platform` or `isLoggedIn` can't
  // replace them. Without a registered e-mail the last spread adds nothing.
  const event = {
    ...properties,
    platform: getPlatformName(),
    LUMO: true,
    isLoggedIn: user?.isLoggedIn ?? false,
    ...(user?.emailRegistered && { Email: user.email }),
  };
  // attempt catches what the call throws, so a failure here doesn't reach the feature that
  // reported the event.
  attempt(() => apxor.logAppEvent(eventName, event));
}

/**
 * Guests are skipped, which leaves the identifier set earlier in place. A customer without a last
 * name gets a name that ends in a space, such as 'Asha '.
 */
export function doUserAttributionForApxor(user: IAnalyticsUser): void {
  if (!user.isLoggedIn) return;
  const { firstName = '', lastName = '', phoneNumber } = user;
  apxor.setUserIdentifier(getPhoneWithCountryCode(phoneNumber));
  apxor.setUserCustomInfo({ Name: `${firstName} ${lastName}` });
}

const trackUnderOwnName = trackNamed(APXOR_PANEL_EVENTS, APXOR_BUILDERS, recordOnApxor);

/**
 * Attribution comes first, so the customer is set before the fetch event itself is logged.
 */
export const trackForApxor: typeof trackUnderOwnName = (event, data, dataLayer) => {
  if (event === EVENT_MAP.USER_FETCHED) doUserAttributionForApxor(data);
  return trackUnderOwnName(event, data, dataLayer);
};
export const trackForAllApxor = trackForWidget(recordOnApxor);

export const apxorSink: IAnalyticsSink = {
  track: trackForApxor,
  trackAll: trackForAllApxor,
  record: recordOnApxor,
  attribute: doUserAttributionForApxor,
};
