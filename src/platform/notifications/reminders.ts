// Importing the package whole would start a registration of its own.
import { cancelAllScheduledNotificationsAsync } from 'expo-notifications/build/cancelAllScheduledNotificationsAsync';
import { cancelScheduledNotificationAsync } from 'expo-notifications/build/cancelScheduledNotificationAsync';
import { dismissAllNotificationsAsync } from 'expo-notifications/build/dismissAllNotificationsAsync';
import { dismissNotificationAsync } from 'expo-notifications/build/dismissNotificationAsync';
import { getAllScheduledNotificationsAsync } from 'expo-notifications/build/getAllScheduledNotificationsAsync';
import { AndroidImportance } from 'expo-notifications/build/NotificationChannelManager.types';
import { requestPermissionsAsync } from 'expo-notifications/build/NotificationPermissions';
import { IosAuthorizationStatus } from 'expo-notifications/build/NotificationPermissions.types';
import { SchedulableTriggerInputTypes } from 'expo-notifications/build/Notifications.types';
import { setNotificationHandler } from 'expo-notifications/build/NotificationsHandler';
import { scheduleNotificationAsync } from 'expo-notifications/build/scheduleNotificationAsync';
import { setNotificationCategoryAsync } from 'expo-notifications/build/setNotificationCategoryAsync';
import { setNotificationChannelAsync } from 'expo-notifications/build/setNotificationChannelAsync';
import { Platform } from 'react-native';

import { isSentByServer, whenReminderIsPressed } from './notificationPresses';
import { keepPicture } from './reminderPicture';
import type { IReminder, IReminders } from './types';

/** Buttons belong to a category, which all reminders with the same buttons share. */
async function categoryOf(buttons: IReminder['buttons']): Promise<string | undefined> {
  if (buttons.length === 0) return undefined;
  const category = ['reminder', ...buttons.flatMap(({ id, title }) => [id, title])].join('_').replaceAll(/\W/g, '');
  await setNotificationCategoryAsync(
    category,
    buttons.map(({ id, title, opensApp }) => ({
      identifier: id,
      buttonTitle: title,
      options: { opensAppToForeground: opensApp },
    })),
  );
  return category;
}

async function schedule({ id, title, body, at, icon, buttons, data, channel }: IReminder): Promise<void> {
  const { id: channelId, ...settings } = channel;
  if (Platform.OS === 'android') {
    await setNotificationChannelAsync(channelId, {
      ...settings,
      importance: AndroidImportance.HIGH,
      enableVibrate: true,
    });
  }
  const categoryIdentifier = await categoryOf(buttons);
  const scheduleWith = (image?: string) =>
    scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data, categoryIdentifier, sound: 'default', priority: 'high', ...(image && { image }) },
      trigger: { type: SchedulableTriggerInputTypes.DATE, date: at, channelId },
    });

  // The reminder matters more than a picture that can't be had, or that the phone refuses.
  if (icon)
    await keepPicture(icon)
      .then(scheduleWith)
      .catch(() => scheduleWith());
  else await scheduleWith();
}

export const reminders: IReminders = {
  async askPermission() {
    const { status, ios } = await requestPermissionsAsync();
    if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'provisional';
    return status === 'granted' ? 'authorized' : status;
  },
  schedule,
  scheduledIds: async () => (await getAllScheduledNotificationsAsync()).map(({ identifier }) => identifier),
  async cancel(id) {
    await Promise.all([cancelScheduledNotificationAsync(id), dismissNotificationAsync(id)]);
  },
  async cancelAll() {
    await Promise.all([cancelAllScheduledNotificationsAsync(), dismissAllNotificationsAsync()]);
  },
  showWhileAppIsOpen: () =>
    setNotificationHandler({
      async handleNotification({ request }) {
        const isOurs = !isSentByServer(request);
        return { shouldShowBanner: isOurs, shouldShowList: isOurs, shouldPlaySound: isOurs, shouldSetBadge: false };
      },
    }),
  whenPressed: whenReminderIsPressed,
};
