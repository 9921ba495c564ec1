import { delay } from 'es-toolkit';

import { getTokens } from '@/core/storage/identifiers';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { hasHappenedWithin, noteTime } from '@/core/storage/storedTimes';
import { restart } from '@/platform/app';

import { resetCustomer } from '../customer';

const ENDED_AT = 'refused_login_ended_at';
const MINUTE = 60_000;
const PATIENCE_WITH_CLEAN_UPS = 3000;

/**
 * Whether a launch that the back end refused may go better without the stored login. Where there is none, or such a
 * start has only just failed, another one would end the same way, for ever.
 */
export async function canStartWithoutLogin(): Promise<boolean> {
  const { jwtToken, refreshToken } = await getTokens();
  return Boolean(jwtToken || refreshToken) && !(await hasHappenedWithin(ENDED_AT, MINUTE));
}

/** What a customer may have paid for. They name whose they are, and wait for that login. */
const KEPT = [LOCAL_STORAGE_KEYS.OPEN_PAYMENTS, LOCAL_STORAGE_KEYS.UNTOLD_BOOKINGS];

/** The app begins as for a new customer. */
export async function restartWithoutLogin(): Promise<void> {
  await Promise.race([resetCustomer(), delay(PATIENCE_WITH_CLEAN_UPS)]);
  const kept = KEPT.map((key) => [key, MMKVStorage.getString(key)] as const);
  await ProtectedStorageAsync.clearAll();
  for (const [key, text] of kept) if (text !== null) MMKVStorage.set(key, text);
  await noteTime(ENDED_AT);
  await restart();
}
