import { endOfDay } from 'date-fns/endOfDay';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { number } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { watchCustomer } from '@/session/customer';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';
import { userConfigData } from '@/utils/habitNotifications';
import { fetchAnswer } from '@/widgets/data';

/** Holds the end of the day on which the reminders were last asked for. */
const MARKER = LOCAL_STORAGE_KEYS.GET_USER_CONFIG;

async function getUserConfig(): Promise<unknown> {
  try {
    return (await fetchAnswer(API_URL.GET_USER_HABIT_CONFIG, {})).data;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    // So the next load asks anew.
    await ProtectedStorageAsync.removeItem(MARKER);
    return undefined;
  }
}

/** Fetches the customer's reminders and schedules them, once a day. It outlasts the page, which any reload takes away. */
export async function syncRemindersOnceADay(): Promise<void> {
  const isStillTheirs = watchCustomer();
  try {
    const endOfToday = endOfDay(Date.now()).getTime();
    const { expiryTime } = await readStoredRecord(MARKER);
    // Any other day is over, or was noted before the clock was set back.
    if (number(expiryTime) === endOfToday || !isStillTheirs()) return;
    await ProtectedStorageAsync.setItem(MARKER, JSON.stringify({ expiryTime: endOfToday }));
    const userConfig = await getUserConfig();
    if (userConfig) await userConfigData(userConfig);
  } catch (error) {
    logError(error, { context: 'syncRemindersOnceADay' });
  }
}
