import AsyncStorage from '@react-native-async-storage/async-storage';
import { withTimeout } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';

import { logError } from '../errors/logError';
import { LOCAL_STORAGE_KEYS } from './localStorageKeys';
import { MMKVStorage } from './MMKVStorage';
import { syncStorage } from './syncStorage';

/** What was read or written in this run: every request reads tokens, cart and preferences. */
const known = new Map<string, string>();

/** Keys come with server data too. */
const isKey = (key: unknown) => typeof key === 'string' && key !== '';

async function getItem(key: string): Promise<string> {
  if (!isKey(key)) return '';
  const text = known.get(key);
  if (text !== undefined) return text;
  try {
    const stored = MMKVStorage.getString(key);
    if (stored === null) return '';
    known.set(key, stored);
    return stored;
  } catch (error) {
    logError(error, { context: 'Error happening while getting data into local storage' });
    return '';
  }
}

/**
 * Stores a record as its JSON. Numbers and booleans are stored as their texts, by the caller: bare ones are refused. An
 * empty value is refused too, and the older text stays in force.
 */
async function setItem(key: string, value: string | object | null | undefined): Promise<boolean> {
  if (!isKey(key) || isEmpty(value)) return false;
  try {
    const text = typeof value === 'string' ? value : JSON.stringify(value);
    // First, so that this run has the value even when it can't be stored.
    known.set(key, text);
    MMKVStorage.set(key, text);
    return true;
  } catch (error) {
    logError(error, { context: 'Error happening while saving data into local storage' });
    return false;
  }
}

async function removeItem(key: string): Promise<boolean> {
  if (!isKey(key)) return false;
  try {
    known.delete(key);
    MMKVStorage.delete(key);
    return true;
  } catch (error) {
    logError(error, { context: 'Error happening while removing data from local storage' });
    return false;
  }
}

/** Milliseconds. A restart waits for the old store. */
const PATIENCE = 2000;

async function clearAll(): Promise<boolean> {
  try {
    known.clear();
    MMKVStorage.clearAll();
    await withTimeout(() => AsyncStorage.clear(), PATIENCE);
    return true;
  } catch (error) {
    logError(error, { context: 'Error happening while clearing storage' });
    return false;
  }
}

/** The app's storage of texts. No operation rejects: a failure is logged and ends in "" or false. */
export const ProtectedStorageAsync = { keys: LOCAL_STORAGE_KEYS, syncStorage, getItem, setItem, removeItem, clearAll };

/** The next read of the key goes to the fast store. */
export const clearKeyFromMemory = (key: string): void => void known.delete(key);
