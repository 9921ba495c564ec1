import { delay } from 'es-toolkit';
import { useEffect, useState } from 'react';

import { logError } from '@/core/errors/logError';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { getAppLaunchTrackingPayload } from '../launch-attribution';
import { NETWORK_ERRORS } from '../launch-fetches';
import { canStartWithoutLogin, restartWithoutLogin } from './refusedLogin';

/** The analytics services take the event in before the storage they use is cleared. */
const TIME_FOR_THE_EVENT = 20;

/** Reports a failure that the customer sees. While it is being mended by a restart without login, there is nothing to see. */
export function useFailureReport(failureReason: string, failureBlock: string): { isPageShown: boolean } {
  const isRefused = failureReason === NETWORK_ERRORS[401];
  const [isPageShown, setIsPageShown] = useState(!isRefused);

  useEffect(() => {
    async function report() {
      const startsAnew = isRefused && (await canStartWithoutLogin());
      setIsPageShown(!startsAnew);
      const properties = { ...(await getAppLaunchTrackingPayload()), failure_block: failureBlock };
      if (!startsAnew) {
        analytics.trigger(EVENT_MAP.APP_LAUNCH_FAILED, { ...properties, failure_reason: failureReason });
        return;
      }
      analytics.trigger(EVENT_MAP.AUTO_LOGOUT, { ...properties, failure_reason: 'status code 401' });
      await delay(TIME_FOR_THE_EVENT);
      await restartWithoutLogin();
    }
    report().catch((error: unknown) => {
      logError(error, { context: 'useFailureReport' });
      setIsPageShown(true);
    });
  }, [isRefused, failureReason, failureBlock]);

  return { isPageShown };
}
