import type { Sent } from '@/core/shape';
import type { showMoreRow } from '@/screens/habit-home/blocks/ShowMoreRow';
import type { taskRecordGrid } from '@/screens/habit-home/blocks/user-pieces/shapes';
import type { habitSummaryData } from '@/screens/habit-home/pages/summary/summaryRecord';
import type { progressBar } from '@/shared/habits/ProgressBar/shape';

import { countedTasks, progressOf } from '../../habits/days.ts';
import { boostsOfSummary } from '../habit-boosts/widgets.ts';
import { thoughtWidget } from './coach.ts';
import { logsOf } from './logs.ts';
import type { HabitVisit } from './visit.ts';
import { isSpoilt, openScreen, picture, viewed, widget } from './visit.ts';

const AT_THE_SIDES = { marginHorizontal: 16 };

function records(visit: HabitVisit) {
  const { completedCount, pendingTask } = progressOf(visit.day);
  const activeDays = new Set(logsOf(visit).map(({ at }) => at.toDateString())).size;
  return {
    userTaskRecord: [
      {
        id: 'today',
        label: 'Done today',
        record: completedCount,
        taskRecord: `of ${completedCount + pendingTask} tasks`,
      },
      { id: 'days', label: 'Active on', record: activeDays, taskRecord: activeDays === 1 ? 'day' : 'days' },
    ].map((tile) => ({ ...tile, record: String(tile.record) })),
  } satisfies Sent<typeof taskRecordGrid>;
}

const taskRows = (visit: HabitVisit) =>
  countedTasks(visit.day).map(({ id, title, status }) =>
    widget('PROGRESS_ROW', `task-${id}`, {
      progress: title,
      progressValue: status === 'COMPLETED' ? 'Done' : 'To do',
      progressImage: status === 'COMPLETED' ? picture(visit, 'icons/arrived') : undefined,
      config: { taskProgressStyle: AT_THE_SIDES },
    } satisfies Sent<typeof progressBar>),
  );

const SPOILT = [
  null,
  widget('TASK_RECORDS', 'no-records', { userTaskRecord: 'none' }),
  widget('TASK_RECORDS', 'spoilt-records', {
    noOfColumns: -1,
    userTaskRecord: [null, { label: [], record: 4, config: 9 }],
  }),
  widget('SHOW_MORE', 'spoilt-heading', { startText: {}, endText: 'More', endTextActions: null, image: 5, config: [] }),
  widget('PROGRESS_ROW', 'spoilt-row', { progress: 3, progressValue: null, config: 'wide' }),
];

export function summaryPage(visit: HabitVisit) {
  const heading = {
    startText: countedTasks(visit.day).length > 0 ? "Today's tasks" : 'No tasks yet',
    endText: 'Locker',
    endTextActions: openScreen('Locker'),
    config: { container: { ...AT_THE_SIDES, marginTop: 8 } },
  } satisfies Sent<typeof showMoreRow>;
  const page = {
    title: 'Summary',
    banner: { banner: picture(visit, 'habit-banner'), title: 'Your habit summary' },
    summaryPage: [
      widget('TASK_RECORDS', 'records', records(visit)),
      widget('SHOW_MORE', 'tasks-heading', heading),
      ...taskRows(visit),
      ...boostsOfSummary(visit),
      thoughtWidget(),
    ],
    viewLogs: { text: 'View logs', image: picture(visit, 'icons/test-line'), ...openScreen('HabitViewLogs') },
    analyticsData: viewed('Habit Summary Viewed'),
  } satisfies Sent<typeof habitSummaryData>;
  if (!isSpoilt(visit)) return page;
  return { ...page, banner: { title: [], banner: 4 }, summaryPage: [...SPOILT, ...page.summaryPage], analyticsData: 7 };
}
