import { PermissionsAndroid, Platform } from 'react-native';

/** Android 12. From 13 on no notification shows without the permission; older versions know no such question. */
const FIRST_API_LEVEL = 31;

export async function requestNotificationPermission(): Promise<void> {
  if (Platform.OS !== 'android' || Platform.Version < FIRST_API_LEVEL) return;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (!(await PermissionsAndroid.check(permission))) await PermissionsAndroid.request(permission);
}
