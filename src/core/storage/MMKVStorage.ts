import { uuid } from 'expo';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { createMMKV } from 'react-native-mmkv';

import { logError } from '../errors/logError';

interface IStore {
  set(key: string, text: string): void;
  getString(key: string): string | undefined;
  remove(key: string): void;
  clearAll(): void;
}

const STORE_SECRET = 'storage-secret';

/** 32 characters, 122 of their bits random. */
const randomText = () => uuid.v4().replaceAll('-', '');

/**
 * The keychain names the store together with its key. When the entry is gone (a phone restored without its keychain),
 * a new store starts beside the old one, which nobody can read any more, instead of over it.
 */
function openEncryptedStore(): IStore {
  let secret = SecureStore.getItem(STORE_SECRET);
  if (!secret) {
    secret = `${randomText()}.${randomText()}`;
    // A push message may wake the app while the phone is locked.
    SecureStore.setItem(STORE_SECRET, secret, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
  }
  const [id = '', encryptionKey] = secret.split('.');
  return createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
}

function createMemoryStore(): IStore {
  const values = new Map<string, string>();
  return {
    set: (key, text) => void values.set(key, text),
    getString: (key) => values.get(key),
    remove: (key) => void values.delete(key),
    clearAll: () => values.clear(),
  };
}

let opened: { store: IStore; isLasting: boolean } | undefined;

function open() {
  if (opened) return opened;
  try {
    // A browser has no keychain, and its store takes no key.
    const store = Platform.OS === 'web' ? createMMKV({ id: 'storage' }) : openEncryptedStore();
    opened = { store, isLasting: true };
  } catch (error) {
    // Whatever is stored stays as it is for the next start.
    logError(error, { context: 'openStorage' });
    opened = { store: createMemoryStore(), isLasting: false };
  }
  return opened;
}

/** The fast store: every operation acts at once. It opens on first use. */
export const MMKVStorage = {
  set: (key: string, text: string): void => open().store.set(key, text),
  getString: (key: string): string | null => open().store.getString(key) ?? null,
  delete: (key: string): void => open().store.remove(key),
  clearAll: (): void => open().store.clearAll(),
  /** False in a run that couldn't open the store and forgets its values at the end. */
  isLasting: (): boolean => open().isLasting,
};
