import type { Sent } from '@/core/shape';
import type { habitHomeData } from '@/screens/habit-home/home/habitHomeRequests';

import { planPage } from './plan.ts';
import { todayPage } from './today.ts';
import type { HabitVisit } from './visit.ts';
import { isSpoilt, viewed } from './visit.ts';

const tab = <Page extends object>(title: string, type: string, pageData: Page) => ({
  id: title.toLowerCase(),
  key: title.toLowerCase(),
  title,
  type,
  pageData: {
    ...pageData,
    onMountEvents: [{ action: 'TRIGGER_EVENTS', actionData: viewed(`Habit ${title} Tab Viewed`) }],
  },
});

/** Whoever has no programme yet has the coach alone. */
export function habitHomePage(visit: HabitVisit) {
  const coach = tab('Coach', 'YourCoach', { apiConfig: { method: 'GET', url: `${visit.origin}/portal/growth/coach` } });
  if (visit.day.tasks.length === 0) return { tabs: [coach] } satisfies Sent<typeof habitHomeData>;

  const tabs = [tab('Today', 'HabitHome', todayPage(visit)), tab('Plan', 'TreatmentPlan', planPage(visit)), coach];
  return {
    tabs: isSpoilt(visit) ? [...tabs, null, { id: 4, type: 'Elsewhere', title: null, pageData: 'none' }] : tabs,
  };
}
