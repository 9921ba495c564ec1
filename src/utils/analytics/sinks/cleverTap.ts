import { attempt } from 'es-toolkit';
import { Appearance } from 'react-native';

import { getPlatformName } from '@/platform/device';
import { cleverTap } from '@/platform/marketing/clevertap';

import { CLEVER_TAP_EVENTS } from '../events';
import type { IAnalyticsDataLayer, IAnalyticsSink, IAnalyticsUser } from '../hub/types';
import { CARE_BUILDERS } from '../properties/care';
import { COMMERCE_BUILDERS, getPhoneWithCountryCode, processCartViewedForCt } from '../properties/commerce';
import type { Properties, PropertyBuilders } from '../properties/types';
import { trackForWidget, trackNamed } from './namedEvents';

export const CLEVER_TAP_BUILDERS = {
  ...COMMERCE_BUILDERS,
  ...CARE_BUILDERS,
  CART_VIEWED: processCartViewedForCt,
} satisfies PropertyBuilders;

export function recordOnCT(eventName: string, properties: Properties, { user }: IAnalyticsDataLayer): void {
  const event = {
    ...properties,
    platform: getPlatformName(),
    LUMO: true,
    ...(user?.emailRegistered && { Email: user.email }),
    'logged in': user?.isLoggedIn ?? false,
    'user type': user?.repeatUser ? 'repeat' : 'new user',
  };
  attempt(() => cleverTap.recordEvent(eventName, event));
}

/** Whether this run has told the service who the customer is. */
let isCustomerKnown = false;

/** The service hears nothing of it. But without a login of their own the next customer would get into this one's profile. */
function forgetCustomer(): void {
  isCustomerKnown = false;
}

/** The service changes to the customer's profile once; from then on it only learns what is new. */
export function doUserAttributionForCleverTap(user: IAnalyticsUser): void {
  if (!user.isLoggedIn) return forgetCustomer();
  const { firstName = '', lastName = '', phoneNumber = '', email = '', emailRegistered } = user;
  const profile = {
    Name: `${firstName} ${lastName}`,
    'Device Theme Mode': Appearance.getColorScheme() ?? undefined,
    AppUser: true,
    ...(emailRegistered && { Email: email, 'MSG-email': true }),
    'MSG-push': true,
    'MSG-sms': true,
    'MSG-whatsapp': true,
  };
  if (isCustomerKnown) {
    cleverTap.profileSet(profile);
    return;
  }
  cleverTap.onUserLogin({ Identity: phoneNumber, Phone: getPhoneWithCountryCode(phoneNumber), ...profile });
  isCustomerKnown = true;
}

export const trackForCleverTap = trackNamed(CLEVER_TAP_EVENTS, CLEVER_TAP_BUILDERS, recordOnCT);
export const trackForAllCleverTap = trackForWidget(recordOnCT);

export const cleverTapSink: IAnalyticsSink = {
  track: trackForCleverTap,
  trackAll: trackForAllCleverTap,
  record: recordOnCT,
  attribute: doUserAttributionForCleverTap,
  forgetCustomer,
};
