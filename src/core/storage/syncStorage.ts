import AsyncStorage from '@react-native-async-storage/async-storage';
import { withTimeout } from 'es-toolkit';
import { Platform } from 'react-native';

import { logError } from '../errors/logError';
import { LOCAL_STORAGE_KEYS } from './localStorageKeys';
import { MMKVStorage } from './MMKVStorage';

const DONE = LOCAL_STORAGE_KEYS.STORAGE_SYNCED_FROM_ASYNC_TO_MMKV;

/** Persisted stores that keep their records in the old store to this day. */
const STAYING = ['deep_link_params', 'network_logger', 'treatment_content_store'];

/** Milliseconds. The launch waits for the old store. */
const PATIENCE = 5000;

async function readOldStore() {
  const keys = await AsyncStorage.getAllKeys();
  return AsyncStorage.multiGet(keys.filter((key) => !STAYING.includes(key)));
}

async function moveOldStore(): Promise<void> {
  try {
    if (MMKVStorage.getString(DONE)) return;
    const pairs = await withTimeout(readOldStore, PATIENCE);
    for (const [key, text] of pairs) {
      // What the fast store already holds was written by this version, so it is newer.
      if (text !== null && MMKVStorage.getString(key) === null) MMKVStorage.set(key, text);
    }
    if (!MMKVStorage.isLasting()) return;
    MMKVStorage.set(DONE, 'true');
    await withTimeout(() => AsyncStorage.multiRemove(pairs.map(([key]) => key)), PATIENCE);
  } catch (error) {
    logError(error, { context: 'Error happening while syncing local storage' });
  }
}

let run: Promise<void> | undefined;

/**
 * Moves what earlier versions of the app stored into the fast store, once. After a failure the old store is as it was,
 * and the next start tries again. A browser never had such a version, and there both stores are one.
 */
export function syncStorage(): Promise<void> {
  run ??= Platform.OS === 'web' ? Promise.resolve() : moveOldStore();
  return run;
}
