import { Linking, Platform } from 'react-native';

import { cleverTap } from '../marketing/clevertap';

/** The link that opened the app, be it from a message; null when its icon did. */
export async function getLaunchLink(): Promise<string | null> {
  const link = (await Linking.getInitialURL()) ?? null;
  // Android tells the link of a message too, while the service there still names that of an earlier opening.
  return link || Platform.OS !== 'ios' ? link : cleverTap.getLaunchLink();
}
