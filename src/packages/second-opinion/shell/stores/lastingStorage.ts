import type { PersistStorage } from 'zustand/middleware';

import { logError } from '@/core/errors/logError';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { parseStoredJson } from '@/core/storage/parseStoredJson';

/**
 * For a store whose state outlasts the run. It is written with every change: the phone may end the app at any moment.
 * `read` makes a state of what an earlier run has stored.
 */
export const lastingStorage = <State>(read: (stored: unknown) => State | undefined): PersistStorage<State> => ({
  getItem(key) {
    const state = read(parseStoredJson(key, MMKVStorage.getString(key)));
    return state === undefined ? null : { state };
  },
  setItem(key, { state }) {
    try {
      MMKVStorage.set(key, JSON.stringify(state));
    } catch (error) {
      // This run has it all the same.
      logError(error, { context: 'lastingStorage', key });
    }
  },
  removeItem: MMKVStorage.delete,
});
