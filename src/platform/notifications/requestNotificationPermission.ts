/*
 * Asks for Android's notification permission where the system has such a question, and only if it
 * isn't granted yet. The caller isn't told the answer.
 */
import { PermissionsAndroid, Platform } from 'react-native';

/** Android 13. Older versions show notifications without a question. */
const FIRST_API_LEVEL = 33;

export async function requestNotificationPermission(): Promise<void> {
  if (Platform.OS !== 'android' || Platform.Version < FIRST_API_LEVEL) return;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (!(await PermissionsAndroid.check(permission))) await PermissionsAndroid.request(permission);
}
