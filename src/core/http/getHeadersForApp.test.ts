/*
 * Follows a customer's login through storage into the headers. One test goes through empty
 * storage, a stored token, newer values and the log-out, and each step builds on what the one
 * before has left. The headers are built anew after each step, as they are read from storage at
 * every call.
 */
import { getTokens, resetIdentifierInStorage } from '../storage/identifiers';
import { STORAGE_KEYS } from '../storage/localStorageKeys';
import { MMKVStorage } from '../storage/MMKVStorage';
import { ProtectedStorageAsync } from '../storage/ProtectedStorageAsync';
import { getHeadersForApp } from './getHeadersForApp';

const { RN_JWT_TOKEN, RN_REFRESH_TOKEN, CART_ID } = STORAGE_KEYS;

beforeEach(() => ProtectedStorageAsync.clearAll());

const login = async () => {
  const { tljwt, tlrefreshtoken, cartid, amiauthenticate } = await getHeadersForApp();
  return [tljwt, tlrefreshtoken, cartid, amiauthenticate];
};

test('carry the newest login, whoever stored it, and none after the log-out', async () => {
  expect(await login()).toEqual(['', '', '', 'no']);

  MMKVStorage.set(RN_JWT_TOKEN, 'of the last run');
  expect(await login()).toEqual(['of the last run', '', '', 'yes']);

  // Written over the token set through `MMKVStorage` above: the newer value must win, whichever of
  // the two stored it.
  await ProtectedStorageAsync.setItem(RN_JWT_TOKEN, 'of a login link');
  await ProtectedStorageAsync.setItem(CART_ID, 'cart');
  // As the answers bring them.
  await ProtectedStorageAsync.setItem('tlrefreshtoken', 'refreshed');
  expect(await login()).toEqual(['of a login link', 'refreshed', 'cart', 'yes']);
  expect(await getTokens()).toEqual({ jwtToken: 'of a login link', refreshToken: 'refreshed' });

  // Not awaited, so a read started right after it must already find nothing.
  resetIdentifierInStorage();
  expect(await login()).toEqual(['', '', '', 'no']);
  expect([RN_JWT_TOKEN, RN_REFRESH_TOKEN, CART_ID].map(MMKVStorage.getString)).toEqual([null, null, null]);
});
