/*
 * Sends the first-launch event at once, then waits for the launch's payload, gives its link
 * parameters to the user attributes and sends the launched event with it. The hook does this when
 * its flag turns true.
 */
import { useEffect } from 'react';

import { getAppLaunchTrackingPayload } from '@/session/launch-attribution';
import { userAttributes } from '@/session/user-attributes';
import { analytics, EVENT_MAP } from '@/utils/analytics';

async function reportLaunch(): Promise<void> {
  analytics.trigger(EVENT_MAP.APP_FIRST_LAUNCH);
  const payload = await getAppLaunchTrackingPayload();
  userAttributes.handleDeepLinkParams(payload);
  analytics.trigger(EVENT_MAP.APP_LAUNCHED, payload);
}

/** Reports the launch once it is over. */
export function useAppLaunch({ fireAppLaunchEvent = false }): void {
  useEffect(() => {
    if (fireAppLaunchEvent) void reportLaunch();
  }, [fireAppLaunchEvent]);
}
