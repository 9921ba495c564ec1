export { createNotificationChannel } from './notificationChannel';
export { reminders } from './reminders';
export { requestNotificationPermission } from './requestNotificationPermission';
export type { INotificationChannel, INotificationPress, IReminder } from './types';
