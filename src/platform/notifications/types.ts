export interface INotificationChannel {
  id: string;
  name: string;
  description: string;
  /** File name of one of the app's own sounds; without it the phone's. */
  sound?: string;
}

export interface INotificationPress {
  title: string;
  /** "default" for a press on the notification itself. */
  button: string;
}

export interface IReminder {
  id: string;
  title: string;
  body: string;
  /** In milliseconds since the epoch. */
  at: number;
  /** Address of the picture beside the text. */
  icon?: string;
  buttons: readonly { id: string; title: string; opensApp: boolean }[];
  /** Android plays the sound of a notification's channel. */
  channel: { id: string; name: string; sound: string; vibrationPattern: number[] };
  /** Travels with the notification. */
  data: Record<string, string>;
}

/** Notifications that the app schedules itself. */
export interface IReminders {
  askPermission: () => Promise<'authorized' | 'provisional' | 'denied' | 'undetermined'>;
  /** Takes the place of a scheduled one with its id. */
  schedule: (reminder: IReminder) => Promise<void>;
  scheduledIds: () => Promise<string[]>;
  /** Scheduled or shown. */
  cancel: (id: string) => Promise<void>;
  cancelAll: () => Promise<void>;
  /** Without this a reminder that falls due while the app is open is dropped. */
  showWhileAppIsOpen: () => void;
  /** For each start: an outside kit may have made the iPhone forget the buttons of reminders that wait. */
  restoreButtons: () => Promise<void>;
  /** Also hears the press that opened the app. The answer ends the listening. */
  whenPressed: (listener: (press: INotificationPress) => void) => () => void;
  /** Hears of each press while the app runs, and leaves it to whoever follows it. The answer ends the listening. */
  noticePresses: (listener: () => void) => () => void;
  /** Only a browser has it: what the checks do in place of the phone and its owner. */
  standIn?: {
    scheduled: () => IReminder[];
    setAllowed: (isAllowed: boolean) => void;
    press: (id: string, button?: string) => void;
  };
}
