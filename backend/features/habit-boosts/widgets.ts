import type { Sent } from '@/core/shape';
import type { boostWidget } from '@/shared/habits/BoostFrame/shape';
import type { progressCard } from '@/shared/habits/HabitAccordionTasks/shape';

import { BOOST_POINTS } from '../../habits/boosts.ts';
import { logsOf } from '../habit-home/logs.ts';
import { type HabitVisit, isSpoilt, widget } from '../habit-home/visit.ts';
import { activityCards } from './activities.ts';
import { bonusButton, boostAddress, streakBoost } from './cards.ts';

const DAY = 86_400_000;

const SPOILT = [
  widget('BOOST', 'no-boost', { data: null, config: 'lazy', isLazy: true }),
  widget('BOOST', 'spoilt-boost', {
    data: {
      heading: { title: { text: 'A spoilt boost', color: 4 }, reward: [], endsInTimer: { timer: 'soon' } },
      taskProgress: {
        title: null,
        list: [null, { progress: 'A row', progressValue: {} }, { isCheckBox: true, checkBox: 7 }],
      },
      progressAnimation: { value: 'half', barColor: [] },
      swipeToBoost: { text: {}, isEnable: 'yes', threshold: null, config: 3 },
    },
  }),
  widget('BOOST_TASKS', 'spoilt-task-boost', {
    data: {
      heading: null,
      task: { status: 9, title: 'A spoilt task', image: 'none', taskCta: [] },
      boost: 3,
      footer: 'x',
    },
  }),
  widget('REWARD_COLLECT', 'spoilt-bonus', { text: [], icon: 4, button: null, firstAction: 'collect' }),
  widget('ACTIVITY_CARDS', 'spoilt-activities', {
    header: 4,
    data: [
      null,
      { title: 'A spoilt card', tag: 'new', data: [null, { key: 'Takes', value: {} }], cta: 1, itemStylesConfig: [] },
    ],
  }),
  widget('PROGRESS_CARD', 'spoilt-week', {
    isAccodion: 1,
    progressRecord: [null, { title: {}, list: [{ progress: 'A row', config: 2 }] }],
  }),
];

/** The spoilt ones come first, since the last collect button of a page decides for all. */
const withSpoilt = (visit: HabitVisit, widgets: ReturnType<typeof widget>[]) =>
  visit.day.boosts.length === 0 ? [] : [...(isSpoilt(visit) ? SPOILT : []), ...widgets];

const dailyBoostAndBonus = (visit: HabitVisit) => [
  widget('BOOST', 'streak', { data: streakBoost(visit) } satisfies Sent<typeof boostWidget>),
  widget('REWARD_COLLECT', 'bonus', bonusButton(visit)),
];

function weekCard(visit: HabitVisit) {
  const logs = logsOf(visit);
  const days = Array.from({ length: 7 }, (_, ago) => {
    const date = new Date(Date.now() - ago * DAY);
    const count = logs.filter(({ at }) => at.toDateString() === date.toDateString()).length;
    return {
      id: ago,
      progress: date.toLocaleDateString('en-IN', { weekday: 'long' }),
      progressValue: `${count} logged`,
    };
  });
  const claimed = visit.day.boosts.filter(({ isClaimed }) => isClaimed);
  const points = claimed.reduce((sum, { id }) => sum + BOOST_POINTS[id], 0);
  return {
    isAccodion: true,
    progressRecord: [
      { title: 'Your last seven days', list: days },
      { title: 'Boosts', subText: 'Today', list: [{ progress: 'Points earned', progressValue: String(points) }] },
    ],
  } satisfies Sent<typeof progressCard>;
}

export const boostsOfToday = (visit: HabitVisit) =>
  withSpoilt(visit, [
    widget('BOOST_TASKS', 'routine', {
      isLazy: true,
      config: { identifier: 'routine', url: boostAddress(visit, 'routine') },
      data: { config: { appShell: { aspectRatio: 1 } } },
    } satisfies Sent<typeof boostWidget>),
    ...dailyBoostAndBonus(visit),
    widget('ACTIVITY_CARDS', 'activities', activityCards(visit)),
  ]);

export const boostsOfSummary = (visit: HabitVisit) =>
  withSpoilt(visit, [widget('PROGRESS_CARD', 'week', weekCard(visit)), ...dailyBoostAndBonus(visit)]);
