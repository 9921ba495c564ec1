import { useAppConfigStore } from '@/config/appConfig';

const calls = new Map<string, { count: number; timestamp: number }>();

/**
 * Counts calls of one address that follow each other closely, where the back end asks for it. False for one too many:
 * some screen is calling in a loop.
 */
export function passesLoopGuard(url: string, method: string): boolean {
  const settings = useAppConfigStore.getState().appConfig?.axiosConfig;
  if (settings?.shouldBlockCallsUnderThreshold !== true) return true;

  const key = `${url}-${method}`;
  const now = Date.now();
  const last = calls.get(key);
  const earlier = last && now - last.timestamp <= (settings.timeThreshold || 500) ? last.count : 0;
  if (earlier >= (settings.countThreshold || 5)) return false;
  calls.set(key, { count: earlier + 1, timestamp: now });
  return true;
}
