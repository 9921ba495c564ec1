import { noop } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { healthService, useHealthSetup } from '@/platform/health-sync';

/** Tells the back end, where support looks when a customer's steps are missing. */
function handleRookError(error: unknown, step: string): void {
  const message = error instanceof Error ? error.message : String(error);
  // Whoever calls this logs the error itself.
  postResource(API_URL.LOG_ROOK_ERROR, { message, step }).catch(noop);
}

/** What the app asks of the health-data service. */
export const rook = {
  updateUserID: (id: string) => healthService.connect(id),
  /** Another customer's id doesn't count. */
  isRookUserIdPresent: async (id: string) => (await healthService.connectedId()) === id,
  getTodaySteps: () => healthService.syncTodaySteps(),
  enableBackgroundSyncForConnectedUser: () => healthService.enableBackgroundSync(),
  handleRookError,
};

export function useRookSDK() {
  const { isConfigured, canRead } = useHealthSetup();
  return [{ isRookConfigurationReady: isConfigured, isRookVariableReady: canRead }, rook] as const;
}
