import { renderHook } from '@testing-library/react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';

import { fetchAppConfig } from './launchFetches';
import { useReFetchAppConfig } from './useReFetchAppConfig';

jest.mock('./launchFetches', () => ({ fetchAppConfig: jest.fn() }));

test('a new configuration replaces the one in force; a failure or an empty answer leaves it', async () => {
  const { result, rerender } = await renderHook(useReFetchAppConfig, { initialProps: 'login' });
  const { handleRefetchAppConfig } = result.current;
  const inForce = () => useAppConfigStore.getState().appConfig;

  jest.mocked(fetchAppConfig).mockResolvedValueOnce({ logo: 'new' });
  await handleRefetchAppConfig();
  jest.mocked(fetchAppConfig).mockResolvedValueOnce({});
  await handleRefetchAppConfig();
  jest.mocked(fetchAppConfig).mockRejectedValueOnce(new Error('503'));
  await handleRefetchAppConfig();

  expect(inForce()).toEqual({ logo: 'new' });
  expect(crashReporter.reports().at(-1)).toMatchObject({
    message: '503',
    context: { context: 'Refetching AppConfig from: login' },
  });

  await rerender('login');
  expect(result.current.handleRefetchAppConfig).toBe(handleRefetchAppConfig);
});
