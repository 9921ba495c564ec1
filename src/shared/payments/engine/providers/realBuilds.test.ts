import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

import { useProviderVisit } from '@/platform/payments/payment-stand-in';

import { handleGoKwikPayment } from './checkoutService';
import { handleJuspayPayment } from './gateway';
import { handleGokwikUPIIntent } from './paymentApps';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

const LINK = 'phonepe://pay?tr=O1';
const settings = { ...process.env };

afterEach(() => {
  for (const name of ['EXPO_PUBLIC_ENV', 'EXPO_PUBLIC_API_ORIGIN'] as const) process.env[name] = settings[name] ?? '';
  jest.restoreAllMocks();
});

describe.each([
  ['a production build', { EXPO_PUBLIC_ENV: 'PRODUCTION' }],
  [
    'a staging build with a real back end',
    { EXPO_PUBLIC_ENV: 'STAGING', EXPO_PUBLIC_API_ORIGIN: 'https://api.example.com' },
  ],
])('%s', (_, build) => {
  beforeEach(() => void Object.assign(process.env, build));

  test('opens no stand-in: without its kit a provider fails', async () => {
    const visits = jest.fn();
    const stop = useProviderVisit.subscribe(visits);
    const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No such app'));
    const atGateway = { method: 'PHONEPE', orderId: 'O1', data: {}, reward: {}, isStillWanted: () => true };

    await expect(handleJuspayPayment(atGateway)).rejects.toThrow('lacks');
    await expect(handleGoKwikPayment({ orderId: 'O1' })).rejects.toThrow('lacks');
    await expect(handleGokwikUPIIntent(LINK, 'phonepe://pay')).rejects.toThrow('No such app');
    expect(openURL).toHaveBeenCalledWith(LINK);
    expect(visits).not.toHaveBeenCalled();
    stop();
  });

  test.each([
    ['com.phonepe.app', 0, true],
    ['com.phonepe.app', -1, false],
    ['com.google.android.apps.nbu.paisa.user', 0, false],
  ])('on Android %s with the result %i has been given up: %s', async (packageName, resultCode, hasGivenUp) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.mocked(startActivityAsync).mockResolvedValue({ resultCode });
    expect(await handleGokwikUPIIntent(LINK, packageName)).toBe(hasGivenUp);
    expect(startActivityAsync).toHaveBeenLastCalledWith('android.intent.action.VIEW', { data: LINK, packageName });
  });
});
