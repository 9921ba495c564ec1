import { installCatalogue } from '@testing/catalogue';
import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { getTokens } from '@/core/storage/identifiers';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { useRawUserStore } from '@/session/user';
import { pushWithoutAttribution } from '@/utils/analytics';

import { MEERAS_LINK_TOKEN } from '../../../backend/data/people';
import { branchRoutesHandler } from './branchLinks';
import { handleAutoLogin } from './loginLink';

beforeAll(installCatalogue);

jest.mock('@/utils/analytics');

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

test.each<[string, object, object]>([
  [
    'the refresh token alone takes the place of an earlier login',
    { status: true, data: { tlrefreshtoken: 'new' } },
    { jwtToken: '', refreshToken: 'new' },
  ],
  [
    'an error is one whatever else it says',
    { status: true, isError: true, data: { tlrefreshtoken: 'new' } },
    { jwtToken: 'old', refreshToken: 'old' },
  ],
])('%s', async (_, answer, tokens) => {
  await ProtectedStorageAsync.setItem('tljwt', 'old');
  await ProtectedStorageAsync.setItem('tlrefreshtoken', 'old');
  connectCore({ fetch: async () => Response.json(answer) });
  await handleAutoLogin({ linkParams: { ...LINK, token: 't' } });
  expect(await getTokens()).toEqual(tokens);
});

const { updateUserStore, resetUser } = useRawUserStore.getState();
const { USER_DETAILS } = LOCAL_STORAGE_KEYS;

test.each<[string, () => unknown]>([
  ['the last run', () => ProtectedStorageAsync.setItem(USER_DETAILS, { isLoggedIn: true })],
  ['this run', () => updateUserStore({ user: { isLoggedIn: true } })],
])('whoever is logged in since %s stays it, whoever made the link', async (_, logIn) => {
  await logIn();
  const [isLoggedIn] = await handleAutoLogin({ linkParams: { ...LINK, token: MEERAS_LINK_TOKEN } });
  expect(isLoggedIn).toBe(true);
  expect(standIn.requests).toEqual([]);
  resetUser();
});
