/*
 * Checks launch steps one by one: what the first events know of the user, when the notification
 * permission is asked for, that the console falls silent, and which outside services start in
 * which environment. The platform modules keep their state from test to test, so the tests compare
 * against an earlier count or depend on the order of their rows.
 */
import { PermissionsAndroid, Platform } from 'react-native';

import { BRAND_CONFIG, getCurrentEnvironment } from '@/config/brand';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { monitoring } from '@/platform/diagnostics/monitoring';
import { cleverTap } from '@/platform/marketing/clevertap';
import { facebook } from '@/platform/marketing/facebook';
import { forgetCustomer, triggerAllAnalyticsEvents } from '@/utils/analytics';
import { requestNotificationPermission } from '@/utils/phone';

import { initializeFacebookSDK } from './initializeFacebookSDK';
import { initializeRUM } from './initializeRUM';
import { silenceConsole } from './silenceConsole';
import { updateUserPropertyOnDataLayer } from './updateUserPropertyOnDataLayer';

// Only the environment is replaced. It is undefined until a test sets it; the rest of the brand's
// configuration is real.
jest.mock('@/config/brand', () => ({ ...jest.requireActual('@/config/brand'), getCurrentEnvironment: jest.fn() }));
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => ({ granted: true }),
}));

// An empty text is read as {}, which makes a new user. The guest's record is pushed, so its
// repeatUser gives "repeat". A record with a login isn't pushed at all, so the event falls back to
// "new user". The cut-off record fails to parse, which gives {} and one report.
test.each([
  ['nobody yet', '', 'new user', 0],
  ['a guest', '{"isLoggedIn":false,"repeatUser":true}', 'repeat', 0],
  ['no login that the back end has yet to confirm', '{"isLoggedIn":true,"repeatUser":true}', 'new user', 0],
  ['half a record', '{"repeatUser":true,"firstName":"Asha', 'new user', 1],
])('the first events know of %s', async (_, stored, userType, failures) => {
  forgetCustomer();
  // Reports pile up across tests, so only those added from here on count.
  const earlier = crashReporter.reports().length;
  const { USER_DETAILS } = ProtectedStorageAsync.keys;
  await ProtectedStorageAsync.removeItem(USER_DETAILS);
  await ProtectedStorageAsync.setItem(USER_DETAILS, stored);
  await updateUserPropertyOnDataLayer();
  triggerAllAnalyticsEvents('Seen');
  expect(cleverTap.takeCalls().at(-1)).toMatchObject([
    'recordEvent',
    'Seen',
    { 'logged in': false, 'user type': userType },
  ]);
  const reports = crashReporter.reports().slice(earlier);
  expect(reports).toHaveLength(failures);
  // The stored record breaks off inside the first name, so a report that quoted it would show that
  // name.
  expect(JSON.stringify(reports)).not.toContain('Asha');
});

// On Android, 30 leads to no question and 31 does, unless the permission is already there, as in
// the row for 34. On iOS nothing is asked through PermissionsAndroid, whatever the version.
test.each([
  ['android', 30, false, 0],
  ['android', 31, false, 1],
  ['android', 34, true, 0],
  ['ios', 33, false, 0],
] as const)('notifications on %s %d, allowed: %s', async (system, version, isAllowed, questions) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isAllowed);
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  await requestNotificationPermission();
  expect(ask).toHaveBeenCalledTimes(questions);
  // Puts back the replaced system and the spies, so they don't reach into the next row.
  jest.restoreAllMocks();
});

test('a phone that can’t ask about notifications holds nobody up', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  jest.spyOn(PermissionsAndroid, 'check').mockRejectedValue(new Error('No activity'));
  const earlier = crashReporter.reports().length;
  // A check that throws is reported once and still answers true, so the caller can go on.
  expect(await requestNotificationPermission()).toBe(true);
  expect(crashReporter.reports().slice(earlier)).toMatchObject([{ message: 'No activity' }]);
  jest.restoreAllMocks();
});

test('nothing reaches the console afterwards, by any of its methods', () => {
  const { console: original } = globalThis;
  // Spied on before the global is replaced, so a call that still got through to the original would
  // be counted.
  const methods = (['error', 'log', 'table', 'timeEnd'] as const).map((name) => jest.spyOn(original, name));
  silenceConsole();
  console.error('a token');
  console.log('a token');
  console.table(['a token']);
  console.timeEnd('a token');
  // The replacement is global, so later tests would lose their output without this.
  globalThis.console = original;
  for (const method of methods) expect(method).not.toHaveBeenCalled();
});

const FACEBOOK = {
  appId: '77',
  appName: 'Wellbeing',
  isAutoLogAppEventsEnabled: true,
  isAdvertiserIdCollectionEnabled: true,
  isAdvertiserTrackingEnabled: true,
};

// Staging has to come first: the production row starts both services and nothing here stops them
// again. The token is the one for iOS because the test platform is iOS, and tracking is on because
// the mocked permission is granted.
test.each([
  ['STAGING', undefined, undefined, undefined],
  ['PRODUCTION', true, 'ios-token', FACEBOOK],
] as const)('outside services in %s', async (environment, enabled, token, settings) => {
  jest.mocked(getCurrentEnvironment).mockReturnValue(environment);
  // Changed in place, because the steps hold the same object and read its fields only when they
  // run.
  Object.assign(BRAND_CONFIG, {
    NEWRELIC_AGENT_TOKEN: { IOS: 'ios-token', ANDROID: 'android-token', enabled },
    FB_APP_ID: FACEBOOK.appId,
    FB_APP_NAME: FACEBOOK.appName,
  });
  initializeRUM();
  await initializeFacebookSDK();
  expect(monitoring.agent()?.token).toBe(token);
  expect(facebook.settings()).toEqual(settings);
});
