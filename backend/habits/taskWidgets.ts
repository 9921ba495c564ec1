import type { Sent } from '@/core/shape';
import type { habitTaskCardListWidget } from '@/screens/habit-tasks/HabitTaskCardListWidget/shape';
import type { circularProgressHeader } from '@/shared/habits/CircularProgress/shape';
import type { habitTaskCardList } from '@/shared/habits/HabitTaskCardList/shape';

import type { Day } from './days.ts';
import { progressOf } from './days.ts';
import type { TaskKind } from './routines.ts';
import type { Visit } from './taskRecords.ts';
import { taskRecords } from './taskRecords.ts';

/** The list's own properties, for a page that picks its tasks. */
export const taskList = (day: Day, visit: Visit, kinds?: readonly TaskKind[]) =>
  ({
    taskListData: taskRecords(day, visit, { kinds }),
    bottomSheetTab: {
      heading: { title: 'Notifications are off', icon: `${visit.origin}/images/icons/close.svg` },
      showHorizontalLine: true,
      image: `${visit.origin}/images/icons/phone.svg`,
      text: 'We can remind you only if you <b>allow notifications</b>.',
      subText: 'You can change that in the settings of your phone.',
      buttonText: 'Open settings',
    },
  }) satisfies Sent<typeof habitTaskCardList>;

/** The properties of the heading with the ring. */
export function progressHeader(day: Day) {
  const { pendingTask, progressValue } = progressOf(day);
  return {
    text: 'Your tasks today',
    subText: `${pendingTask} tasks pending`,
    tasksCompletedText: 'All done for today',
    value: progressValue,
    unit: '%',
    showProgressIndicator: true,
  } satisfies Sent<typeof circularProgressHeader>;
}

/** The day's tasks for a habit page: the ring, a column and a carousel. */
export function taskWidgets(day: Day, visit: Visit) {
  if (day.tasks.length === 0) return [];
  const column = taskList(day, visit, ['option', 'plain', 'reward', 'countDown', 'video', 'cart', 'missed']);
  const carousel = { ...taskList(day, visit, ['questionnaire', 'upload']), isHorizontal: true };
  return [
    { type: 'PROGRESS_HEADER', identifier: 'task-progress', data: { props: progressHeader(day) } },
    { type: 'HABIT_TASKS', identifier: 'tasks', data: { props: column } },
    { type: 'HABIT_TASKS', identifier: 'check-in-tasks', data: { props: carousel } },
  ];
}

/** The first tasks, for a page that knows nothing of habits. */
export function tasksAnywhere(day: Day, visit: Visit) {
  if (day.tasks.length === 0) return [];
  const header = { title: { text: 'Two quick wins', variant: 'subheading-bold' } };
  const data = {
    ...taskList(day, visit, ['option', 'plain']),
    layout: { margin: { top: 0 } },
  } satisfies Sent<typeof habitTaskCardList>;
  const props = { header, data } satisfies Sent<typeof habitTaskCardListWidget>;
  return [{ type: 'HABIT_TASKS_ANYWHERE', identifier: 'first-tasks', data: { props } }];
}
