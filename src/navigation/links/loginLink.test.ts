import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { getTokens } from '@/core/storage/perfStorage';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { crashReporter } from '@/platform/crash-reporting';
import { pushWithoutAttribution } from '@/utils/analytics';

import { MEERAS_LINK_TOKEN } from '../../../backend/data/people';
import { branchRoutesHandler } from './branchLinks';
import { handleAutoLogin } from './loginLink';

jest.mock('@/utils/analytics', () => ({ pushWithoutAttribution: jest.fn() }));

const standIn = createStandIn();
const LINK = { '+clicked_branch_link': true, userLogin: 'true', screen: 'Shop', sort: 'new' };

beforeEach(async () => {
  connectCore(standIn);
  standIn.faults.clear();
  standIn.requests.length = 0;
  await ProtectedStorageAsync.clearAll();
});

test('a link with a token logs in and leads on to its screen', async () => {
  const [isLoggedIn, params] = await handleAutoLogin({ linkParams: { ...LINK, token: MEERAS_LINK_TOKEN } });
  expect(isLoggedIn).toBe(true);
  expect(Object.values(await getTokens())).not.toContain('');
  expect(branchRoutesHandler({ params })).toMatchObject({ screen: 'Root', nestedScreen: 'Shop', sort: 'new' });
  expect(JSON.stringify(params)).not.toContain(MEERAS_LINK_TOKEN);

  await new Promise(setImmediate);
  expect(pushWithoutAttribution).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(jest.mocked(pushWithoutAttribution).mock.calls)).not.toContain('refreshToken');
});

test.each<[string, string, () => void]>([
  ['a token that has lapsed', 'lapsed', () => undefined],
  ['an answer without login', MEERAS_LINK_TOKEN, () => standIn.faults.set({ path: '/portal/user/*', kind: 'empty' })],
  ['no answer', MEERAS_LINK_TOKEN, () => standIn.faults.set({ path: '/portal/user/*', kind: 'dropped' })],
])('%s leaves a guest, who is led on all the same', async (_, token, disturb) => {
  disturb();
  const [isLoggedIn, params] = await handleAutoLogin({ linkParams: { ...LINK, token } });
  expect(isLoggedIn).toBe(false);
  expect(params).toMatchObject({ targetRoute: 'Root', nestedScreen: 'Shop' });
  expect(await getTokens()).toEqual({ jwtToken: '', refreshToken: '' });
  expect(JSON.stringify(crashReporter.reports())).not.toContain(token);
});

test('whoever is logged in stays it, whoever made the link', async () => {
  await ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.USER_DETAILS, { isLoggedIn: true });
  const [isLoggedIn] = await handleAutoLogin({ linkParams: { ...LINK, token: MEERAS_LINK_TOKEN } });
  expect(isLoggedIn).toBe(true);
  expect(standIn.requests).toEqual([]);
});
