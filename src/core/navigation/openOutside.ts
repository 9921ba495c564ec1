import { Linking } from 'react-native';

import { logError } from '../errors/logError';

/** Hands an address to the app of the phone that can open it, if there is one. */
export function openOutside(link: string): void {
  Linking.openURL(link).catch((error: unknown) => logError(error, { context: 'openOutside' }));
}
