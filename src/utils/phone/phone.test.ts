import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';
import { PermissionsAndroid, Platform } from 'react-native';

import { getBundleId } from '@/platform/device';

import { requestSMSPermission, subscribeChannel } from '.';
import appConfig from '../../../app.config';

jest.mock('@/platform/device');
jest.mock('expo-notifications', () => ({
  setNotificationChannelAsync: jest.fn(),
  AndroidImportance: { MAX: 'highest' },
}));

const OS = Platform.OS;
const COMMON = ['update', 'feedback', 'others', 'reminder'];

function startApp(brand: string, os: typeof OS) {
  jest.clearAllMocks();
  jest.mocked(getBundleId).mockReturnValue(`com.${brand}.app`);
  jest.replaceProperty(Platform, 'OS', os);
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['zorvan', 'android', [...COMMON, 'water-reminder', 'exercise-reminder', 'sleep-reminder']],
  ['yulani', 'android', [...COMMON, 'brandtone']],
  ['ravelle', 'android', COMMON],
  ['zorvan', 'ios', []],
] as const)('the notification channels of %s on %s', async (brand, os, ids) => {
  startApp(brand, os);
  await subscribeChannel();
  const channels = jest.mocked(setNotificationChannelAsync).mock.calls;
  expect(channels.map(([id]) => id)).toEqual(ids);
  for (const [, { importance, showBadge, sound }] of channels) {
    expect([importance, showBadge]).toEqual([AndroidImportance.MAX, true]);
    // The app has to bring the file along.
    expect(JSON.stringify(appConfig.plugins)).toContain(sound ?? '');
  }
});

test.each([
  ['zorvan', 'android', false, 1],
  ['zorvan', 'android', true, 0],
  ['yulani', 'android', false, 0],
  ['zorvan', 'ios', false, 0],
] as const)('%s on %s asks to read messages unless it may (%j)', async (brand, os, isGranted, times) => {
  startApp(brand, os);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isGranted);
  const request = jest.spyOn(PermissionsAndroid, 'request').mockRejectedValue(new Error('No activity'));
  await requestSMSPermission();
  expect(request).toHaveBeenCalledTimes(times);
});
