import { attemptAsync } from 'es-toolkit';
import { Appearance } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { branch } from '@/platform/marketing/branch';
import { mixpanel } from '@/platform/marketing/mixpanel';

import { MIX_PANEL_EVENTS } from '../events';
import type { IAnalyticsDataLayer, IAnalyticsSink, IAnalyticsUser } from '../hub/types';
import { CARE_BUILDERS } from '../properties/care';
import { COMMERCE_BUILDERS } from '../properties/commerce';
import type { Properties, PropertyBuilders } from '../properties/types';
import { createQueue } from './createQueue';
import { describeEvent } from './mixpanelEvent';
import { trackForWidget, trackNamed } from './namedEvents';

export const MIX_PANEL_BUILDERS = { ...COMMERCE_BUILDERS, ...CARE_BUILDERS } satisfies PropertyBuilders;

/**
 * Events wait for storage. Whatever else the service learns waits with them, or the last events of a customer would
 * count as the next one's.
 */
const inTurn = createQueue();

export const recordOnMP = (eventName: string, properties: Properties, dataLayer: IAnalyticsDataLayer) =>
  inTurn(async () => {
    mixpanel.track(eventName, await describeEvent(properties, dataLayer));
    mixpanel.flush();
  });

/** Branch then counts its conversions for the same person. */
export const handleMixpanelBranchSync = () =>
  attemptAsync(async () => {
    const id = await mixpanel.getDistinctId();
    branch.setIdentity(id);
    branch.setRequestMetadata('$mixpanel_distinct_id', id);
  });

async function introduce({
  firstName = '',
  lastName = '',
  phoneNumber = '',
  email = '',
  emailRegistered,
}: IAnalyticsUser) {
  mixpanel.identify(phoneNumber);
  await handleMixpanelBranchSync();
  mixpanel.setPeopleProperties({
    $name: `${firstName} ${lastName}`,
    $first_name: firstName,
    $phone: phoneNumber,
    $last_name: lastName,
    ...(emailRegistered && { $email: email }),
  });
}

export const doUserAttributionForMixPanel = (user: IAnalyticsUser) =>
  inTurn(async () => {
    if (user.isLoggedIn) await introduce(user);
    mixpanel.setPeopleProperties({ 'Device Theme Mode': Appearance.getColorScheme() ?? undefined });
  });

/** Called at start, before any event. */
export function startMixpanel(): void {
  mixpanel.start(BRAND_CONFIG.MIXPANEL_KEY, { tracksAutomaticEvents: true });
  void inTurn(handleMixpanelBranchSync);
}

export const trackForMixPanel = trackNamed(MIX_PANEL_EVENTS, MIX_PANEL_BUILDERS, recordOnMP);
export const trackForAllMixPanel = trackForWidget(recordOnMP);

export const mixpanelSink: IAnalyticsSink = {
  track: trackForMixPanel,
  trackAll: trackForAllMixPanel,
  record: recordOnMP,
  attribute: doUserAttributionForMixPanel,
};
