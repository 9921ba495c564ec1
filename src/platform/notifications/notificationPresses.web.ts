import type { INotificationPress } from './types';

/** The app shows no notifications in a browser. */
export const whenReminderIsPressed = (_listener: (press: INotificationPress) => void) => (): void => undefined;
