export { createNotificationChannel } from './notificationChannel';
export { reminders } from './reminders';
export type { INotificationChannel, INotificationPress, IReminder } from './types';
