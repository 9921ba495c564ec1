import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { generateHabitWebViewUrl, isOwnWebAddress, isTrustedWithLogin } from '.';

jest.mock('@/config/brand', () => ({
  BRAND_CONFIG: {
    BASE_HABIT: 'https://team:p%40ss@staging.zorvan.example',
    BASE_URL: 'https://api.example/portal/',
    BASE_FALL_BACK_URL: 'https://cdn.example/portal/',
    SO_CLIENT_DOMAIN: 'https://doctors.example/',
  },
}));
jest.mock('@/config/origins', () => ({ WEB_PREFIXES: ['https://zorvan.example/', 'https://www.zorvan.example/'] }));

test.each(['/habit/x', 'habit?page=1', 'https://staging.zorvan.example/habit', 'HTTPS://www.Zorvan.example:443/habit'])(
  '%s is a page of ours',
  (url) => {
    expect([isOwnWebAddress(url), isTrustedWithLogin(url)]).toEqual([true, true]);
  },
);

test.each([
  'https://api.example/portal/user',
  'https://cdn.example/portal//portal/user',
  'https://doctors.example/chat',
])('%s is no page, but trusted with the login', (url) => {
  expect([isOwnWebAddress(url), isTrustedWithLogin(url)]).toEqual([false, true]);
});

test.each([
  '//other.example/habit',
  '/\t/other.example',
  'https:other.example/habit',
  '\\\\other.example',
  'https://zorvan.example.other.example/habit',
  'https://zorvan.example@other.example/',
  // To the standard the host is ours, to an iPhone it is the other one.
  'https://zorvan.example\\@other.example/',
  'https://other.example/?https://zorvan.example/',
  'http://zorvan.example/habit',
  'https://zorvan.example:8443/',
  'zorvan://zorvan.example/habit',
  'javascript:alert(1)',
  'https://',
])('%s is foreign', (url) => {
  expect([isOwnWebAddress(url), isTrustedWithLogin(url)]).toEqual([false, false]);
});

test('only pages of ours get the login', async () => {
  expect(await generateHabitWebViewUrl('/habit/water', 'W1')).toBe('/habit/water?t=&rt=&type=W1');

  await ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_JWT_TOKEN, 'access');
  await ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_REFRESH_TOKEN, 'refresh');
  expect(await generateHabitWebViewUrl('/habit?day=2', 'W1')).toBe('/habit?day=2&t=access&rt=refresh&type=W1');
  expect(await generateHabitWebViewUrl('https://other.example/habit', 'W1')).toBe('https://other.example/habit');
});
