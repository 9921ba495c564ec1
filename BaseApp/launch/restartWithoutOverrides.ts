import { BRAND_CONFIG, BUILT_IN_CONFIG } from '@/config/brand';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { restart } from '@/platform/app';
import { answersAtBuiltInAddress } from '@/session/launch-fetches';

/**
 * For a launch that has failed, or whose host hasn't answered. Settings from the back end may name an address where
 * nobody answers, and better ones would be asked for there too. Resolves to whether the app begins again with those of
 * the build.
 */
export async function restartWithoutOverrides(): Promise<boolean> {
  const isMoved = BRAND_CONFIG.BASE_URL !== BUILT_IN_CONFIG.BASE_URL;
  if (!isMoved || !(await answersAtBuiltInAddress())) return false;
  await ProtectedStorageAsync.removeItem(ProtectedStorageAsync.keys.API_KEY_CONFIGS);
  await restart();
  return true;
}
