import { useAppConfig } from '@/config/appConfig';
import { restart } from '@/platform/app';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useInForeGroundAfterLongTime } from '@/utils/useInForeGroundAfterLongTime';

/** Seconds in the background after which the app configuration may be out of date. */
export const APP_CONFIG_BACKGROUND_IDLE_TIMEOUT = 300;
const TWELVE_HOURS = 12 * 60 * 60;

/** After a long absence the app starts anew; after a shorter one it only looks what has been settled meanwhile. */
export function useReloadAppFromBackToForeGround(): void {
  const timeoutInSeconds = useAppConfig()?.timeoutForAppBackgroundState ?? TWELVE_HOURS;
  const { handleRefetchAppConfig } = useReFetchAppConfig('useReloadAppFromBackToForeGround');
  useInForeGroundAfterLongTime({ timeoutInSeconds, doRefresh: restart });
  useInForeGroundAfterLongTime({
    timeoutInSeconds: APP_CONFIG_BACKGROUND_IDLE_TIMEOUT,
    doRefresh: handleRefetchAppConfig,
  });
}
