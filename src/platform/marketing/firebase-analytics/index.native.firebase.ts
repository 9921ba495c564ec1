/*
 * Passes events and user properties to Firebase Analytics, whose functions take the analytics
 * instance first; it is fetched anew within each call.
 */
import type { firebaseAnalytics as standIn } from '.';
import { openKit } from '../../kit';

const { tell } = openKit(
  () => require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics'),
);

export const firebaseAnalytics: Omit<typeof standIn, 'takeCalls'> = {
  logEvent: (name, parameters) => tell((kit) => kit.logEvent(kit.getAnalytics(), name, parameters)),
  setUserProperty: (name, value) => tell((kit) => kit.setUserProperty(kit.getAnalytics(), name, value)),
};
