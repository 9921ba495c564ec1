import { act, renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { createStandIn } from '@testing/standIn';
import axios from 'axios';
import { Linking } from 'react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { CONSTANTS } from '@/config/texts';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useAppLaunchStore } from '@/navigation/state';
import { branch } from '@/platform/marketing/branch';
import { useUserAttributesStore } from '@/session/attribution';
import { NETWORK_ERRORS } from '@/session/launch-fetches';
import { EVENT_MAP } from '@/utils/analytics';

import { useLaunch } from './useLaunch';

const CONFIG = '/portal/utility/app-config-merge';
const TEXTS = '/portal/utility/ruro/app-text-copies-config';

const standIn = createStandIn();
const launchState = useAppLaunchStore.getInitialState();
const getLink = jest.spyOn(Linking, 'getInitialURL');
const askService = jest.spyOn(branch, 'getLatestReferringParams');

beforeEach(() => {
  // These three stay real, so work that waits on them goes on without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  axios.defaults.adapter = 'fetch';
  axios.defaults.env = { ...axios.defaults.env, fetch: standIn.fetch };
  standIn.faults.clear();
  standIn.requests.length = 0;
  // Otherwise the target of the launch before would still be there at the first draw.
  useAppLaunchStore.setState(launchState);
  // Lets the wait for the stored attributes end at once, except where a test sets it otherwise.
  useUserAttributesStore.setState({ _hasHydrated: true });
  getLink.mockResolvedValue(null);
  askService.mockResolvedValue({});
});
afterEach(() => jest.useRealTimers());

/**
 * Moves the clock inside act, so that state set by timers and promises is drawn before the next
 * expectation.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('leads into the app with the texts and the configuration of the campaign', async () => {
  getLink.mockResolvedValue('https://shop.example.com/?utm_source=mail&other=1');
  const { result } = await renderHook(useLaunch);
  expect(result.current).toEqual({ phase: 'waiting' });
  await pass(1000);
  expect(result.current).toMatchObject({
    phase: 'ready',
    textCopies: { CART_TEXT: CONSTANTS.CART_TEXT, GO_TO_CART: 'Go to Cart' },
  });
  expect(useAppConfigStore.getState().appConfig).toHaveProperty('bottomTabs');
  const { url } = standIn.requests.find(({ path }) => path === CONFIG)!;
  // The link's utm_source goes into the request for the configuration, while "other=1" is left
  // out.
  expect(new URL(url).search).toBe('?staticVersion=v2&utm_source=mail&appNav=true');
});

test('looks at no link before the storage of an earlier version has been moved', async () => {
  const migration = Promise.withResolvers<void>();
  // Holds up the first step of this one launch until the test resolves it.
  jest.spyOn(ProtectedStorageAsync, 'syncStorage').mockReturnValueOnce(migration.promise);
  // The spy is shared by all tests, so the calls of earlier ones have to go.
  getLink.mockClear();
  const { result } = await renderHook(useLaunch);
  await pass(5000);
  expect([getLink.mock.calls, standIn.requests]).toEqual([[], []]);
  migration.resolve();
  await pass(1000);
  expect(result.current.phase).toBe('ready');
});

/**
 * Never settles, so only a time limit can bring the launch past it.
 */
const silence = () => new Promise<never>(() => undefined);
const failure = () => Promise.reject(new Error('No service'));

// When just the link service fails, the phone's own link still supplies the campaign. When both
// stay silent, the launch goes on without one.
test.each([
  ['the link service fails', async () => 'https://x.example/?utm_source=mail', failure, '&utm_source=mail'],
  ['neither phone nor link service tells how it began', silence, silence, ''],
])('leads into the app also when %s', async (_, tellLink, tellParams, campaign) => {
  getLink.mockImplementation(tellLink);
  askService.mockImplementation(tellParams);
  const { result } = await renderHook(useLaunch);
  await pass(3000);
  expect(result.current.phase).toBe('ready');
  const { url } = standIn.requests.find(({ path }) => path === CONFIG)!;
  expect(new URL(url).search).toBe(`?staticVersion=v2${campaign}&appNav=true`);
});

test.each([
  ['no configuration in the answer', CONFIG, 'empty', 'Fetch app_config_static', 'The answer holds no configuration.'],
  ['no configuration in time', CONFIG, 'silent', 'Fetch app_config_static', NETWORK_ERRORS.ERR_CANCELED],
  ['no texts', TEXTS, 'failing', 'Fetch localization_text_config', '503'],
] as const)(
  '%s ends the launch, which is reported if it had its texts',
  async (_, path, kind, failureBlock, reason) => {
    standIn.faults.set({ path, kind });
    const { result } = await renderHook(useLaunch);
    // Long enough for the silent row, whose fetch fails only when its time limit cancels it.
    await pass(60_000);
    expect(result.current).toEqual({ phase: 'failed', failureBlock, failureReason: reason });
    const events = (await takeEvents()).map(([event]) => event);
    // useLaunch reports a launch only once the texts have arrived. Without a configuration they
    // still do, so both events go out although the launch failed; without texts there are none.
    expect(events).toEqual(path === TEXTS ? [] : [EVENT_MAP.APP_FIRST_LAUNCH, EVENT_MAP.APP_LAUNCHED]);
  },
);

test('goes on without the stored attributes when they take too long', async () => {
  useUserAttributesStore.setState({ _hasHydrated: false });
  const { result } = await renderHook(useLaunch);
  // Still waiting at 2900 milliseconds and ready at 3100, so the limit for the stored attributes
  // lies between the two.
  await pass(2900);
  expect(result.current.phase).toBe('waiting');
  await pass(200);
  expect(result.current.phase).toBe('ready');
});

test('a later failure leaves in force what is there', async () => {
  const { result } = await renderHook(useLaunch);
  await pass(1000);
  const { appConfig } = useAppConfigStore.getState();
  standIn.faults.set({ path: '/portal/utility/*', kind: 'empty' });
  // A new target makes useLaunch fetch again, as when the link service names another one late.
  // This time the answers are empty.
  await act(() => useAppLaunchStore.getState().setResolvedDeepLinkParams({ screen: 'Cart', initialBranchLink: true }));
  await pass(60_000);
  // advance() lets no failure replace "ready", and the failing branch never sets a configuration,
  // so even the object in the store is the same.
  expect(result.current.phase).toBe('ready');
  expect(useAppConfigStore.getState().appConfig).toBe(appConfig);
});
