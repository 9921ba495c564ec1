/*
 * Collects facts about the phone and the installation into one flat record. READINGS maps each
 * name to a function that reads a single fact, at once or through a promise. readDeviceInfo runs
 * the requested ones side by side, each inside attempt, which turns a failure into null. The keys
 * of READINGS also make up the DeviceInfo type and the default list, so a reading added there
 * appears in both.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { PixelRatio, Platform } from 'react-native';

import { getBuildNumber, getBundleId, getUniqueId, getVersion } from '../device';

type Reading = string | number | boolean | null | undefined;

const unknown = () => null;
const isBrowser = Platform.OS === 'web';

/** Each asks the system by itself, and some systems refuse some of them. What no kit of ours can tell is unknown. */
const READINGS = {
  // Wrapped in a function, like the property reads below, so that it runs, and may throw, inside
  // attempt and not while this module loads.
  androidId: () => Application.getAndroidId(),
  apiLevel: () => Device.platformApiLevel,
  baseOs: unknown,
  buildId: () => Device.osInternalBuildId,
  brand: () => Device.brand,
  buildNumber: getBuildNumber,
  bundleId: getBundleId,
  device: () => Device.designName,
  deviceId: () => Device.modelId,
  // Looks up the enum's name for the kit's number; a null type has no name and is passed on.
  deviceType: () => Device.deviceType && Device.DeviceType[Device.deviceType],
  deviceName: () => Device.deviceName,
  deviceToken: unknown,
  // In milliseconds since 1970. An invalid date gives NaN, which the ?? in attempt would let
  // through, so || makes it null here.
  firstInstallTime: async () => (await Application.getInstallationTimeAsync()).getTime() || null,
  fingerprint: () => Device.osBuildFingerprint,
  fontScale: () => PixelRatio.getFontScale(),
  freeDiskStorage: () => (isBrowser ? null : Paths.availableDiskSpace),
  installReferrer: () => Application.getInstallReferrerAsync(),
  instanceId: unknown,
  lastUpdateTime: async () => (await Application.getLastUpdateTimeAsync()).getTime() || null,
  macAddress: unknown,
  manufacturer: () => Device.manufacturer,
  maxMemory: () => Device.getMaxMemoryAsync(),
  model: () => Device.modelName,
  product: () => Device.productName,
  readableVersion: () => `${getVersion()}.${getBuildNumber()}`,
  systemName: () => Device.osName,
  systemVersion: () => Device.osVersion,
  totalDiskCapacity: () => (isBrowser ? null : Paths.totalDiskSpace),
  totalMemory: () => Device.totalMemory,
  uniqueId: getUniqueId,
  userAgent: () => Constants.getWebViewUserAgentAsync(),
  isEmulator: () => !Device.isDevice,
  isTablet: () => Device.deviceType === Device.DeviceType.TABLET,
  isLowRamDevice: () => Device.hasPlatformFeatureAsync('android.hardware.ram.low'),
  isDisplayZoomed: unknown,
} satisfies Record<string, () => Reading | Promise<Reading>>;

export type DeviceInfo = Record<keyof typeof READINGS, string | number | boolean | null>;

async function attempt(read: () => Reading | Promise<Reading>): Promise<string | number | boolean | null> {
  try {
    // The await has to stand inside the try, or a rejected promise would slip past the catch. Only
    // null and undefined become null: false, 0 and an empty text are kept.
    return (await read()) ?? null;
  } catch {
    return null;
  }
}

const ALL = Object.keys(READINGS) as (keyof DeviceInfo)[];

/** What the system tells of phone and installation. A reading that fails is null and spoils no other. */
export async function readDeviceInfo(names: readonly (keyof DeviceInfo)[] = ALL): Promise<Partial<DeviceInfo>> {
  // Since attempt turns failures into null, one bad reading can't reject the whole Promise.all.
  // Asking for ['brand'] gives a record with that key alone.
  return Object.fromEntries(await Promise.all(names.map(async (name) => [name, await attempt(READINGS[name])])));
}
