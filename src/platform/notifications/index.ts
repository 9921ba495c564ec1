export { createNotificationChannel } from './notificationChannel';
export { whenReminderIsPressed } from './notificationPresses';
export type { INotificationChannel, INotificationPress } from './types';
