import type { Sent } from '@/core/shape';
import type { activityCardList } from '@/screens/habit-home/rewards/ActivityCardList/shape';

import type { Day } from '../../habits/days.ts';
import { refillOf } from '../../habits/routines.ts';
import { post } from '../../habits/taskRecords.ts';
import { isOfToday } from '../habit-home/logs.ts';
import { type HabitVisit, picture } from '../habit-home/visit.ts';

/** Each can be logged once a day, under its title. */
export const ACTIVITIES = [
  { id: 'water', title: 'Two litres of water', icon: 'drop', time: 'All day', label: 'I drank it' },
  { id: 'stretch', title: 'An evening stretch', icon: 'person', time: '5 min', label: 'I stretched' },
];

export const isLoggedToday = (day: Day, title: string): boolean =>
  day.logs.some((log) => log.title === title && isOfToday(log));

export function activityCards(visit: HabitVisit) {
  const itemStylesConfig = {
    container: { width: 148 },
    imageStyles: { width: 96, height: 96, margin: 12, alignSelf: 'center' as const },
  };
  const [water, stretch] = ACTIVITIES.map(({ id, title, icon, time, label }) => {
    const isDone = isLoggedToday(visit.day, title);
    const firstAction = post(`growth/activities/${id}`, {}, 'Habit Activity Logged');
    return {
      image: picture(visit, `icons/${icon}`),
      title,
      data: [{ id: 'time', key: 'Takes', value: time }],
      cta: { label: isDone ? 'Noted' : label, successText: 'Noted', isEnabled: !isDone, firstAction },
      itemStylesConfig,
    };
  });
  const { sku, title } = refillOf(visit.brand);
  const spare = {
    image: picture(visit, 'icons/parcel'),
    tag: { label: 'Tip' },
    title: 'Keep a spare',
    description: title,
    cta: {
      label: 'Add one',
      successText: 'In your cart',
      firstAction: { action: 'ADD_TO_CART', actionData: { product: { sku } } },
    },
    itemStylesConfig,
  };
  return {
    header: { title: { text: 'A little more', variant: 'subheading-bold' } },
    data: [water!, spare, stretch!],
  } satisfies Sent<typeof activityCardList>;
}
