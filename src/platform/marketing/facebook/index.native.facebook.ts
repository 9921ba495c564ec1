/*
 * Passes the app's settings to the Facebook SDK, of which only `Settings` is opened here.
 * `configure` goes through the fields one by one and makes no call for a field that is left out.
 */
import type { facebook as standIn } from '.';
import { openKit } from '../../kit';

const { tell } = openKit(
  () => (require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next')).Settings,
);

export const facebook: Omit<typeof standIn, 'settings'> = {
  initialise: () => tell((kit) => kit.initializeSDK()),
  configure(settings) {
    const { appId, appName } = settings;
    const { isAutoLogAppEventsEnabled: logs, isAdvertiserIdCollectionEnabled: collects } = settings;
    const { isAdvertiserTrackingEnabled: tracks } = settings;
    if (appId) tell((kit) => kit.setAppID(appId));
    if (appName) tell((kit) => kit.setAppName(appName));
    // A false has to reach the kit too, so the switches are compared with undefined.
    if (logs !== undefined) tell((kit) => kit.setAutoLogAppEventsEnabled(logs));
    if (collects !== undefined) tell((kit) => kit.setAdvertiserIDCollectionEnabled(collects));
    if (tracks !== undefined) tell((kit) => kit.setAdvertiserTrackingEnabled(tracks));
  },
};
