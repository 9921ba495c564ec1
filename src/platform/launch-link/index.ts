import { Linking } from 'react-native';

import { cleverTap } from '../marketing/clevertap';

/** The link that opened the app, be it from a message; null when its icon did. */
export const getLaunchLink = async (): Promise<string | null> =>
  (await Linking.getInitialURL()) || (await cleverTap.getLaunchLink());
