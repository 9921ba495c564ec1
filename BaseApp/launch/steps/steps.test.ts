import { PermissionsAndroid, Platform } from 'react-native';

import { BRAND_CONFIG, getCurrentEnvironment } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { monitoring } from '@/platform/diagnostics/monitoring';
import { facebook } from '@/platform/marketing/facebook';
import { requestNotificationPermission } from '@/platform/notifications/requestNotificationPermission';
import { pushWithoutAttribution } from '@/utils/analytics';

import { initializeFacebookSDK } from './initializeFacebookSDK';
import { initializeRUM } from './initializeRUM';
import { silenceConsole } from './silenceConsole';
import { updateUserPropertyOnDataLayer } from './updateUserPropertyOnDataLayer';

jest.mock('@/core/errors/logError');
jest.mock('@/config/brand', () => ({ BRAND_CONFIG: {}, getCurrentEnvironment: jest.fn() }));
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => ({ granted: true }),
}));
jest.mock('@/utils/analytics', () => ({ pushWithoutAttribution: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['nobody yet', '', [[{ user: {} }]], 0],
  ['a guest', '{"isLoggedIn":false,"repeatUser":true}', [[{ user: { isLoggedIn: false, repeatUser: true } }]], 0],
  ['a logged-in customer', '{"isLoggedIn":true}', [], 0],
  ['half a record', '{"firstName":"Asha', [[{ user: {} }]], 1],
])('the first events know of %s', async (_, stored, pushed, failures) => {
  const { USER_DETAILS } = ProtectedStorageAsync.keys;
  await ProtectedStorageAsync.removeItem(USER_DETAILS);
  await ProtectedStorageAsync.setItem(USER_DETAILS, stored);
  await updateUserPropertyOnDataLayer();
  expect(jest.mocked(pushWithoutAttribution).mock.calls).toEqual(pushed);
  expect(logError).toHaveBeenCalledTimes(failures);
  expect(JSON.stringify(jest.mocked(logError).mock.calls)).not.toContain('Asha');
});

test.each([
  ['android', 32, false, 0],
  ['android', 33, false, 1],
  ['android', 34, true, 0],
  ['ios', 33, false, 0],
] as const)('notifications on %s %d, allowed: %s', async (system, version, isAllowed, questions) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isAllowed);
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  await requestNotificationPermission();
  expect(ask).toHaveBeenCalledTimes(questions);
  jest.restoreAllMocks();
});

test('nothing reaches the console afterwards, by any of its methods', () => {
  const { console: original } = globalThis;
  const methods = (['error', 'log', 'table', 'timeEnd'] as const).map((name) => jest.spyOn(original, name));
  silenceConsole();
  console.error('a token');
  console.log('a token');
  console.table(['a token']);
  console.timeEnd('a token');
  globalThis.console = original;
  for (const method of methods) expect(method).not.toHaveBeenCalled();
});

test.each([
  ['STAGING', undefined, undefined, undefined],
  ['PRODUCTION', true, 'ios-token', true],
] as const)('outside services in %s', async (environment, enabled, token, isTracked) => {
  jest.mocked(getCurrentEnvironment).mockReturnValue(environment);
  Object.assign(BRAND_CONFIG, { NEWRELIC_AGENT_TOKEN: { IOS: 'ios-token', ANDROID: 'android-token', enabled } });
  initializeRUM();
  await initializeFacebookSDK();
  expect(monitoring.agent()?.token).toBe(token);
  expect(facebook.settings()?.isAdvertiserTrackingEnabled).toBe(isTracked);
});
