/*
 * Keeps reminders in memory for a page that shows none. Nothing falls due by itself: `at` is never
 * looked at here, and listeners hear something only when `standIn.press` is called. The schedule,
 * the listeners and the permission's answer belong to the module, so all callers share them.
 */
import type { INotificationPress, IReminder, IReminders } from './types';

const schedule = new Map<string, IReminder>();
const listeners = new Set<(press: INotificationPress) => void>();
let isAllowed = true;

function listen(listener: (press: INotificationPress) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The app shows no notifications in a browser. It keeps the schedule for as long as the page is open. */
export const reminders: IReminders = {
  askPermission: async () => (isAllowed ? 'authorized' : 'denied'),
  schedule: async (reminder) => void schedule.set(reminder.id, reminder),
  scheduledIds: async () => [...schedule.keys()],
  cancel: async (id) => void schedule.delete(id),
  cancelAll: async () => schedule.clear(),
  showWhileAppIsOpen: () => undefined,
  restoreButtons: () => Promise.resolve(),
  whenPressed: listen,
  noticePresses: listen,
  standIn: {
    scheduled: () => [...schedule.values()],
    setAllowed(answer) {
      isAllowed = answer;
    },
    press(id, button = 'default') {
      const reminder = schedule.get(id);
      if (!reminder) throw new Error(`No reminder "${id}" is scheduled.`);
      // Taken out before the listeners hear of it, so that one which schedules the same id in
      // reply keeps its new reminder.
      schedule.delete(id);
      for (const listener of listeners) listener({ title: reminder.title, button });
    },
  },
};
