import { useEffect } from 'react';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';

import { type IAppUtilities, useAppUtilities } from './AppUtilitiesContext';
import { type IPDPConfig, pdpConfig as readConfig } from './pdpConfig';

let isInFlight = false;

async function load(setUtilities: IAppUtilities['actions']['handleSetUtilities']): Promise<void> {
  if (isInFlight) return;
  isInFlight = true;
  try {
    const pdpConfig = readConfig((await fetchResource(API_URL.PDP_CONFIG_STATIC)).data);
    if (pdpConfig) setUtilities((utilities) => ({ ...utilities, pdpConfig }));
  } catch (error) {
    logError(error, { context: 'usePDPConfig' });
  } finally {
    isInFlight = false;
  }
}

/** Loaded when it is first needed and kept for the run; null until then. After a failure the next view to show asks again. */
export function usePDPConfig(): IPDPConfig | null {
  const { pdpConfig, actions } = useAppUtilities();
  const { handleSetUtilities } = actions;
  useEffect(() => {
    if (!pdpConfig) void load(handleSetUtilities);
  }, [pdpConfig, handleSetUtilities]);
  return pdpConfig;
}
