import type { NotificationResponse } from 'expo-notifications/build/Notifications.types';
// Importing the package whole would start a registration of its own.
import {
  addNotificationResponseReceivedListener,
  DEFAULT_ACTION_IDENTIFIER,
  getLastNotificationResponse,
} from 'expo-notifications/build/NotificationsEmitter';

import type { INotificationPress } from './types';

/** One that opened the app may come in both ways, and again whenever somebody begins to listen. */
let lastHeard: string | undefined;

export function whenReminderIsPressed(listener: (press: INotificationPress) => void): () => void {
  function hear({ notification, actionIdentifier }: NotificationResponse): void {
    const { date, request } = notification;
    const press = [request.identifier, date, actionIdentifier].join();
    if (press === lastHeard) return;
    lastHeard = press;
    const isSentByServer = request.trigger && 'type' in request.trigger && request.trigger.type === 'push';
    if (isSentByServer) return;
    const button = actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? 'default' : actionIdentifier;
    listener({ title: request.content.title ?? '', button });
  }

  const earlier = getLastNotificationResponse();
  if (earlier) hear(earlier);
  const subscription = addNotificationResponseReceivedListener(hear);
  return () => subscription.remove();
}
