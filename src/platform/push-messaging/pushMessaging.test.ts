import { Platform } from 'react-native';

import { pushMessaging } from '.';

jest.mock('expo-notifications/build/getDevicePushTokenAsync', () => ({
  getDevicePushTokenAsync: () =>
    jest.requireActual<typeof import('react-native')>('react-native').Platform.OS === 'android'
      ? Promise.resolve({ data: 'token' })
      : new Promise(() => undefined),
}));

test.each([
  ['android', 'token'],
  ['ios', null],
] as const)("without Firebase's kit, the token on %s is %s", async (phone, token) => {
  jest.replaceProperty(Platform, 'OS', phone);
  expect(await pushMessaging.getToken()).toBe(token);
});
