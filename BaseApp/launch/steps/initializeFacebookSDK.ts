/*
 * Starts the Facebook SDK in production with the brand's app id and name, then asks for the
 * tracking permission and passes the answer on.
 */
import { BRAND_CONFIG, getCurrentEnvironment } from '@/config/brand';
import { facebook } from '@/platform/marketing/facebook';
import { tracking } from '@/platform/marketing/tracking';

export async function initializeFacebookSDK(): Promise<void> {
  if (getCurrentEnvironment() !== 'PRODUCTION') return;
  facebook.initialise();
  facebook.configure({
    appId: BRAND_CONFIG.FB_APP_ID,
    appName: BRAND_CONFIG.FB_APP_NAME,
    isAutoLogAppEventsEnabled: true,
    isAdvertiserIdCollectionEnabled: true,
  });
  const permission = await tracking.requestPermission();
  // Anything but an outright denial switches advertiser tracking on.
  facebook.configure({ isAdvertiserTrackingEnabled: permission !== 'denied' });
}
