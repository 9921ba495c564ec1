import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { API_URL } from '@/config/apiUrl';
import { useAppConfigStore } from '@/config/appConfig';
import { BRAND_CONFIG } from '@/config/brand';
import { CallDroppedError, fetchResource, postResource } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { getTokens } from '@/core/storage/identifiers';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { type IToast, mountToastHost } from '@/core/toast';

import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '.';
import { endLogin, useRawUserStore } from '../user';

const { RN_JWT_TOKEN, RN_REFRESH_TOKEN, CART_ID, USER_PREFERENCES, HEADERS_TO_SEND } = STORAGE_KEYS;
const NO_LOGIN = { jwtToken: '', refreshToken: '' };

const standIn = createStandIn();
const errorLogger = jest.fn();
const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [{ name: 'Root' }] } as never);
const toasts: IToast[] = [];
mountToastHost({ show: (toast) => void toasts.push(toast) });

beforeEach(async () => {
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    errorLogger,
    fetch: standIn.fetch,
  });
  await ProtectedStorageAsync.clearAll();
  standIn.faults.clear();
  standIn.requests.length = 0;
  toasts.length = 0;
  navigate.mockClear();
  useAppConfigStore.setState({ appConfig: null });
});

const lastHeaders = () => standIn.requests.at(-1)?.headers;

async function logIn(portal = BRAND_CONFIG.BASE_URL): Promise<void> {
  const phoneNumber = '9000000000';
  await postResource(`${portal}auth/send-otp`, { phoneNumber });
  await postResource(`${portal}auth/V2/verify-otp`, { phoneNumber, otp: '1234' });
}

describe('the login', () => {
  test('arrives with an answer and travels with the next call', async () => {
    await ProtectedStorageAsync.setItem(CART_ID, 'cart');
    await logIn();
    const { jwtToken, refreshToken } = await getTokens();
    await fetchResource(API_URL.USER);
    expect(jwtToken).not.toBe('');
    expect(lastHeaders()).toMatchObject({
      tljwt: jwtToken,
      tlrefreshtoken: refreshToken,
      cartid: 'cart',
      amiauthenticate: 'yes',
      tldi: expect.any(String),
    });
  });

  test('goes to no foreign server and comes from none', async () => {
    await logIn('https://other.example/portal/');
    expect(await getTokens()).toEqual(NO_LOGIN);

    await ProtectedStorageAsync.setItem(CART_ID, 'cart');
    await logIn();
    await fetchResource('https://other.example/portal/user');
    expect(lastHeaders()).toMatchObject({ tljwt: '', tlrefreshtoken: '', cartid: '', amiauthenticate: 'no' });
  });

  test('does not come back with the answer to a call from before the log-out', async () => {
    await logIn();
    // With the refresh token alone, the back end renews the login.
    await ProtectedStorageAsync.removeItem(RN_JWT_TOKEN);
    standIn.faults.set({ path: '/portal/user', kind: 'slow', delay: 50, times: 1 });
    const late = fetchResource(API_URL.USER, { outlivesCustomer: true });
    while (!standIn.requests.some(({ path }) => path === '/portal/user')) await new Promise(setImmediate);
    await endLogin();

    expect(await late).toMatchObject({ data: { isLoggedIn: true } });
    expect(await getTokens()).toEqual(NO_LOGIN);
  });
});

