import type { IPushMessaging } from './types';

/** The app sends a browser no messages. */
export const pushMessaging: IPushMessaging = {
  getToken: () => Promise.resolve(null),
  onTokenRefresh: () => () => undefined,
};
