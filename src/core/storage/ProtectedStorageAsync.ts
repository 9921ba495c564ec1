import AsyncStorage from '@react-native-async-storage/async-storage';
import isEmpty from 'es-toolkit/compat/isEmpty';

import { logError } from '../errors/logError';
import { LOCAL_STORAGE_KEYS } from './localStorageKeys';
import { MMKVStorage } from './MMKVStorage';
import { perfMemory } from './perfMemory';
import { syncStorage } from './syncStorage';

/** Keys come with server data too. */
const isKey = (key: unknown) => typeof key === 'string' && key !== '';

/** The app's storage of texts. No operation rejects: a failure is logged and ends in "" or false. */
export const ProtectedStorageAsync = {
  keys: LOCAL_STORAGE_KEYS,
  syncStorage,

  async getItem(key: string): Promise<string> {
    if (!isKey(key)) return '';
    const known = perfMemory.get(key);
    if (known !== undefined) return known;
    try {
      const text = MMKVStorage.getString(key);
      if (text === null) return '';
      perfMemory.set(key, text);
      return text;
    } catch (error) {
      logError(error, { context: 'Error happening while getting data into local storage' });
      return '';
    }
  },

  /** Stores a record as its JSON. Numbers and booleans are stored as their texts, by the caller: bare ones are refused. */
  async setItem(key: string, value: string | object | null | undefined): Promise<boolean> {
    if (!isKey(key) || isEmpty(value)) return false;
    try {
      const text = typeof value === 'string' ? value : JSON.stringify(value);
      MMKVStorage.set(key, text);
      perfMemory.set(key, text);
      return true;
    } catch (error) {
      logError(error, { context: 'Error happening while saving data into local storage' });
      return false;
    }
  },

  async removeItem(key: string): Promise<boolean> {
    if (!isKey(key)) return false;
    try {
      perfMemory.delete(key);
      MMKVStorage.delete(key);
      return true;
    } catch (error) {
      logError(error, { context: 'Error happening while removing data from local storage' });
      return false;
    }
  },

  async clearAll(): Promise<boolean> {
    try {
      perfMemory.clear();
      MMKVStorage.clearAll();
      await AsyncStorage.clear();
      return true;
    } catch (error) {
      logError(error, { context: 'Error happening while clearing storage' });
      return false;
    }
  },
};
