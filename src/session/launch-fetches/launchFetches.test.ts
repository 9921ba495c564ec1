import { createStandIn, type ReceivedRequest } from '@testing/standIn';
import axios from 'axios';

import { BRAND_CONFIG } from '@/config/brand';
import { LOCAL_STORAGE_KEYS, STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { isConnected } from '@/platform/network';

import { fetchAppConfig, fetchAppLocalTextConfig, NETWORK_ERRORS, postData, STORAGE_USER_KEY } from '.';

jest.mock('@/platform/network', () => ({ isConnected: jest.fn(async () => true) }));

const CONFIG = '/portal/utility/app-config-merge';
const REPORTS = '/portal/utility/app-events/';

const standIn = createStandIn();
/** When each request went out, in seconds. */
let times: number[] = [];
let start = 0;

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  start = Date.now();
  times = [];
  const fetch: typeof standIn.fetch = (input, init) => {
    times.push((Date.now() - start) / 1000);
    return standIn.fetch(input, init);
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(fetch);
  axios.defaults.adapter = 'fetch';
  axios.defaults.env = { ...axios.defaults.env, fetch };
  standIn.faults.clear();
  standIn.requests.length = 0;
  await ProtectedStorageAsync.clearAll();
});
afterEach(() => jest.useRealTimers());

async function finish<T>(call: Promise<T>): Promise<T | string> {
  const outcome = call.catch((error: Error) => error.message);
  await jest.runAllTimersAsync();
  return outcome;
}

const reports = () => standIn.requests.filter(({ path }) => path === REPORTS);
const asked = () => standIn.requests.filter(({ path }) => path !== REPORTS);

describe('a launch that meets', () => {
  test.each([
    ['a slow first answer', { kind: 'silent', times: 1 }, 'answer', [0, 7]],
    ['no answer in time', { kind: 'silent' }, NETWORK_ERRORS.ERR_CANCELED, [0, 7, 18, 32]],
    ['a failing back end', { kind: 'failing' }, '503', [0, 1, 2]],
    ['a refusal of its login', { kind: 'unauthorised' }, NETWORK_ERRORS[401], [0]],
  ] as const)('%s', async (_, fault, outcome, expected) => {
    standIn.faults.set({ path: CONFIG, ...fault });
    const result = await finish(fetchAppConfig());
    expect(typeof result === 'string' ? result : 'answer').toBe(outcome);
    expect(times).toEqual(expected);
    expect(reports()).toHaveLength(outcome === NETWORK_ERRORS.ERR_CANCELED ? 1 : 0);
  });

  test('an unreachable host goes to the fallback one in the end', async () => {
    standIn.faults.set({ path: CONFIG, kind: 'dropped' });
    expect(await finish(fetchAppConfig({ appNav: true }))).toHaveProperty('bottomTabs');
    expect(times).toEqual([0, 1, 2, 3]);
    const { url, headers } = asked().at(-1) as ReceivedRequest;
    expect(url).toBe(`${BRAND_CONFIG.BASE_FALL_BACK_URL}${CONFIG}?staticVersion=v2&appNav=true`);
    expect(headers.host).toBe(BRAND_CONFIG.BASE_URL_HOST);
  });

  test.each([
    ['on a device that is online', true, 'ERR_NETWORK', '{"id":"7","refreshToken":"secret"}', { id: '7' }],
    ['on a device that is offline', false, NETWORK_ERRORS.OFFLINE, '{"id":', {}],
  ])('no host at all, %s, and tries to report it', async (_, online, name, storedUser, user) => {
    jest.mocked(isConnected).mockResolvedValueOnce(online);
    await ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.USER_DETAILS, storedUser);
    standIn.faults.set({ path: '/*', kind: 'dropped' });

    expect(await finish(fetchAppConfig())).toBe(name);
    expect(reports().map(({ body }) => body)).toEqual([
      expect.objectContaining({
        name,
        type: 'Network Error',
        url: `${BRAND_CONFIG.BASE_URL}utility/app-config-merge?staticVersion=v2`,
        message: expect.any(String),
        tlbrand: 'ZV',
        ...user,
      }),
    ]);
    expect(JSON.stringify(reports())).not.toContain('secret');
  });
});

describe('the back end learns of', () => {
  const GUEST = { tlisloggedin: 'no', tlisrepeatuser: 'no', tllang: 'en' };

  test.each<[string, Record<string, string>, object]>([
    ['a guest', {}, GUEST],
    [
      'a customer',
      {
        [STORAGE_KEYS.RN_JWT_TOKEN]: 'access',
        [STORAGE_KEYS.RN_REFRESH_TOKEN]: 'refresh',
        [STORAGE_KEYS.CART_ID]: 'cart',
        [STORAGE_KEYS.USER_PREFERENCES]: '{"tllang":"hi"}',
        [STORAGE_USER_KEY]: '{"isLoggedIn":true,"repeatUser":true}',
      },
      { tljwt: 'access', tlrefreshtoken: 'refresh', tlisloggedin: 'yes', tlisrepeatuser: 'yes', tllang: 'hi' },
    ],
    ['a phone whose stored texts are broken', { USER_PREFERENCES: '{"tllang', [STORAGE_USER_KEY]: 'null' }, GUEST],
  ])('%s', async (_, stored, headers) => {
    for (const [key, text] of Object.entries(stored)) await ProtectedStorageAsync.setItem(key, text);
    await finish(fetchAppConfig());
    const { tljwt, tlrefreshtoken, tlisloggedin, tlisrepeatuser, tllang, cartid } = asked()[0]!.headers;
    expect({ tljwt, tlrefreshtoken, tlisloggedin, tlisrepeatuser, tllang, cartid }).toEqual(headers);
  });
});

test('an answer without data gives nothing, and each fetched configuration starts the step indicator anew', async () => {
  standIn.faults.set({ path: CONFIG, kind: 'empty' });
  expect(await finish(fetchAppConfig())).toBeUndefined();
  expect(await ProtectedStorageAsync.getItem(LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR)).toBe('true');
});

test('a key that the configuration sends as null counts as missing', async () => {
  const data = { timeoutForAppBackgroundState: null, crossIcon: '' };
  axios.defaults.env = { ...axios.defaults.env, fetch: async () => Response.json({ data }) };
  expect(await finish(fetchAppConfig())).toEqual({ crossIcon: '' });
});

test('texts of another kind than the built-in ones are left out', async () => {
  const data = { ADDRESS_TITLE: { en: 'x' }, ADDRESS_REMOVABLE_CHARACTERS: ['#'], ADDRESS_ERROR: null, currency: '₹' };
  axios.defaults.env = { ...axios.defaults.env, fetch: async () => Response.json({ data }) };
  const texts = await finish(fetchAppLocalTextConfig());
  expect(texts).toEqual({ ADDRESS_REMOVABLE_CHARACTERS: ['#'], currency: '₹' });
});

test('a post past the HTTP core takes the login to our own servers only', async () => {
  await ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_JWT_TOKEN, 'access');
  expect(await postData(`${BRAND_CONFIG.BASE_URL}utility/app-events/`, { name: 'x' })).toMatchObject({
    isError: false,
  });
  await postData('https://other.example/portal/utility/app-events/', { name: 'x' });
  expect(standIn.requests.map(({ headers }) => headers.tljwt)).toEqual(['access', undefined]);

  standIn.faults.set({ path: REPORTS, kind: 'malformed' });
  await expect(postData(`${BRAND_CONFIG.BASE_URL}utility/app-events/`)).rejects.toThrow('JSON');
});
