import { notificationChannels } from '@/config/phoneFeatures';
import { createNotificationChannel } from '@/platform/notifications';

/** Called at start: a notification for a channel that isn't there doesn't show. */
export async function subscribeChannel(): Promise<void> {
  await Promise.all(notificationChannels().map(createNotificationChannel));
}
