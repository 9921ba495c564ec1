import { isEqual, pick } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { postResource } from '@/core/http';

import { useUserAttributesStore } from '../attribution';
import { checkIsLoggedIn, useRawUserStore } from '../user';

const store = useUserAttributesStore;

/** What the back end is told, and whose phone it is. */
const readAttributes = () => ({
  ...pick(store.getState(), ['params', 'fcmToken', 'deviceInfo']),
  customer: useRawUserStore.getState().user.id,
});

async function post({ params, fcmToken, deviceInfo }: ReturnType<typeof readAttributes>): Promise<boolean> {
  try {
    const { isError } = await postResource(API_URL.USER_DATA, { ...params, fcm: fcmToken, deviceInfo });
    return !isError;
  } catch (error) {
    logError(error, { context: 'syncUserAttributes' });
    return false;
  }
}

let isRunning = false;

/** Tells the back end what it doesn't know yet of a logged-in customer's phone. After a failure the next call tries again. */
export async function syncUserAttributes(): Promise<void> {
  // Whoever sends looks at the end whether there is more.
  if (isRunning) return;
  isRunning = true;
  while (checkIsLoggedIn() && !store.getState().isParamSynced) {
    const sent = readAttributes();
    const isSent = await post(sent);
    if (!isEqual(sent, readAttributes())) continue;
    if (!isSent) break;
    store.setState({ isParamSynced: true });
  }
  isRunning = false;
}
