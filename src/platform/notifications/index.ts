export { createNotificationChannel } from './notificationChannel';
export type { INotificationChannel } from './types';
