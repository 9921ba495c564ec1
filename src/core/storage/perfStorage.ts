import { STORAGE_KEYS } from './localStorageKeys';
import { clearKeyFromMemory, perfMemory } from './perfMemory';
import { ProtectedStorageAsync } from './ProtectedStorageAsync';

export const storage = {
  getItem: (key: string) => ProtectedStorageAsync.getItem(key),
  setItem: (key: string, value: string) => ProtectedStorageAsync.setItem(key, value),
  deleteKey: (key: string) => ProtectedStorageAsync.removeItem(key),
};

export const getFromStorage = (key: string): Promise<string> => storage.getItem(key);

export async function setKeyInStorage(key: string, value: string): Promise<void> {
  await storage.setItem(key, value);
}

export async function deleteKeyInStorage(key: string): Promise<void> {
  await storage.deleteKey(key);
}

/** Every request reads tokens, cart and preferences here: from memory, once they are known. */
export const getKeyFromPerfStorage = (key: string): Promise<string> => storage.getItem(key);

/** An empty value stores nothing: the older text stays in force. */
export async function setKeyInPerfStorage(key: string, value: string): Promise<void> {
  // First, so that this run has the value even when it can't be stored.
  if (value) perfMemory.set(key, value);
  else clearKeyFromMemory(key);
  await storage.setItem(key, value);
}

export const deleteKeyInPerfStorage = (key: string): Promise<void> => deleteKeyInStorage(key);

/** Forgets the customer's login and cart, without waiting. */
export function resetIdentifierInStorage(): void {
  for (const key of [STORAGE_KEYS.RN_JWT_TOKEN, STORAGE_KEYS.RN_REFRESH_TOKEN, STORAGE_KEYS.CART_ID]) {
    void deleteKeyInPerfStorage(key);
  }
}

/** For web pages that take over the login; "" when there is none. */
export async function getTokens(): Promise<{ jwtToken: string; refreshToken: string }> {
  const [jwtToken, refreshToken] = await Promise.all([
    ProtectedStorageAsync.getItem(STORAGE_KEYS.RN_JWT_TOKEN),
    ProtectedStorageAsync.getItem(STORAGE_KEYS.RN_REFRESH_TOKEN),
  ]);
  return { jwtToken, refreshToken };
}
