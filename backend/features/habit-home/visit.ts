import type { Person } from '../../data/people.ts';
import { TARA } from '../../data/people.ts';
import type { Day } from '../../habits/days.ts';
import type { Visit } from '../../habits/taskRecords.ts';

/** All that a habit page is made from. */
export interface HabitVisit extends Visit {
  customer: Person;
  day: Day;
}

/** She gets each widget with missing, null and wrongly typed fields. */
export const isSpoilt = ({ customer }: HabitVisit): boolean => customer.id === TARA.id;

export const picture = ({ origin }: Visit, name: string): string => `${origin}/images/${name}.svg`;

export const widget = (type: string, identifier: string, props: object) => ({ type, identifier, data: { props } });

export const viewed = (eventName: string) => ({ eventName, eventData: {} });

export const openScreen = (path: string) => ({ action: 'APP_NAV', actionData: { path } });
