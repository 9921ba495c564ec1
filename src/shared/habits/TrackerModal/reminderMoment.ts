import { addDays } from 'date-fns/addDays';
import { startOfMinute } from 'date-fns/startOfMinute';

/** The next time that the clock shows what was picked. The minute that has begun is over. */
export function reminderMoment(picked: Date, now: Date): Date {
  let moment = picked;
  while (startOfMinute(moment) <= now) moment = addDays(moment, 1);
  return moment;
}
