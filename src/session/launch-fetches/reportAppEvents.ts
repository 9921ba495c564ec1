import { omit } from 'es-toolkit';

import { BRAND_CONFIG, getCurrentBrand } from '@/config/brand';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { getBuildNumber, getPlatformName, getSystemVersion, getVersion } from '@/platform/device';

interface IAppEvent {
  name: string;
  readonly [field: string]: unknown;
}

async function send(event: IAppEvent): Promise<void> {
  const user = await readStoredRecord(LOCAL_STORAGE_KEYS.USER_DETAILS);
  const report = {
    tlappversioncode: getBuildNumber(),
    tlappversion: getVersion(),
    tlosversion: getSystemVersion(),
    tlplatform: getPlatformName(),
    tlbrand: getCurrentBrand(),
    // Earlier versions of the app stored it among the user's details.
    ...omit(user, ['refreshToken']),
    ...event,
  };
  await fetch(BRAND_CONFIG.DEFAULT_REPORT_URL, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(report),
  });
}

/** Tells the back end of trouble. Nobody waits for it, and nobody hears when it fails. */
export function reportAppEvents(event: IAppEvent): void {
  send(event).catch(() => undefined);
}

export const reportNetworkErrorEvent = (event: IAppEvent): void => reportAppEvents({ ...event, type: 'Network Error' });
