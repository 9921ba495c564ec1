// Importing the package whole would start a registration of its own.
import { getDevicePushTokenAsync } from 'expo-notifications/build/getDevicePushTokenAsync';
import { addPushTokenListener } from 'expo-notifications/build/TokenEmitter';
import { Platform } from 'react-native';

import type { IPushMessaging } from './types';

/** On an iPhone it is Apple's token, which is of no use to those who send through Firebase. */
const textOf = (token: unknown) => (Platform.OS === 'android' && typeof token === 'string' && token ? token : null);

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
