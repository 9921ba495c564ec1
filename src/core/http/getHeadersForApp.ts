/*
 * Builds the headers afresh at each call from three stored values and four facts about app and
 * device, and keeps nothing in between, so a login or log-out shows in the next headers.
 */
import { getBuildNumber, getPlatformName, getSystemVersion, getVersion } from '@/platform/device';

import { STORAGE_KEYS } from '../storage/localStorageKeys';
import { ProtectedStorageAsync } from '../storage/ProtectedStorageAsync';

/** The headers by which the back end knows app and customer, as they stand at this moment. */
export async function getHeadersForApp(): Promise<Record<string, string>> {
  // The reads run side by side; if one rejects, the whole call rejects and gives no headers.
  const [accessToken, refreshToken, cartId] = await Promise.all([
    ProtectedStorageAsync.getItem(STORAGE_KEYS.RN_JWT_TOKEN),
    ProtectedStorageAsync.getItem(STORAGE_KEYS.RN_REFRESH_TOKEN),
    ProtectedStorageAsync.getItem(STORAGE_KEYS.CART_ID),
  ]);
  // `amiauthenticate` follows the access token alone: '' gives 'no', even with a refresh token at
  // hand.
  return {
    Cookie: '',
    platform: getPlatformName(),
    tlappversioncode: getBuildNumber(),
    tlappversion: getVersion(),
    tlosversion: getSystemVersion(),
    tlplatform: getPlatformName(),
    tljwt: accessToken,
    tlrefreshtoken: refreshToken,
    cartid: cartId,
    amiauthenticate: accessToken ? 'yes' : 'no',
  };
}
