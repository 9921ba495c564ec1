import { Linking } from 'react-native';

import { handleInitializeAppPresenceChecks, useAppPresenceStore } from '.';

afterEach(() => {
  delete process.env.EXPO_PUBLIC_API_ORIGIN;
  jest.useRealTimers();
});

test('with a real back end the phone is asked, and a check that fails or never ends holds up nothing', async () => {
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_API_ORIGIN = 'https://api.example';
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (link) => {
    if (link.startsWith('tez:')) throw new Error('Not allowed to ask');
    if (link.startsWith('paytmmp:')) return new Promise<never>(() => undefined);
    return link === 'credpay://';
  });
  const checks = handleInitializeAppPresenceChecks();
  await jest.advanceTimersByTimeAsync(1000);
  await checks;
  expect(useAppPresenceStore.getState()).toMatchObject({
    cred: { isAppSupported: true, presenceChecked: true },
    phonepe: { isAppSupported: false, presenceChecked: true },
    paytm: { isAppSupported: false, presenceChecked: false },
    gpay: { isAppSupported: false, presenceChecked: false },
  });
});
