import { installCatalogue } from '@testing/catalogue';
import { AppState, Linking } from 'react-native';

import { branch, type IBranchEvent } from '@/platform/marketing/branch';

import { useAppLaunchStore } from '../state';
import { handleLaunchDeepLink, startLinkPause } from './launchLink';

beforeAll(installCatalogue);

let deliver: (event: IBranchEvent) => void;
jest.spyOn(branch, 'subscribe').mockImplementation((listener) => {
  deliver = listener;
  return jest.fn();
});

const SITE = 'https://www.example.com';
const FROM_BRANCH = `${SITE}/shop?_branch_referrer=x`;
const TABS = { screen: 'Root', blankNav: true };
const CART = { params: { '+clicked_branch_link': true, cart: 'true' } };
const OPENED_BY_BRANCH = { screen: 'Cart', initialBranchLink: true };

beforeEach(() => {
  jest.useFakeTimers();
  useAppLaunchStore.setState(useAppLaunchStore.getInitialState());
});

test.each<[string, Promise<string | null>, [event: IBranchEvent, at: number] | null, number, object]>([
  ['the icon', Promise.resolve(null), null, 400, TABS],
  ['a link', Promise.resolve(`${SITE}/my-orders`), null, 400, { screen: 'MyProfileOrder' }],
  ['a link that leads nowhere', Promise.resolve(`${SITE}/about`), null, 400, TABS],
  ['a link that breaks off', Promise.resolve(`${SITE}/?pdp=true`), null, 400, TABS],
  ['a link that the phone never tells', new Promise(() => undefined), null, 800, TABS],
  ['the link service', Promise.resolve(FROM_BRANCH), [CART, 900], 900, OPENED_BY_BRANCH],
  ['the link service, early', Promise.resolve(null), [CART, 100], 100, OPENED_BY_BRANCH],
  [
    'the link service, which knows no more than the link',
    Promise.resolve(FROM_BRANCH),
    [{ params: {} }, 900],
    900,
    { screen: 'Root', nestedScreen: 'Shop' },
  ],
  [
    'the link service, which fell silent',
    Promise.resolve(FROM_BRANCH),
    null,
    5000,
    { screen: 'Root', nestedScreen: 'Shop' },
  ],
])('opened by %s', async (_, link, event, at, target) => {
  jest.spyOn(Linking, 'getInitialURL').mockReturnValue(link);
  if (event) setTimeout(() => deliver(event[0]), event[1]);
  void handleLaunchDeepLink();

  await jest.advanceTimersByTimeAsync(at - 1);
  expect(useAppLaunchStore.getState().isAppDeepLinkResolved).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(useAppLaunchStore.getState().resolvedDeepLinkParams).toMatchObject(target);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(useAppLaunchStore.getState().resolvedDeepLinkParams).toMatchObject(target);
});

test.each([
  ['counts from the start of the app', 'active', 100],
  ['is whole in a run that a push had woken', 'background', 400],
] as const)('the pause %s, and is whole at the next launch of the run', async (_, currentState, first) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  Object.assign(AppState, { currentState });
  startLinkPause();
  await jest.advanceTimersByTimeAsync(300);

  for (const pause of [first, 400]) {
    useAppLaunchStore.getState().beginLaunch();
    void handleLaunchDeepLink();
    await jest.advanceTimersByTimeAsync(pause - 1);
    expect(useAppLaunchStore.getState().isAppDeepLinkResolved).toBe(false);
    await jest.advanceTimersByTimeAsync(1);
    expect(useAppLaunchStore.getState().isAppDeepLinkResolved).toBe(true);
  }
});

test('what the link service tells before the launch begins is kept for it', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  Object.assign(AppState, { currentState: 'active' });
  startLinkPause();
  deliver(CART);
  await jest.advanceTimersByTimeAsync(500);
  const targets: unknown[] = [];
  const stop = useAppLaunchStore.subscribe(({ resolvedDeepLinkParams: it }) => it && targets.push(it));
  await handleLaunchDeepLink();
  await jest.advanceTimersByTimeAsync(1000);
  stop();
  expect(targets).toMatchObject([OPENED_BY_BRANCH]);
});
