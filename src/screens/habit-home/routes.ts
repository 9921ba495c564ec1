import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

const habitHome = lazyScreen(() => import('./home/HabitHome').then(({ HabitHome }) => HabitHome));

const COACH_HEADER = { title: 'Coach', haveBackIcon: true };

export const routes: readonly IRoute[] = [
  { name: 'HabitHome', place: 'both', getComponent: habitHome, header: COACH_HEADER },
  { name: 'TreatmentPlan', getComponent: habitHome, header: COACH_HEADER },
  { name: 'DailyTasks', getComponent: habitHome, header: COACH_HEADER },
  {
    name: 'HabitNavigationStack',
    getComponent: lazyScreen(() =>
      import('./pages/HabitNavigationStack').then(({ HabitNavigationStack }) => HabitNavigationStack),
    ),
    header: COACH_HEADER,
  },
  {
    name: 'HabitSummaryPage',
    getComponent: lazyScreen(() => import('./pages/summary/SummaryPage').then(({ SummaryPage }) => SummaryPage)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'HabitViewLogs',
    getComponent: lazyScreen(() => import('./pages/logs/ViewLogsPage').then(({ ViewLogsPage }) => ViewLogsPage)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'WeeklyProgress',
    getComponent: lazyScreen(() =>
      import('./pages/weekly-progress/WeeklyProgress').then(({ WeeklyProgress }) => WeeklyProgress),
    ),
    header: { title: 'Weekly Progress', haveBackIcon: true },
  },
  {
    name: 'BoostDetails',
    getComponent: lazyScreen(() => import('./rewards/BoostDetails').then(({ BoostDetails }) => BoostDetails)),
    header: { title: 'Boost', haveBackIcon: true },
  },
  {
    name: 'Locker',
    getComponent: lazyScreen(() => import('./pages/locker/Locker').then(({ Locker }) => Locker)),
    header: { title: 'Locker', haveBackIcon: true },
  },
  {
    name: 'TreatmentMilestones',
    getComponent: lazyScreen(() =>
      import('./treatment/milestones/TreatmentMilestones').then(({ TreatmentMilestones }) => TreatmentMilestones),
    ),
    header: { title: 'Milestones', haveBackIcon: true },
  },
  {
    name: 'AppleHealthPermissions',
    getComponent: lazyScreen(() =>
      import('./health/AppleHealthPermissions').then(({ AppleHealthPermissions }) => AppleHealthPermissions),
    ),
    header: { title: 'Apple Health', haveBackIcon: true },
  },
];
