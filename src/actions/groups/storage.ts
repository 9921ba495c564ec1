import { LOCAL_STORAGE_KEYS, STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import type { ActionData, IActionTable } from '../actionTable';

/** Whoever could write these could log the customer in as somebody else, or send the app to another back end. */
const REFUSED_KEYS: readonly unknown[] = [
  STORAGE_KEYS.RN_JWT_TOKEN,
  STORAGE_KEYS.RN_REFRESH_TOKEN,
  STORAGE_KEYS.CART_ID,
  LOCAL_STORAGE_KEYS.API_KEY_CONFIGS,
  LOCAL_STORAGE_KEYS.USER_DETAILS,
  LOCAL_STORAGE_KEYS.STORAGE_SYNCED_FROM_ASYNC_TO_MMKV,
];

async function store({ key, value }: ActionData): Promise<void> {
  if (typeof key !== 'string' || REFUSED_KEYS.includes(key)) throw new Error('No page may write this key.');
  // Storage takes texts, and a number or a flag as its text.
  await ProtectedStorageAsync.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
}

export const storageActions: IActionTable = { SET_IN_LOCAL_STORAGE: store };
