// Importing the package whole would start a registration of its own.
import { getLastNotificationResponse } from 'expo-notifications/build/NotificationsEmitter';
import { Linking } from 'react-native';

import type { getLaunchLink as ofOtherPhones } from '.';

/** An iPhone tells it only with the press, and CleverTap's kit looks for it where an app with scenes has nothing. */
function linkOfPressedMessage(): string | null {
  const trigger = getLastNotificationResponse()?.notification.request.trigger;
  const link = trigger && 'payload' in trigger && trigger.payload?.wzrk_dl;
  return typeof link === 'string' && link ? link : null;
}

export const getLaunchLink: typeof ofOtherPhones = async () =>
  (await Linking.getInitialURL()) || linkOfPressedMessage();
