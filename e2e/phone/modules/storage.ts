/*
 * Keeps the app's data in maps in memory and offers them in the shapes of two libraries:
 * AsyncStorage through callbacks, and MMKV through native objects that answer at once. Both work
 * directly on the `Storage` they are given, so modules built later on the same one find what
 * earlier ones wrote. `emptyStorage` makes a fresh one, as for a newly installed app.
 */
import type { Modules } from './types.ts';

type Failure = null;

/** What outlives a run of the app. */
export interface Storage {
  plain: Map<string, string>;
  secure: Map<string, string>;
  /** Of the fast store, by the id of its file. */
  files: Map<string, Map<string, unknown>>;
}

export const emptyStorage = (): Storage => ({ plain: new Map(), secure: new Map(), files: new Map() });

export const storageModules = ({ plain }: Storage): Modules => ({
  RNCAsyncStorage: {
    // Pairs come back in the order of the keys, and a key without a value gives null: asking for
    // 'a' and 'b' when only 'a' is kept gives ['a', '1'] and ['b', null].
    multiGet: (keys: string[], hear: (failure: Failure, pairs: unknown[]) => void) =>
      hear(
        null,
        [...keys].map((key) => [key, plain.get(key) ?? null]),
      ),
    // Later pairs win when a key comes twice.
    multiSet(pairs: [string, string][], hear: (failure: Failure) => void) {
      for (const [key, value] of pairs) plain.set(key, value);
      hear(null);
    },
    multiRemove(keys: string[], hear: (failure: Failure) => void) {
      for (const key of keys) plain.delete(key);
      hear(null);
    },
    getAllKeys: (hear: (failure: Failure, keys: string[]) => void) => hear(null, [...plain.keys()]),
    clear(hear: (failure: Failure) => void) {
      plain.clear();
      hear(null);
    },
  },
});

/**
 * Opening the same id again gives another object over the same values. Listeners belong to one
 * opening, so they hear only what is set through that object.
 */
function openFile(files: Storage['files'], id: string) {
  const values = files.get(id) ?? new Map<string, unknown>();
  files.set(id, values);
  const listeners = new Set<(key: string) => void>();
  const get = (key: string) => values.get(key);
  return {
    id,
    set(key: string, value: unknown) {
      values.set(key, value);
      // Told after the value is in place, so that a listener can read the new one.
      for (const hear of listeners) hear(key);
    },
    getString: get,
    getBoolean: get,
    getNumber: get,
    contains: (key: string) => values.has(key),
    remove: (key: string) => values.delete(key),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
    trim: () => undefined,
    checkContentChanged: () => undefined,
    addOnValueChangedListener(hear: (key: string) => void) {
      listeners.add(hear);
      // The caller has to keep this object, as it is the way to stop listening.
      return { remove: () => listeners.delete(hear) };
    },
  };
}

/** Objects that live in native code. The fast store is the only library that has some. */
export function hybridObject({ files }: Storage, platform: string, name: string): object {
  switch (name) {
    case 'MMKVFactory':
      return {
        defaultMMKVInstanceId: 'mmkv.default',
        initializeMMKV: () => undefined,
        createMMKV: ({ id }: { id: string }) => openFile(files, id),
        deleteMMKV: (id: string) => files.delete(id),
        existsMMKV: (id: string) => files.has(id),
      };
    case 'MMKVPlatformContext':
      return {
        getBaseDirectory: () => '/data/mmkv',
        getAppGroupDirectory() {
          if (platform === 'android') throw new Error('There are no app groups on Android.');
          return undefined;
        },
      };
    default:
      // Fails loudly, so that a library which needs another native object is noticed at once
      // instead of getting an empty one.
      throw new Error(`Nobody has told this phone of the native object "${name}".`);
  }
}
