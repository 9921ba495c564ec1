import { logError } from '@/core/errors/logError';
import { tracking } from '@/platform/marketing/tracking';

/** The advertising id; null when the customer doesn't want to be recognised by it. */
export async function handleAdId(): Promise<string | null> {
  try {
    await tracking.requestPermission();
    const { id, isAdTrackingLimited } = await tracking.getAdvertisingInfo();
    return isAdTrackingLimited ? null : id;
  } catch (error) {
    const location = 'BaseApp/utils/handleAdId';
    logError(error, { context: 'handleAdId', location, source: location });
    return null;
  }
}
