import { isEmptyObject, isEqual, isPlainObject } from 'es-toolkit';
import { useEffect } from 'react';

import { useAppConfig } from '@/config/appConfig';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';
import { hasHappenedWithin, noteTime } from '@/core/storage/storedTimes';
import { restart } from '@/platform/app';

const KEY = ProtectedStorageAsync.keys.API_KEY_CONFIGS;

const RESTARTED_AT = 'key_overrides_restarted_at';
const TEN_MINUTES = 600_000;

/**
 * The first overrides count from the next start on. Changed ones can't wait: a withdrawn key may be among the old. But
 * servers that disagree would restart the app for ever.
 */
async function keepOverrides(received: unknown): Promise<void> {
  if (!isPlainObject(received) || isEmptyObject(received)) return;
  const stored = await readStoredJson(KEY);
  if (isEqual(stored, received)) return;
  const isStored = await ProtectedStorageAsync.setItem(KEY, received);
  if (!isStored || stored === undefined || (await hasHappenedWithin(RESTARTED_AT, TEN_MINUTES))) return;
  await noteTime(RESTARTED_AT);
  await restart();
}

export function useAppKeyConfigs(): void {
  const appKeyConfig = useAppConfig()?.appKeyConfig;
  useEffect(() => void keepOverrides(appKeyConfig), [appKeyConfig]);
}
