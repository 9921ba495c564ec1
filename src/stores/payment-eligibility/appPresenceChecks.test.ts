import { Linking } from 'react-native';

import { handleInitializeAppPresenceChecks, useAppPresenceStore } from '.';

afterEach(() => {
  delete process.env.EXPO_PUBLIC_API_ORIGIN;
});

test('with a real back end the phone is asked, and a check that fails holds up no other', async () => {
  process.env.EXPO_PUBLIC_API_ORIGIN = 'https://api.example';
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (link) => {
    if (link.startsWith('tez:')) throw new Error('Not allowed to ask');
    return link === 'credpay://';
  });
  await handleInitializeAppPresenceChecks();
  expect(useAppPresenceStore.getState()).toMatchObject({
    cred: { isAppSupported: true, presenceChecked: true },
    phonepe: { isAppSupported: false, presenceChecked: true },
    paytm: { isAppSupported: false, presenceChecked: true },
    gpay: { isAppSupported: false, presenceChecked: false },
  });
});
