import { countsSteps } from '@/config/phoneFeatures';
import { logError } from '@/core/errors/logError';
import { hasHealthStore } from '@/platform/health-sync';
import { watchCustomer } from '@/session/customer';

import { rook } from './useRookSDK';

export const NOT_AVAILABLE = "Step tracking isn't available on this phone.";

/** Elsewhere a connection would bring nothing. */
export const canTrackSteps = (): boolean => hasHealthStore() && countsSteps();

export function reportHealthFailure(error: unknown, step: string): void {
  rook.handleRookError(error, step);
  logError(error, { context: `Health data: ${step}` });
}

/** Connects the customer and sends their steps. Never rejects; resolves to whether it got to its end. */
export async function syncSteps(patientId: string, { canRead }: { canRead: boolean }): Promise<boolean> {
  const isSameCustomer = watchCustomer();
  let step = 'connect';
  try {
    const isConnected = await rook.isRookUserIdPresent(patientId);
    if (!isConnected && isSameCustomer()) await rook.updateUserID(patientId);
    if (!canRead || !isSameCustomer()) return false;
    step = 'steps';
    await rook.getTodaySteps();
    if (!isSameCustomer()) return false;
    step = 'background sync';
    await rook.enableBackgroundSyncForConnectedUser();
    return true;
  } catch (error) {
    if (isSameCustomer()) reportHealthFailure(error, step);
    return false;
  }
}
