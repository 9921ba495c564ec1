export { createNotificationChannel } from './notificationChannel';
export { reminders } from './reminders';
export type { INotificationChannel, IReminder } from './types';
