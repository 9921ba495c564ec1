import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { reminders } from '@/platform/notifications';
import { whenCustomerLeaves } from '@/session/customer';
import { forgetReminders } from '@/utils/habitNotifications';

/** Called at start. Reminders tell of a treatment, and the next customer gets their own the same day. */
export function startHabitReminders(): Promise<void> {
  whenCustomerLeaves(forgetReminders);
  whenCustomerLeaves(() => ProtectedStorageAsync.removeItem(LOCAL_STORAGE_KEYS.GET_USER_CONFIG));
  reminders.showWhileAppIsOpen();
  return reminders.restoreButtons();
}
