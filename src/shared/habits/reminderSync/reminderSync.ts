import { endOfDay } from 'date-fns/endOfDay';

import { API_URL } from '@/config/apiUrl';
import { nextMoment } from '@/core/answers';
import { logError } from '@/core/errors/logError';
import { number } from '@/core/shape';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { LOOK_UP } from '@/session/changes';
import { watchCustomer } from '@/session/customer';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';
import { userConfigData } from '@/utils/habitNotifications';
import { fetchAnswer } from '@/widgets/data';

/** Holds the end of the day on which the reminders were last brought into step. */
const MARKER = LOCAL_STORAGE_KEYS.GET_USER_CONFIG;

/** Of the latest news that the phone's reminders follow. What was asked for before would take them back. */
let followed = 0;

export const noteSavedReminder = (): void => void (followed = nextMoment());

/** Has the phone remind of what the back end has saved, and of nothing else. Resolves to whether it does. */
export async function syncReminders(): Promise<boolean> {
  try {
    const { data, askedAt } = await fetchAnswer(API_URL.GET_USER_HABIT_CONFIG, LOOK_UP);
    if (askedAt < followed) return await syncReminders();
    followed = askedAt;
    if (data) await userConfigData(data);
    return true;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    return false;
  }
}

/** Before a reminder is saved: the phone may end the app while the answer is still out. */
export const syncAtNextVisit = () => ProtectedStorageAsync.removeItem(MARKER);

/** It outlasts the page, which any reload takes away. */
export async function syncRemindersOnceADay(): Promise<void> {
  const isStillTheirs = watchCustomer();
  try {
    const endOfToday = endOfDay(Date.now()).getTime();
    const { expiryTime } = await readStoredRecord(MARKER);
    // Any other day is over, or was noted before the clock was set back.
    if (number(expiryTime) === endOfToday || !isStillTheirs()) return;
    const isInStep = await syncReminders();
    if (isInStep && isStillTheirs())
      await ProtectedStorageAsync.setItem(MARKER, JSON.stringify({ expiryTime: endOfToday }));
  } catch (error) {
    logError(error, { context: 'syncRemindersOnceADay' });
  }
}
