import * as Application from 'expo-application';
import { Platform } from 'react-native';

import { bundleIdFor } from './bundleId';
import { RELEASE } from './release';

/** The installed app's identifier, which tells brand and environment. */
export function getBundleId(): string {
  if (Platform.OS !== 'web') return Application.applicationId ?? '';
  return bundleIdFor(process.env.EXPO_PUBLIC_BRAND, process.env.EXPO_PUBLIC_ENV);
}

// A browser has no native version.
export const getVersion = (): string => Application.nativeApplicationVersion ?? RELEASE.version;
export const getBuildNumber = (): string => Application.nativeBuildVersion ?? String(RELEASE.build);
/** "android" or "ios"; a browser passes for Android, which the back end knows. */
export const getPlatformName = (): string => (Platform.OS === 'web' ? 'android' : Platform.OS);
export const getSystemVersion = (): string => String(Platform.Version ?? '');
export { getUniqueId } from './uniqueId';
