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

/** Of the build itself. */
export const BUILT_IN_CONFIG: Readonly<IBrandConfig> = { ZV: getZVConfig, YL: getYLConfig, RV: getRVConfig }[
  getCurrentBrand()
](getCurrentEnvironment());

const ADDRESS = getCurrentEnvironment() === 'STAGING' ? /^https?:\/\/[^/]/i : /^https:\/\/[^/]/i;

/** One of the wrong kind, such as an empty address, would keep the app from ever fetching a better one. */
function canReplace(value: unknown, builtIn: unknown): boolean {
  if (builtIn === undefined) return true;
  if (typeof builtIn === 'string' && /^https?:/.test(builtIn)) {
    return typeof value === 'string' && ADDRESS.test(value) && URL.parse(value) !== null;
  }
  if (isPlainObject(builtIn)) {
    // Its fields go to kits, where a record in place of a text ends the app.
    return isPlainObject(value) && Object.entries(value).every(([key, inner]) => canReplace(inner, builtIn[key]));
  }
  return value !== null && typeof value === typeof builtIn;
}

function readOverrides(): Record<string, unknown> {
  const builtIn: Readonly<Record<string, unknown>> = { ...BUILT_IN_CONFIG };
  return pickBy(getDynamicAppKeyConfigs() ?? {}, (value, key) => canReplace(value, builtIn[key]));
}

/** The settings in force. Overrides stored during a run count from the next start. */
export const BRAND_CONFIG: Readonly<IBrandConfig> = { ...BUILT_IN_CONFIG, ...readOverrides() };
