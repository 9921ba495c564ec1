import { renderHook } from '@testing-library/react-native';
import { installCatalogue } from '@testing/catalogue';

import { navigationUtil } from '@/core/navigation/navigationRef';
import { branch, type IBranchEvent } from '@/platform/marketing/branch';
import { hydrateUser } from '@/session/user';

import { useAppLaunchStore } from '../state';
import { handleLaunchDeepLink } from './launchLink';
import { handleAutoLogin } from './loginLink';
import { useBackgroundDeepLinkHandling } from './useBackgroundDeepLinkHandling';
import { takeLaunchTarget } from './usedOnce';

beforeAll(installCatalogue);

const listeners = new Set<(event: IBranchEvent) => void>();
const deliver = (event: IBranchEvent) => listeners.forEach((listener) => listener(event));
jest.spyOn(branch, 'subscribe').mockImplementation((listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
});
jest.mock('./loginLink');
jest.mock('@/session/user');

const navigate = jest.spyOn(navigationUtil, 'navigate').mockImplementation();

const link = (params: object): IBranchEvent => ({ params: { '+clicked_branch_link': true, ...params } });
const settle = () => new Promise(setImmediate);
function openApp() {
  takeLaunchTarget();
  useAppLaunchStore.setState({ showRootAppShell: false });
}

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  listeners.clear();
  navigate.mockClear();
  useAppLaunchStore.setState(useAppLaunchStore.getInitialState());
  await renderHook(useBackgroundDeepLinkHandling);
  void handleLaunchDeepLink();
  await settle();
});

test('the link that opened the app is not followed again, the next one is', async () => {
  deliver(link({ cart: 'true' }));
  await settle();
  expect(useAppLaunchStore.getState().resolvedDeepLinkParams).toMatchObject({ screen: 'Cart' });

  openApp();
  deliver(link({ shop: 'true' }));
  deliver(link({ cart: 'true' }));
  await settle();
  expect(navigate.mock.calls.map(([screen]) => screen)).toEqual(['Root', 'Cart']);
});

test('a second one that comes while the launch waits is kept for the first screen', async () => {
  deliver({ params: { '+clicked_branch_link': false } });
  deliver(link({ cart: 'true' }));
  await settle();
  expect(navigate).not.toHaveBeenCalled();
  openApp();
  expect(navigate.mock.calls).toEqual([['Cart', {}]]);
});

test('one that comes when the app is already open is followed once', async () => {
  openApp();
  deliver(link({ cart: 'true' }));
  await settle();
  expect(navigate.mock.calls).toEqual([['Cart', {}]]);
  expect(useAppLaunchStore.getState().resolvedDeepLinkParams).toBeNull();
});

test('a login that takes longer than the launch still counts', async () => {
  const login = Promise.withResolvers<Awaited<ReturnType<typeof handleAutoLogin>>>();
  jest.mocked(handleAutoLogin).mockReturnValue(login.promise);
  deliver(link({ userLogin: 'true', appScreen: 'Cart' }));
  await settle();
  openApp();
  login.resolve([true, link({ isGeneric: 'true', targetRoute: 'Cart' }).params!]);
  await settle();
  expect(hydrateUser).toHaveBeenCalledTimes(1);
  expect(navigate).toHaveBeenCalledWith('Cart', expect.anything());
});
