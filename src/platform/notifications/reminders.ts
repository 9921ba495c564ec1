/*
 * Schedules the app's own notifications on a phone, and lists, cancels and shows them. `schedule`
 * prepares the Android channel and the button category first, then fetches the picture, and only
 * then hands over the notification. The buttons also travel in its data, from which
 * `restoreButtons` can register their categories again. Scheduling, listing and cancelling reject
 * when their time runs out; asking for permission has no limit, as it may wait for a person.
 */
import { uniqBy, withTimeout } from 'es-toolkit';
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

import { isSentByServer, noticePresses, whenReminderIsPressed } from './notificationPresses';
import { keepPicture } from './reminderPicture';
import type { IReminder, IReminders } from './types';

/** Milliseconds. Now and then a phone never answers, and a log-out or the next reminder waits for it. */
const PATIENCE = 2000;
/** The same, with the picture's download. */
const PATIENCE_WITH_SCHEDULING = 15_000;

/** Buttons belong to a category, which all reminders with the same buttons share. */
async function categoryOf(buttons: IReminder['buttons']): Promise<string | undefined> {
  if (buttons.length === 0) return undefined;
  // Equal ids and titles give an equal name: one button "done" with the title "Done!" becomes
  // "reminder_done_Done", since `\W` matches the exclamation mark but not the underscores.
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
    // The trigger below names this channel by its id, so the channel is set up first.
    await setNotificationChannelAsync(channelId, {
      ...settings,
      importance: AndroidImportance.HIGH,
      enableVibrate: true,
    });
  }
  const categoryIdentifier = await categoryOf(buttons);
  // May run twice for one reminder. Both attempts carry the same identifier, so they can't end up
  // as two reminders.
  const scheduleWith = (image?: string) =>
    scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        data: { ...data, buttons },
        categoryIdentifier,
        sound: 'default',
        priority: 'high',
        ...(image && { image }),
      },
      trigger: { type: SchedulableTriggerInputTypes.DATE, date: at, channelId },
    });

  // The reminder matters more than a picture that can't be had, or that the phone refuses.
  if (icon)
    await keepPicture(icon)
      .then(scheduleWith)
      .catch(() => scheduleWith());
  else await scheduleWith();
}

async function restoreButtons(): Promise<void> {
  if (Platform.OS !== 'ios') return;
  // One reminder of each category is enough. Those without buttons share an undefined category,
  // and `categoryOf` returns at once for them.
  const waiting = uniqBy(await getAllScheduledNotificationsAsync(), ({ content }) => content.categoryIdentifier);
  // One after another: the phone would forget one of two that come at once.
  for (const { content } of waiting) await categoryOf((content.data?.buttons ?? []) as IReminder['buttons']);
}

export const reminders: IReminders = {
  async askPermission() {
    const { status, ios } = await requestPermissionsAsync();
    // Looked at before the general status, so that a provisional permission is told as such
    // whatever that says.
    if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'provisional';
    return status === 'granted' ? 'authorized' : status;
  },
  // The picture's download gives up after 10,000 of these 15,000 milliseconds, which leaves up to
  // 5,000 for the rest, the attempt without a picture included.
  schedule: (reminder) => withTimeout(() => schedule(reminder), PATIENCE_WITH_SCHEDULING),
  scheduledIds: async () =>
    (await withTimeout(getAllScheduledNotificationsAsync, PATIENCE)).map(({ identifier }) => identifier),
  async cancel(id) {
    // The reminder may still be waiting or be on show already, so both are dealt with, side by
    // side. A failure of either rejects the whole.
    await withTimeout(
      () => Promise.all([cancelScheduledNotificationAsync(id), dismissNotificationAsync(id)]),
      PATIENCE,
    );
  },
  async cancelAll() {
    await withTimeout(
      () => Promise.all([cancelAllScheduledNotificationsAsync(), dismissAllNotificationsAsync()]),
      PATIENCE,
    );
  },
  showWhileAppIsOpen: () =>
    setNotificationHandler({
      async handleNotification({ request }) {
        // A message from the server gets false throughout and isn't shown by this handler; a
        // reminder gets its banner, list entry and sound. Neither touches the badge.
        const isOurs = !isSentByServer(request);
        return { shouldShowBanner: isOurs, shouldShowList: isOurs, shouldPlaySound: isOurs, shouldSetBadge: false };
      },
    }),
  restoreButtons,
  whenPressed: whenReminderIsPressed,
  noticePresses,
};
