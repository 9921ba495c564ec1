import {
  getAdvertisingIdAsync,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';

/** "unavailable" where the system leaves the question out. */
export type TrackingPermission = 'authorized' | 'denied' | 'unavailable';

export interface IAdvertisingInfo {
  id: string | null;
  isAdTrackingLimited: boolean;
}

/** Whether the customer may be recognised across the apps of others. */
export const tracking = {
  /** Asks once per installation; from then on it tells the answer. */
  async requestPermission(): Promise<TrackingPermission> {
    if (Platform.OS !== 'ios') return 'unavailable';
    const { granted } = await requestTrackingPermissionsAsync();
    return granted ? 'authorized' : 'denied';
  },

  /** Tells the answer without asking. */
  async getPermission(): Promise<TrackingPermission | 'not-determined'> {
    if (Platform.OS !== 'ios') return 'unavailable';
    const { granted, canAskAgain } = await getTrackingPermissionsAsync();
    if (granted) return 'authorized';
    return canAskAgain ? 'not-determined' : 'denied';
  },

  /** A browser has no advertising id. */
  async getAdvertisingInfo(): Promise<IAdvertisingInfo> {
    const id = Platform.OS === 'web' ? null : await getAdvertisingIdAsync();
    return { id, isAdTrackingLimited: id === null };
  },
};
