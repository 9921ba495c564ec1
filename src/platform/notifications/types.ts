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
