import { delay } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { AppState, Linking } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import { restart } from '@/platform/app';
import { reminders } from '@/platform/notifications';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useInForeGroundAfterLongTime } from '@/utils/useInForeGroundAfterLongTime';

/** Seconds in the background after which the app configuration may be out of date. */
export const APP_CONFIG_BACKGROUND_IDLE_TIMEOUT = 300;
const TWELVE_HOURS = 12 * 60 * 60;
/** Milliseconds. The phone tells of a link or a reminder just before or just after the return that it caused. */
const LINK_PAUSE = 300;

/** The next run would know nothing of what has brought the customer back, so then this one goes on. */
function useRestartUnlessLed(): () => Promise<void> {
  const isLed = useRef(false);
  useEffect(() => {
    const lead = () => void (isLed.current = true);
    const links = Linking.addEventListener('url', lead);
    const stopNoticing = reminders.noticePresses(lead);
    const states = AppState.addEventListener('change', (state) => {
      if (state === 'background') isLed.current = false;
    });
    return () => {
      links.remove();
      stopNoticing();
      states.remove();
    };
  }, []);

  return async () => {
    await delay(LINK_PAUSE);
    if (!isLed.current) await restart();
  };
}

/** After a long absence the app starts anew; after a shorter one it only looks what has been settled meanwhile. */
export function useReloadAppFromBackToForeGround(): void {
  const timeoutInSeconds = useAppConfig()?.timeoutForAppBackgroundState ?? TWELVE_HOURS;
  const { handleRefetchAppConfig } = useReFetchAppConfig('useReloadAppFromBackToForeGround');
  const restartUnlessLed = useRestartUnlessLed();
  useInForeGroundAfterLongTime({ timeoutInSeconds, doRefresh: restartUnlessLed });
  useInForeGroundAfterLongTime({
    timeoutInSeconds: APP_CONFIG_BACKGROUND_IDLE_TIMEOUT,
    doRefresh: handleRefetchAppConfig,
  });
}
