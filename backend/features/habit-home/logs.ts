import type { Sent } from '@/core/shape';
import type { habitLogsData } from '@/screens/habit-home/pages/logs/logsRecord';

import { MEERA } from '../../data/people.ts';
import type { Log } from '../../habits/days.ts';
import { refillOf, TASK_IDS, wordingsOf } from '../../habits/routines.ts';
import type { HabitVisit } from './visit.ts';
import { isSpoilt, picture, viewed } from './visit.ts';

const DAY = 24 * 60 * 60 * 1000;

type ShownLog = Log & { images?: string[] };

/** What Meera did before this back end began to keep her days. */
function earlierLogs(visit: HabitVisit): ShownLog[] {
  if (visit.customer.id !== MEERA.id) return [];
  const { upload, questionnaire } = wordingsOf(visit.brand);
  const images = [1, 2, 3].map((photo) => picture(visit, `review-photos/${refillOf(visit.brand).urlKey}/${photo}`));
  const ago = (days: number) => new Date(Date.now() - days * DAY);
  return [
    { at: ago(1), title: upload[0], taskId: TASK_IDS.upload, note: 'Taken by the window, in daylight.', images },
    { at: ago(2), title: questionnaire[0], taskId: TASK_IDS.questionnaire, note: 'A calm week, and I slept well.' },
  ];
}

/** The latest first. */
export const logsOf = (visit: HabitVisit): ShownLog[] => [...visit.day.logs, ...earlierLogs(visit)];

export const isOfToday = ({ at }: Log): boolean => at.toDateString() === new Date().toDateString();

const SPOILT = [
  null,
  { id: {}, title: ['Monday'], heading: 'A spoilt entry', description: null, images: [null, 7, {}], config: 'wide' },
  { images: null, description: 12, config: { titleStyles: 3, containerStyles: { opacity: 'half' } } },
];

export function logsPage(visit: HabitVisit) {
  const list = logsOf(visit).map((log, index, all) => ({
    id: `log-${all.length - index}`,
    title: isOfToday(log)
      ? 'Today'
      : log.at.toLocaleDateString('en-IN', { weekday: 'long', day: 'numeric', month: 'long' }),
    heading: log.title,
    description: log.note,
    images: log.images ?? null,
  }));
  const page = {
    title: 'Your logs',
    list,
    emptyState: { title: 'Nothing logged yet', subTitle: 'Every task that you finish is noted here.' },
    analyticsData: viewed('Habit Logs Viewed'),
  } satisfies Sent<typeof habitLogsData>;
  return isSpoilt(visit) ? { ...page, title: null, list: [...list, ...SPOILT] } : page;
}
