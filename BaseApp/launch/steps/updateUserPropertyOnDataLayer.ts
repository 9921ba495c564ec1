import { isPlainObject } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { type IAnalyticsUser, pushWithoutAttribution } from '@/utils/analytics';

function readUser(text: string): IAnalyticsUser {
  // Nobody has been here yet.
  if (!text) return {};
  try {
    const user: unknown = JSON.parse(text);
    return isPlainObject(user) ? user : {};
  } catch {
    // The parser's own message quotes the text.
    const error = new Error('The stored user is not JSON.');
    logError(error, { context: 'Failed to Parse User Property from Local' });
    return {};
  }
}

/** Lets the first events know a guest. A logged-in customer is pushed once the back end has confirmed the login. */
export async function updateUserPropertyOnDataLayer(): Promise<void> {
  const user = readUser(await ProtectedStorageAsync.getItem(ProtectedStorageAsync.keys.USER_DETAILS));
  if (user.isLoggedIn !== true) pushWithoutAttribution({ user });
}
