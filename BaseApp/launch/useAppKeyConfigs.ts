import { isEmptyObject, isEqual, isPlainObject } from 'es-toolkit';
import { useEffect } from 'react';

import { useAppConfig } from '@/config/appConfig';
import { parseStoredJson } from '@/core/storage/parseStoredJson';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { restart } from '@/platform/app';

const KEY = ProtectedStorageAsync.keys.API_KEY_CONFIGS;

/** The first overrides count from the next start on. Changed ones can't wait: a withdrawn key may be among the old. */
async function keepOverrides(received: unknown): Promise<void> {
  if (!isPlainObject(received) || isEmptyObject(received)) return;
  const stored = parseStoredJson(KEY, await ProtectedStorageAsync.getItem(KEY));
  if (isEqual(stored, received)) return;
  const isStored = await ProtectedStorageAsync.setItem(KEY, received);
  if (isStored && stored !== undefined) await restart();
}

export function useAppKeyConfigs(): void {
  const appKeyConfig = useAppConfig()?.appKeyConfig;
  useEffect(() => void keepOverrides(appKeyConfig), [appKeyConfig]);
}
