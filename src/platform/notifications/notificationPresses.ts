import { noop } from 'es-toolkit';
// Importing the package whole would start a registration of its own.
import { dismissNotificationAsync } from 'expo-notifications/build/dismissNotificationAsync';
import type { NotificationRequest, NotificationResponse } from 'expo-notifications/build/Notifications.types';
import {
  addNotificationResponseReceivedListener,
  DEFAULT_ACTION_IDENTIFIER,
  getLastNotificationResponse,
} from 'expo-notifications/build/NotificationsEmitter';

import type { INotificationPress } from './types';

export const isSentByServer = ({ trigger }: NotificationRequest): boolean =>
  !!trigger && 'type' in trigger && trigger.type === 'push';

/** One that opened the app may come in both ways, and again whenever somebody begins to listen. */
let lastHeard: string | undefined;

export function whenReminderIsPressed(listener: (press: INotificationPress) => void): () => void {
  function hear({ notification, actionIdentifier }: NotificationResponse): void {
    const { date, request } = notification;
    const press = [request.identifier, date, actionIdentifier].join();
    if (press === lastHeard) return;
    lastHeard = press;
    if (isSentByServer(request)) return;
    const button = actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? 'default' : actionIdentifier;
    // Android leaves a notification standing when one of its buttons is pressed.
    if (actionIdentifier !== DEFAULT_ACTION_IDENTIFIER) dismissNotificationAsync(request.identifier).catch(noop);
    listener({ title: request.content.title ?? '', button });
  }

  const earlier = getLastNotificationResponse();
  if (earlier) hear(earlier);
  const subscription = addNotificationResponseReceivedListener(hear);
  return () => subscription.remove();
}

export function noticePresses(listener: () => void): () => void {
  const subscription = addNotificationResponseReceivedListener(listener);
  return () => subscription.remove();
}
