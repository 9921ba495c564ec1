/*
 * Sends the events in BRANCH_EVENTS to Branch. trackNamed is given the builders and
 * emitBranchEvent, which wraps the properties with login state, revenue and a text copy of the
 * data before logging them.
 */
import { branch } from '@/platform/marketing/branch';

import { BRANCH_EVENTS } from '../events';
import type { IAnalyticsDataLayer, IAnalyticsSink } from '../hub/types';
import type { Properties, PropertyBuilders } from '../properties/types';
import { number, properties, text } from '../properties/vocabulary';
import { copy, trackNamed } from './namedEvents';

/**
 * The name `revenue` matters: describe looks for it to add the amount and its currency.
 */
const processOrder = properties({
  transactionID: text('orderId'),
  revenue: number('amount'),
});

export const BRANCH_BUILDERS = {
  PURCHASED: processOrder,
  RESERVE: processOrder,
  APP_OTP_VERIFIED: copy,
  APP_SIGN_UP_OTP_VERIFIED: copy,
} satisfies PropertyBuilders;

/** The reports read it in this form: JSON whose keys have no quotes. */
const toBranchText = (record: object): string => JSON.stringify(record).replace(/"([^"()]+)":/g, '$1:');

/**
 * An order of 499 with the ID A1 gets the text {transactionID:"A1",revenue:499,LUMO:"true"}.
 * Revenue that is 0 or missing leaves out the currency too.
 */
function describe(data: Properties, { user }: IAnalyticsDataLayer): Properties {
  return {
    LUMO: true,
    isLoggedIn: user?.isLoggedIn ?? false,
    ...(data.revenue ? { revenue: data.revenue, currency: 'INR' } : {}),
    customData: {
      data: toBranchText({ ...data, LUMO: 'true' }),
      ...(user?.isLoggedIn && { email: user.email ?? '', phoneNumber: user.phoneNumber ?? '' }),
    },
  };
}

export async function emitBranchEvent(
  eventName: string,
  data: Properties,
  dataLayer: IAnalyticsDataLayer,
): Promise<void> {
  // logEvent needs the finished content object, so the two calls can't run side by side.
  const content = await branch.createContentObject(eventName);
  await branch.logEvent(eventName, content, describe(data, dataLayer));
}

export const trackForBranch = trackNamed(BRANCH_EVENTS, BRANCH_BUILDERS, emitBranchEvent);

export const branchSink: IAnalyticsSink = { track: trackForBranch };
