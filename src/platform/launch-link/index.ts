import { Linking } from 'react-native';

/** The link that opened the app, be it from a message; null when its icon did. */
export const getLaunchLink = async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null;
