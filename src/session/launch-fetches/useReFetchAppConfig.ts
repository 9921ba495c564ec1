import { isEmptyObject } from 'es-toolkit';
import { useCallback } from 'react';

import { useAppConfigStore } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';

import { fetchAppConfig } from './launchFetches';

/** For screens that need the newest configuration. `source` names the caller. The handler stays the same for one source. */
export function useReFetchAppConfig(source = ''): { handleRefetchAppConfig: () => Promise<void> } {
  const handleRefetchAppConfig = useCallback(async () => {
    const { startRefetchingAppConfig, setAppConfig } = useAppConfigStore.getState();
    startRefetchingAppConfig();
    try {
      const appConfig = await fetchAppConfig();
      // An empty one would take the tabs away.
      if (appConfig && !isEmptyObject(appConfig)) setAppConfig(appConfig);
    } catch (error) {
      logError(error, { context: `Refetching AppConfig from: ${source}`, location: 'useAppConfigHooks' });
    }
  }, [source]);
  return { handleRefetchAppConfig };
}
