// Importing the package whole would start a registration of its own.
import { getDevicePushTokenAsync } from 'expo-notifications/build/getDevicePushTokenAsync';
import { addPushTokenListener } from 'expo-notifications/build/TokenEmitter';

import type { IPushMessaging } from './types';

const textOf = (token: unknown) => (typeof token === 'string' && token ? token : null);

export const pushMessaging: IPushMessaging = {
  getToken: async () => textOf((await getDevicePushTokenAsync()).data),
  onTokenRefresh(listener) {
    const subscription = addPushTokenListener(({ data }) => {
      const token = textOf(data);
      if (token) listener(token);
    });
    return () => subscription.remove();
  },
};
