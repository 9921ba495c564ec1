/*
 * Feeds key overrides through the configuration store to the mounted hook, then checks what is
 * stored and how often the app was restarted. The restart is mocked, so the same hook lives on and
 * can receive further overrides.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { restart } from '@/platform/app';

import { useAppKeyConfigs } from './useAppKeyConfigs';

jest.mock('@/platform/app', () => ({ restart: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

const KEY = 'api_key_configs';
const OLD = '{"MIXPANEL_KEY":"old"}';
const NEW = '{"MIXPANEL_KEY":"new"}';

// Only a change from one readable set to another restarts. Broken JSON counts as nothing stored,
// so the new set is kept for the next start.
test.each([
  ['the first overrides wait for the next start', '', NEW, NEW, 0],
  ['the same ones change nothing', OLD, OLD, OLD, 0],
  ['changed ones count at once', OLD, NEW, NEW, 1],
  ['none leave the stored ones in force', OLD, '{}', OLD, 0],
  ['what is stored is no JSON', '{"MIX', NEW, NEW, 0],
])('%s', async (_, stored, received, expected, restarts) => {
  await ProtectedStorageAsync.clearAll();
  await ProtectedStorageAsync.setItem(KEY, stored);
  useAppConfigStore.getState().setAppConfig({ appKeyConfig: JSON.parse(received) });
  await renderHook(useAppKeyConfigs);
  // The hook doesn't wait for its storage work, so the test gives it a turn of the event loop.
  await new Promise(setImmediate);
  expect(await ProtectedStorageAsync.getItem(KEY)).toBe(expected);
  expect(restart).toHaveBeenCalledTimes(restarts);
});

test('servers that disagree restart the app once in ten minutes', async () => {
  const now = jest.spyOn(Date, 'now');
  await ProtectedStorageAsync.clearAll();
  await ProtectedStorageAsync.setItem(KEY, OLD);
  // The store still holds the last row's configuration, which the hook would otherwise pick up on
  // mounting.
  useAppConfigStore.setState({ appConfig: null });
  await renderHook(useAppKeyConfigs);
  const restartsAfter: number[] = [];
  for (const [minute, received] of [
    [0, NEW],
    [1, OLD],
    [9, NEW],
    [11, OLD],
  ] as const) {
    now.mockReturnValue((1000 + minute) * 60_000);
    await act(() => useAppConfigStore.getState().setAppConfig({ appKeyConfig: JSON.parse(received) }));
    await new Promise(setImmediate);
    restartsAfter.push(jest.mocked(restart).mock.calls.length);
  }
  // The restart at minute 0 is noted. Minutes 1 and 9 fall within ten minutes of it and only
  // store; minute 11 lies beyond and restarts again.
  expect(restartsAfter).toEqual([1, 1, 1, 2]);
});
