import type { Sent } from '@/core/shape';
import type { boostWidgetData } from '@/shared/habits/BoostFrame/shape';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { BOOST_POINTS, boostOf, canClaim } from '../../habits/boosts.ts';
import { daysOf } from '../../habits/days.ts';
import { newWallets } from '../../payments/wallets.ts';
import type { Feature } from '../../site.ts';
import type { HabitVisit } from '../habit-home/visit.ts';
import { ACTIVITIES, isLoggedToday } from './activities.ts';
import { routineBoost, routineDetails } from './cards.ts';

const UNKNOWN = 'This boost is not on offer today.';

const RECORDS: Readonly<Record<string, (visit: HabitVisit) => object>> = {
  routine: (visit) =>
    ({
      header: { title: { text: 'Boost your day', variant: 'subheading-bold' } },
      data: routineBoost(visit),
    }) satisfies Sent<typeof boostWidgetData>,
  'routine/details': routineDetails,
};

/** The extras beside the day's tasks: boosts, their bonus and activities. */
export const habitBoosts: Feature = (site) => {
  const { api, brand, shared } = site;
  const customers = shared(newCustomers);
  const dayOf = daysOf(site);

  for (const [path, recordOf] of Object.entries(RECORDS)) {
    api.get(`/growth/boosts/${path}`, customers.only, (c) => {
      const customer = c.get('customer');
      const day = dayOf(customer);
      if (!boostOf(day, 'routine')) return refuse(c, 404, UNKNOWN);
      return ok(c, recordOf({ brand, origin: new URL(c.req.url).origin, customer, day }));
    });
  }

  api.post('/growth/boosts/:id', customers.only, (c) => {
    const customer = c.get('customer');
    const day = dayOf(customer);
    const boost = boostOf(day, c.req.param('id'));
    if (!boost) return refuse(c, 404, UNKNOWN);
    if (boost.isClaimed) return refuse(c, 409, 'You have claimed this already.');
    if (!canClaim(day, boost.id)) return refuse(c, 403, 'This is not unlocked yet.');
    boost.isClaimed = true;
    const points = BOOST_POINTS[boost.id];
    shared(newWallets).change(customer, points);
    const data = {
      enableSlideToBoost: false,
      enableRewards: canClaim(day, 'bonus'),
      rewardsCollected: boost.id === 'bonus',
      // Only a lazy boost can fetch its new state by itself.
      refreshPage: boost.id === 'streak',
      updateWidgets: [boost.id],
      isFetchWalletPoints: true,
    };
    return ok(c, data, `${points} points added to your wallet`);
  });

  api.post('/growth/activities/:id', customers.only, (c) => {
    const day = dayOf(c.get('customer'));
    const title = ACTIVITIES.find(({ id }) => id === c.req.param('id'))?.title;
    if (!title) return refuse(c, 404, 'We do not know this activity.');
    if (isLoggedToday(day, title)) return refuse(c, 409, 'You have logged this already.');
    day.logs.unshift({ at: new Date(), title });
    return ok(c, {}, 'It is in your logs.');
  });
};
