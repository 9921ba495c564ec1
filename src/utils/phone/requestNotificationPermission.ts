import { PermissionsAndroid, Platform } from 'react-native';

import { logError } from '@/core/errors/logError';

/** Android 12. */
const FIRST_API_LEVEL = 31;

/** Whatever the customer says, callers go on. */
export async function requestNotificationPermission(): Promise<true> {
  if (Platform.OS !== 'android' || Platform.Version < FIRST_API_LEVEL) return true;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  try {
    if (!(await PermissionsAndroid.check(permission))) await PermissionsAndroid.request(permission);
  } catch (error) {
    logError(error);
  }
  return true;
}
