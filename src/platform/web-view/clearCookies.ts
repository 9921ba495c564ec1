import { withTimeout } from 'es-toolkit';
import { Networking, Platform } from 'react-native';

/** Milliseconds. A log-out waits for it. */
const PATIENCE = 2000;

/** Android's web views share one jar with the app's requests. An iPhone's can't be reached: see `holdsLogin`. */
export async function clearCookies(): Promise<void> {
  if (Platform.OS !== 'android') return;
  await withTimeout(() => new Promise((done) => Networking.clearCookies(done)), PATIENCE);
}
