import { range } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { habitReminderEntry } from '@/utils/habitNotifications';

import type { Day, Reminder, Task } from './days.ts';

type Entry = Sent<typeof habitReminderEntry> & { timeStamp: number };

const DAY = 86_400_000;
const DAYS_AHEAD = 7;

/** The next seven. Their ids count from the next one, so that a new time replaces them all. */
export function reminderEntries(task: Task, { isActive, at }: Reminder): Entry[] {
  const next = at.getTime() + DAY * (Math.floor((Date.now() - at.getTime()) / DAY) + 1);
  return range(DAYS_AHEAD).map((days) => ({
    notificationId: `habit-${task.id}-${days}`,
    active: isActive,
    title: task.title,
    subTitle: task.description,
    timeStamp: next + days * DAY,
  }));
}

/** By date and task. */
export function reminderConfig(day: Day): Record<string, Record<string, Entry>> {
  const config: Record<string, Record<string, Entry>> = {};
  for (const task of day.tasks) {
    const reminder = day.reminders.get(task.id);
    for (const entry of reminder ? reminderEntries(task, reminder) : []) {
      (config[new Date(entry.timeStamp).toISOString().slice(0, 10)] ??= {})[task.id] = entry;
    }
  }
  return config;
}
