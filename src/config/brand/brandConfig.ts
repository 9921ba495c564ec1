import { isPlainObject, pickBy } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';

import { getRVConfig, getYLConfig, getZVConfig, type IBrandConfig } from './brandRecords';
import { getCurrentBrand, getCurrentEnvironment } from './currentBrand';

/** What the back end replaced in an earlier run, as it was stored. */
export function getDynamicAppKeyConfigs(): Record<string, unknown> | undefined {
  const text = MMKVStorage.getString(LOCAL_STORAGE_KEYS.API_KEY_CONFIGS);
  if (!text) return undefined;
  try {
    const overrides: unknown = JSON.parse(text);
    if (isPlainObject(overrides)) return overrides;
  } catch {
    // Reported below, without the parser's message: it quotes the text, and the text holds keys.
  }
  logError(new Error('The stored key overrides are no record'), { context: 'getDynamicAppKeyConfigs' });
  return undefined;
}

function createBrandConfig(): IBrandConfig {
  const getConfig = { ZV: getZVConfig, YL: getYLConfig, RV: getRVConfig }[getCurrentBrand()];
  const builtIn: Record<string, unknown> & IBrandConfig = { ...getConfig(getCurrentEnvironment()) };
  // A value of the wrong kind, such as an address that is null, would keep the app from ever fetching a better one.
  const overrides = pickBy(getDynamicAppKeyConfigs() ?? {}, (value, key) => {
    const replaced = builtIn[key];
    return replaced === undefined || (value !== null && typeof value === typeof replaced);
  });
  return { ...builtIn, ...overrides };
}

/** The settings in force. Overrides stored during a run count from the next start. */
export const BRAND_CONFIG: Readonly<IBrandConfig> = createBrandConfig();
