/*
 * Checks what the crash reporter hands to the mocked Crashlytics kit, and that opening the kit
 * leaves the app's global error handler in place.
 */
import { recordError, setAttributes } from '@react-native-firebase/crashlytics';

import { crashReporter } from './index.native.firebase';

jest.mock('@react-native-firebase/crashlytics', () => ({
  // Takes over the global handler as the real kit does. Without this the first test would pass
  // even if the reporter never restored the app's own.
  getCrashlytics: () =>
    (globalThis as unknown as { ErrorUtils: typeof ErrorUtils }).ErrorUtils.setGlobalHandler(jest.fn()),
  log: jest.fn(),
  recordError: jest.fn(),
  setUserId: jest.fn(),
  setAttributes: jest.fn(),
}));

test('the service gets our reports, and no uncaught error of its own accord', () => {
  const ownHandler = ErrorUtils.getGlobalHandler();
  const report = { name: 'TypeError', message: 'No cart', stack: 'at total (main.jsbundle:1:2)' };
  crashReporter.record({ ...report, context: {} });
  expect(jest.mocked(recordError).mock.lastCall?.[1]).toMatchObject(report);
  expect(ErrorUtils.getGlobalHandler()).toBe(ownHandler);
});

test('nothing of a customer who has left goes with later reports', () => {
  crashReporter.identify({ userId: 'meera@example.com', attributes: { firstName: 'Meera' } });
  crashReporter.identify();
  // The last call must still name firstName, with an empty value; leaving the key out would keep
  // "Meera" at the service.
  expect(jest.mocked(setAttributes).mock.lastCall?.[1]).toEqual({ firstName: '' });
});
