import type { HabitVisit } from './visit.ts';
import { widget } from './visit.ts';

/** The tab "Plan". */
export function planPage({ customer }: HabitVisit) {
  const intro = {
    title: `${customer.firstName}'s plan`,
    description: 'Your doctor made it for you. Most people see a change after three months.',
  };
  return { widgets: [widget('DAILY_THOUGHT', 'plan-intro', intro)] };
}