describe('a 401', () => {
  const refuse = (path: string) => standIn.faults.set({ path: `/portal/${path}`, kind: 'unauthorised' });
  const call = (url: string) => fetchResource(url).catch(() => undefined);
  const texts = () => toasts.map(({ text1 }) => text1);

  test.each([undefined, '', '^wallet', '['])('on a path that %j does not protect logs nobody out', async (pattern) => {
    useAppConfigStore.setState({ appConfig: { unAuthorizedRegex: pattern } });
    await logIn();
    refuse('user');
    await call(API_URL.USER);
    expect((await getTokens()).jwtToken).not.toBe('');
    expect([texts(), navigate.mock.calls]).toEqual([[], []]);
  });

  test('on a protected path ends a lapsed login once, however many calls fail, and each login anew', async () => {
    useAppConfigStore.setState({ appConfig: { unAuthorizedRegex: '^(user|wallet)' } });
    refuse('user');
    refuse('wallet');
    for (let lapse = 1; lapse <= 2; lapse++) {
      await logIn();
      await ProtectedStorageAsync.setItem(CART_ID, 'cart');
      useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true, firstName: 'Meera' } });

      await Promise.all([call(API_URL.USER), call(API_URL.WALLET_DETAIL), call('user')]);
      // The screens ask again, now for a guest.
      await call(API_URL.USER);

      expect(texts()).toEqual(Array.from({ length: lapse }, () => 'Please login again.'));
      expect(navigate).toHaveBeenCalledTimes(lapse);
      expect(navigate).toHaveBeenLastCalledWith('Auth', { shouldSkipSignUpOrLoginNavigation: true });
      const kept = await Promise.all([RN_JWT_TOKEN, RN_REFRESH_TOKEN, CART_ID].map(ProtectedStorageAsync.getItem));
      expect(kept).toEqual(['', '', '']);
      expect(useRawUserStore.getState().user).toMatchObject({ isLoggedIn: false, firstName: '' });
    }
  });
});

describe('toasts', () => {
  test.each([
    ['shows its message when asked to', 'auth/send-otp', { showToast: true }, ['good OTP sent to 9000000000']],
    ['keeps it to itself otherwise', 'auth/send-otp', {}, []],
    ['shows why it was refused', 'auth/V2/verify-otp', { showToast: true }, [expect.stringMatching(/^bad This OTP/)]],
  ])('an answer %s', async (_, url, options, shown) => {
    await postResource(url, { phoneNumber: '9000000000' }, options).catch(() => undefined);
    expect(toasts.map(({ type, text1 }) => `${type} ${text1}`)).toEqual(shown);
  });
});

test('a call in a loop is not sent and fails with an error of its own', async () => {
  const axiosConfig = { shouldBlockCallsUnderThreshold: true, countThreshold: 1 };
  useAppConfigStore.setState({ appConfig: { axiosConfig } });
  await fetchResource(API_URL.USER);
  await expect(fetchResource(API_URL.USER)).rejects.toThrow(CallDroppedError);
  expect(standIn.requests).toHaveLength(1);
});

test.each([
  ['{"tllang":"hi","so":"x"}', '["tllang","theme"]', { tllang: 'hi' }],
  ['{"tllang":"hi","so":"x"}', '', { tllang: 'hi' }],
  ['{"tllang":"hi"}', 'tllang', { tllang: 'hi' }],
  ['{"tllang":"hi","so":"हिन्दी","dark mode":"on"}', '["dark mode","tllang","so"]', { tllang: 'hi' }],
  ['{"tllang":"hi"}', '{"tllang":true}', {}],
  ['hi', '["tllang"]', {}],
])('of the preferences %s the names %s travel as headers', async (preferences, names, headers) => {
  await ProtectedStorageAsync.setItem(USER_PREFERENCES, preferences);
  await ProtectedStorageAsync.setItem(HEADERS_TO_SEND, names);
  await fetchResource(API_URL.USER);
  const { tllang, so } = lastHeaders() ?? {};
  expect({ tllang, so }).toEqual({ tllang: undefined, so: undefined, ...headers });
});

test('no preference takes the place of the login', async () => {
  await logIn();
  await ProtectedStorageAsync.setItem(USER_PREFERENCES, '{"TLJWT":"theirs"}');
  await ProtectedStorageAsync.setItem(HEADERS_TO_SEND, '["TLJWT"]');
  await fetchResource(API_URL.USER);
  expect(lastHeaders()?.tljwt).toBe((await getTokens()).jwtToken);
});
