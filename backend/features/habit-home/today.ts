import type { Sent } from '@/core/shape';
import type { progressTrackerContainer } from '@/shared/appointments/ProgressTrackerContainer/shape';

import { BRANDS } from '../../data/brands.ts';
import { taskWidgets } from '../../habits/taskWidgets.ts';
import { boostsOfToday } from '../habit-boosts/widgets.ts';
import { thoughtWidget } from './coach.ts';
import { patientIdOf } from './health.ts';
import type { HabitVisit } from './visit.ts';
import { isSpoilt, picture, viewed, widget } from './visit.ts';

function wayTo(
  visit: HabitVisit,
  path: string,
  { title, steps, label }: { title: string; steps: string[]; label: string },
) {
  const state = {
    from: title,
    title,
    titleColor: '#FFFFFF',
    textColor: '#FFFFFF',
    backgroundColor: BRANDS[visit.brand].colour,
    ctaBackgroundColor: '#FFFFFF',
    steps: steps.map((step) => ({ label: step, icon: picture(visit, 'icons/arrived') })),
    cta: { label, actionParams: { actionName: 'APP_NAV', params: { path } } },
  };
  return widget('PERSONALIZED_CARD_ONE', `way-to-${path}`, { ifApplyMarginHorizontal: true, state });
}

const SPOILT = [
  null,
  { type: 7 },
  { type: 'HABIT_TASKS', data: null },
  widget('HABIT_TASKS', 'spoilt-tasks', { taskListData: [null, { id: {}, title: 'Massage', button: [], status: 4 }] }),
  widget('PROGRESS_HEADER', 'spoilt-progress', {
    text: [],
    subText: null,
    value: 'half',
    showProgressIndicator: 'yes',
  }),
  widget('PROGRESS_TRACKER_CONTAINER', 'spoilt-tracker', { url: null, params: 3 }),
  widget('DAILY_THOUGHT', 'spoilt-thought', { title: null, description: { text: 'Go on' } }),
  widget('INFO_CARD', 'spoilt-card', { title: 'Tablets', image: 3, button: { text: {}, firstAction: 'ENDPOINT' } }),
];

/** The tab "Today". */
export function todayPage(visit: HabitVisit) {
  const tracker = {
    identifier: 'progress-tracker',
    url: `${visit.origin}/portal/consult/progress-tracker`,
  } satisfies Sent<typeof progressTrackerContainer>;
  const widgets = [
    ...taskWidgets(visit.day, visit),
    ...boostsOfToday(visit),
    widget('PROGRESS_TRACKER_CONTAINER', 'progress-tracker', tracker),
    ...(isSpoilt(visit) ? SPOILT : []),
    wayTo(visit, 'HabitSummaryPage', {
      title: 'Your habits so far',
      steps: ['Your records and your logs'],
      label: 'See your summary',
    }),
    wayTo(visit, 'Locker', { title: 'Your locker', steps: ['What you have earned'], label: 'Open your locker' }),
    thoughtWidget(),
  ];
  const steps = { sendRookData: true, patientId: patientIdOf(visit.customer) };
  return { widgets, ...steps, enableReminder: true, analyticsData: viewed('Daily Tasks Viewed') };
}
