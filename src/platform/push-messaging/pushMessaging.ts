// Importing the package whole would start a registration of its own.
import { getDevicePushTokenAsync } from 'expo-notifications/build/getDevicePushTokenAsync';
import { addPushTokenListener } from 'expo-notifications/build/TokenEmitter';
import { Platform } from 'react-native';

import type { IPushMessaging } from './types';

/** An iPhone's is Apple's, which is of no use to those who send through Firebase, and which some networks withhold. */
const hasToken = () => Platform.OS === 'android';
const textOf = (token: unknown) => (hasToken() && typeof token === 'string' && token ? token : null);

export const pushMessaging: IPushMessaging = {
  getToken: async () => (hasToken() ? textOf((await getDevicePushTokenAsync()).data) : null),
  onTokenRefresh(listener) {
    const subscription = addPushTokenListener(({ data }) => {
      const token = textOf(data);
      if (token) listener(token);
    });
    return () => subscription.remove();
  },
};
