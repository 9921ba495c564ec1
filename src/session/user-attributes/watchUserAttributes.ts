import { debounce, isEqual, pick } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { readDeviceInfo } from '@/platform/device-info';
import { pushMessaging } from '@/platform/push-messaging';
import { pushToDataLayer } from '@/utils/analytics';

import { useUserAttributesStore } from '../attribution';
import { useRawUserStore } from '../user';
import { handleAdId } from './handleAdId';
import { syncUserAttributes } from './syncUserAttributes';
import { keepPushToken } from './userAttributes';

const store = useUserAttributesStore;

/** An iPhone tells no time of the last update, but its version changes with each. */
const INSTALLATION = ['lastUpdateTime', 'readableVersion'] as const;
/** The readings keep a phone busy, so they leave it this long for its first screen. */
const LAUNCH_TIME = 2000;

/** The record is replaced after an installation and after each update of the app, however much else has changed. */
async function keepDeviceInfo(): Promise<void> {
  try {
    // These alone first: mostly nothing has changed.
    const installation = await readDeviceInfo(INSTALLATION);
    if (isEqual(installation, pick(store.getState().deviceInfo, INSTALLATION))) return;
    const [readings, aaid] = await Promise.all([readDeviceInfo(), handleAdId()]);
    store.setState({ deviceInfo: { ...readings, aaid }, isParamSynced: false });
  } catch (error) {
    logError(error, { context: 'keepDeviceInfo' });
  }
}

/** Keeps push token and device record up to date, and tells back end and events of each change, until it is stopped. */
export function watchUserAttributes(): () => void {
  const tellEvents = () => pushToDataLayer({ deepLinkParams: store.getState().params });
  const keepDeviceInfoSoon = debounce(() => void keepDeviceInfo(), LAUNCH_TIME);
  const stops = [
    keepDeviceInfoSoon.cancel,
    pushMessaging.onTokenRefresh(keepPushToken),
    store.subscribe((state, before) => {
      if (state.params !== before.params) tellEvents();
      if (state._hasHydrated && !before._hasHydrated) keepDeviceInfoSoon();
      void syncUserAttributes();
    }),
    useRawUserStore.subscribe(({ user }, before) => {
      if (user.isLoggedIn && !before.user.isLoggedIn) void syncUserAttributes();
    }),
  ];
  tellEvents();
  if (store.getState()._hasHydrated) keepDeviceInfoSoon();
  void syncUserAttributes();
  return () => stops.forEach((stop) => stop());
}
