import { Networking, Platform } from 'react-native';

/** Android's web views share one jar with the app's requests. An iPhone's can't be reached: see `holdsLogin`. */
export async function clearCookies(): Promise<void> {
  if (Platform.OS === 'android') await new Promise((done) => Networking.clearCookies(done));
}
