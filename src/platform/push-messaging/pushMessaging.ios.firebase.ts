import { openKit } from '../kit';
import type { IPushMessaging } from './types';

const { tell, ask } = openKit(() => {
  const kit = require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
  return { kit, service: kit.getMessaging() };
});

export const pushMessaging: IPushMessaging = {
  getToken: () =>
    ask(async ({ kit, service }) => {
      if (!kit.isDeviceRegisteredForRemoteMessages(service)) await kit.registerDeviceForRemoteMessages(service);
      return (await kit.getToken(service)) || null;
    }),
  onTokenRefresh(listener) {
    let stop: (() => void) | undefined;
    tell(({ kit, service }) => (stop = kit.onTokenRefresh(service, listener)));
    return () => stop?.();
  },
};
