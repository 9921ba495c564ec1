import { Platform } from 'react-native';

import { pushMessaging } from '.';

jest.mock('expo-notifications/build/getDevicePushTokenAsync', () => ({
  getDevicePushTokenAsync: async () => ({ data: 'token' }),
}));

test.each([
  ['android', 'token'],
  ['ios', null],
] as const)("without Firebase's kit, the token on %s is %s", async (phone, token) => {
  jest.replaceProperty(Platform, 'OS', phone);
  expect(await pushMessaging.getToken()).toBe(token);
});
