import { ok, refuse } from '../answers.ts';
import { newCustomers } from '../customers.ts';
import { daysOf } from '../habits/days.ts';
import type { Feature } from '../site.ts';
import { coachPage } from './habit-home/coach.ts';
import { isDayLogged, lockerPage, logDay } from './habit-home/locker.ts';
import { logsPage } from './habit-home/logs.ts';
import { summaryPage } from './habit-home/summary.ts';
import { habitHomePage } from './habit-home/tabs.ts';
import type { HabitVisit } from './habit-home/visit.ts';

const PAGES: Readonly<Record<string, (visit: HabitVisit) => object>> = {
  home: habitHomePage,
  coach: coachPage,
  summary: summaryPage,
  logs: logsPage,
  'get-locker': lockerPage,
};

/** The habit pages. All are made from the customer's day, so they always agree. */
export const habitHome: Feature = (site) => {
  const { api, brand, shared } = site;
  const customers = shared(newCustomers);
  const dayOf = daysOf(site);

  for (const [path, page] of Object.entries(PAGES)) {
    api.get(`/growth/${path}`, customers.only, (c) => {
      const customer = c.get('customer');
      return ok(c, page({ brand, origin: new URL(c.req.url).origin, customer, day: dayOf(customer) }));
    });
  }

  api.post('/growth/log-day', customers.only, (c) => {
    const day = dayOf(c.get('customer'));
    if (isDayLogged(day)) return refuse(c, 409, 'You have logged this day already.');
    logDay(day);
    return ok(c, { showConfetti: true }, 'Your day is logged.');
  });
};
