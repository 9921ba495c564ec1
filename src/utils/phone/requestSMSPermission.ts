import { PermissionsAndroid, Platform } from 'react-native';

import { readsMessages } from '@/config/phoneFeatures';
import { logError } from '@/core/errors/logError';

/** For one-time passwords. Only Android lets an app read messages. */
export async function requestSMSPermission(): Promise<void> {
  if (Platform.OS !== 'android' || !readsMessages()) return;
  const { READ_SMS } = PermissionsAndroid.PERMISSIONS;
  try {
    if (await PermissionsAndroid.check(READ_SMS)) return;
    await PermissionsAndroid.request(READ_SMS, {
      title: 'Read SMS Permission',
      message: 'This app needs permission to read SMS messages.',
      buttonNegative: 'Cancel',
      buttonPositive: 'OK',
    });
  } catch (error) {
    logError(error, { context: 'requestSMSPermission' });
  }
}
