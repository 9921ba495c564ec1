import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';
import { Platform } from 'react-native';

import type { INotificationChannel } from './types';

/** An urgent one that counts on the app's icon. Only Android sorts notifications into channels. */
export async function createNotificationChannel({ id, ...channel }: INotificationChannel): Promise<void> {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync(id, { ...channel, importance: AndroidImportance.MAX, showBadge: true });
}
