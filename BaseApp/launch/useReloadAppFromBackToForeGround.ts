import { delay } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { AppState, Linking } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import { restart } from '@/platform/app';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useInForeGroundAfterLongTime } from '@/utils/useInForeGroundAfterLongTime';

/** Seconds in the background after which the app configuration may be out of date. */
export const APP_CONFIG_BACKGROUND_IDLE_TIMEOUT = 300;
const TWELVE_HOURS = 12 * 60 * 60;
/** Milliseconds. The phone tells of a link just before or just after the return that it caused. */
const LINK_PAUSE = 300;

/** The next run would know nothing of a link that has brought the customer back, so then this one goes on. */
function useRestartUnlessLinked(): () => Promise<void> {
  const hasLinkCome = useRef(false);
  useEffect(() => {
    const links = Linking.addEventListener('url', () => (hasLinkCome.current = true));
    const states = AppState.addEventListener('change', (state) => {
      if (state === 'background') hasLinkCome.current = false;
    });
    return () => {
      links.remove();
      states.remove();
    };
  }, []);

  return async () => {
    await delay(LINK_PAUSE);
    if (!hasLinkCome.current) await restart();
  };
}

/** After a long absence the app starts anew; after a shorter one it only looks what has been settled meanwhile. */
export function useReloadAppFromBackToForeGround(): void {
  const timeoutInSeconds = useAppConfig()?.timeoutForAppBackgroundState ?? TWELVE_HOURS;
  const { handleRefetchAppConfig } = useReFetchAppConfig('useReloadAppFromBackToForeGround');
  const restartUnlessLinked = useRestartUnlessLinked();
  useInForeGroundAfterLongTime({ timeoutInSeconds, doRefresh: restartUnlessLinked });
  useInForeGroundAfterLongTime({
    timeoutInSeconds: APP_CONFIG_BACKGROUND_IDLE_TIMEOUT,
    doRefresh: handleRefetchAppConfig,
  });
}
