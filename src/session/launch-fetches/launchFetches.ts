import { isNotNil, isPlainObject, pickBy } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import type { IAppConfig } from '@/config/appConfig';
import { BRAND_CONFIG, BUILT_IN_CONFIG } from '@/config/brand';
import { CONSTANTS } from '@/config/texts';
import { logError } from '@/core/errors/logError';
import { isHeader } from '@/core/http';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import type { ITextCopies } from '@/lumo/src/localisation';
import { getUniqueId } from '@/platform/device';

import { getQueryStringFromObject } from '../launch-attribution';
import { getCustomerHeaders } from './customerHeaders';
import { fetchWithRetry } from './fetchWithRetry';

/** The answer's `data`, when it is a record. */
async function fetchData(url: string, retries = 2): Promise<Record<string, unknown> | undefined> {
  try {
    const { tllang } = await readStoredRecord(STORAGE_KEYS.USER_PREFERENCES);
    const headers = {
      ...(await getCustomerHeaders(url)),
      tllang: isHeader('tllang', tllang) ? tllang : 'en',
      tldi: await getUniqueId(),
    };
    const answer = await fetchWithRetry(url, { headers }, retries);
    return isPlainObject(answer) && isPlainObject(answer.data) ? answer.data : undefined;
  } catch (error) {
    logError(error, { context: 'error while fetching data for ', location: 'fetchBaseData' });
    throw error;
  }
}

/** `query` tells the back end what led here. A key that it sends as null counts as missing. */
export async function fetchAppConfig(query: Readonly<Record<string, unknown>> = {}): Promise<IAppConfig | undefined> {
  const queryText = getQueryStringFromObject(query);
  const appConfig = await fetchData(API_URL.APP_CONFIG_STATIC + (queryText && `&${queryText}`));
  await ProtectedStorageAsync.setItem(ProtectedStorageAsync.keys.SHOW_STEP_PROGRESS_INDICATOR, 'true');
  return appConfig && pickBy(appConfig, isNotNil);
}

/** Whether the back end that the build names has a configuration, for a launch that failed at another address. */
export async function answersAtBuiltInAddress(): Promise<boolean> {
  const path = API_URL.APP_CONFIG_STATIC.slice(BRAND_CONFIG.BASE_URL.length);
  return fetchData(BUILT_IN_CONFIG.BASE_URL + path, 0).then(Boolean, () => false);
}

/** The texts that replace the built-in ones. One of another kind, such as a record in place of a text, is left out. */
export async function fetchAppLocalTextConfig(): Promise<Partial<ITextCopies> | undefined> {
  const builtIn: Readonly<Record<string, unknown>> = CONSTANTS;
  const texts = await fetchData(API_URL.APP_LOCAL_TEXT_CONFIG);
  return texts && pickBy(texts, (text, name) => isNotNil(text) && typeof text === typeof (builtIn[name] ?? ''));
}
