import { createCallList } from '../../stand-in';

const { operation, takeCalls } = createCallList();

/** Stand-in for Firebase Analytics. */
export const firebaseAnalytics = {
  logEvent: operation<[name: string, parameters: Readonly<Record<string, unknown>>]>('logEvent'),
  /** Goes with every later event. */
  setUserProperty: operation<[name: string, value: string]>('setUserProperty'),
  takeCalls,
};
