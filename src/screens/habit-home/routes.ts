/*
 * Lists the routes of the habit home with their links, headers and login needs, and types their
 * params from the shapes that the screens keep. The screens are imported inside functions given to
 * lazyScreen, and the shapes only as types, which leave nothing behind at run time. So loading
 * this table loads no screen; a plain import of one at the top would undo that.
 */
import { type Sent, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

type IHabitHomeParams = Sent<typeof import('./home/useHabitHome').params>;

/**
 * Adds these names to the app-wide interface of route params. A new route needs its entry here as
 * well as in the table below; undefined stands for a route without params.
 */
declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    HabitHome: IHabitHomeParams;
    TreatmentPlan: IHabitHomeParams;
    DailyTasks: IHabitHomeParams;
    HabitNavigationStack: undefined;
    HabitSummaryPage: undefined;
    HabitViewLogs: undefined;
    WeeklyProgress: undefined;
    BoostDetails: Sent<typeof import('./rewards/BoostDetails/BoostDetails').params>;
    Locker: Sent<typeof import('./pages/locker/lockerRecord').lockerParams>;
    TreatmentMilestones: Sent<typeof import('./treatment/milestones/shape').milestonesParams>;
    AppleHealthPermissions: undefined;
  }
}

/**
 * Made once and shared, so HabitHome, TreatmentPlan and DailyTasks all lead to the same screen.
 */
const habitHome = lazyScreen(() => import('./home/HabitHome').then(({ HabitHome }) => HabitHome));

const TABS = { tabId: text, orderId: text };

/**
 * Shared by the three home routes and HabitNavigationStack, so a change here shows on all four.
 */
const COACH_HEADER = { title: 'Coach', haveBackIcon: true } as const;

/**
 * BoostDetails and TreatmentMilestones take whole records as params, such as { config: { url,
 * method } }, and are closed to links. The others name the params a link may carry, with an empty
 * table for none.
 */
export const routes: readonly IRoute[] = [
  { name: 'HabitHome', links: TABS, place: 'both', getComponent: habitHome, header: COACH_HEADER },
  { name: 'TreatmentPlan', links: TABS, getComponent: habitHome, header: COACH_HEADER },
  { name: 'DailyTasks', links: TABS, getComponent: habitHome, header: COACH_HEADER },
  {
    name: 'HabitNavigationStack',
    links: {},
    getComponent: lazyScreen(() =>
      import('./pages/HabitNavigationStack').then(({ HabitNavigationStack }) => HabitNavigationStack),
    ),
    header: COACH_HEADER,
  },
  {
    name: 'HabitSummaryPage',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() => import('./pages/summary/SummaryPage').then(({ SummaryPage }) => SummaryPage)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'HabitViewLogs',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() => import('./pages/logs/ViewLogsPage').then(({ ViewLogsPage }) => ViewLogsPage)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'WeeklyProgress',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() =>
      import('./pages/weekly-progress/WeeklyProgress').then(({ WeeklyProgress }) => WeeklyProgress),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'BoostDetails',
    links: 'closed',
    getComponent: lazyScreen(() => import('./rewards/BoostDetails').then(({ BoostDetails }) => BoostDetails)),
    header: { title: 'Boost', haveBackIcon: true },
  },
  {
    name: 'Locker',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() => import('./pages/locker/Locker').then(({ Locker }) => Locker)),
    header: { title: 'Locker', haveBackIcon: true },
  },
  {
    name: 'TreatmentMilestones',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./treatment/milestones/TreatmentMilestones').then(({ TreatmentMilestones }) => TreatmentMilestones),
    ),
    header: { title: 'Milestones', haveBackIcon: true },
  },
  {
    name: 'AppleHealthPermissions',
    links: {},
    needsLogin: true,
    getComponent: lazyScreen(() =>
      import('./health/AppleHealthPermissions').then(({ AppleHealthPermissions }) => AppleHealthPermissions),
    ),
    header: { title: 'Apple Health', haveBackIcon: true },
  },
];
