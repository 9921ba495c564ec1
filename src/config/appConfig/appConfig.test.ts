import { RV_APP_CONFIG_DATA, ZV_APP_CONFIG_DATA } from './defaultAppConfig';
import { useAppConfigStore } from './useAppConfigStore';

test('Ravelle differs from the other brands in single values and keeps the rest', () => {
  expect(RV_APP_CONFIG_DATA.forceUpdate.android).toEqual({ major: 0, minor: 0, patch: 35 });
  expect(RV_APP_CONFIG_DATA.whatsApp).toMatchObject({
    message: '[RV App] Hey! Need help with Ravelle.',
    errorMessage: 'Make sure Whatsapp is installed on your device',
  });
  expect(ZV_APP_CONFIG_DATA.whatsApp.errorMessage).toBe('Make sure Whatsapp installed on your device');
  expect(RV_APP_CONFIG_DATA).not.toHaveProperty('goKwikAddressesConfig');
});

test('a fetched configuration replaces the former one whole', () => {
  const { setAppConfig, startFetchAppConfig, startRefetchingAppConfig } = useAppConfigStore.getState();
  startFetchAppConfig();
  setAppConfig({ enableNewWallet: true, logo: 'first' });
  startRefetchingAppConfig();
  setAppConfig({ logo: 'second' });
  expect(useAppConfigStore.getState()).toMatchObject({
    appConfig: { logo: 'second' },
    isLoadingAppConfig: false,
    isAppConfigFetching: true,
  });
  expect(useAppConfigStore.getState().appConfig).not.toHaveProperty('enableNewWallet');
});
