import { STORAGE_KEYS } from './localStorageKeys';
import { ProtectedStorageAsync } from './ProtectedStorageAsync';

const { RN_JWT_TOKEN, RN_REFRESH_TOKEN, CART_ID } = STORAGE_KEYS;

/** The customer's login, for whoever hands it on; "" when there is none. */
export async function getTokens(): Promise<{ jwtToken: string; refreshToken: string }> {
  const [jwtToken, refreshToken] = await Promise.all([
    ProtectedStorageAsync.getItem(RN_JWT_TOKEN),
    ProtectedStorageAsync.getItem(RN_REFRESH_TOKEN),
  ]);
  return { jwtToken, refreshToken };
}

/** Forgets the customer's login and cart, without waiting. */
export function resetIdentifierInStorage(): void {
  for (const key of [RN_JWT_TOKEN, RN_REFRESH_TOKEN, CART_ID]) void ProtectedStorageAsync.removeItem(key);
}
