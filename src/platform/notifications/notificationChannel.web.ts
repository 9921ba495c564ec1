import type { INotificationChannel } from './types';

/** The app shows no notifications in a browser. */
export const createNotificationChannel = async (_channel: INotificationChannel): Promise<void> => undefined;
