import { ok, refuse } from '../answers.ts';
import { MOST_GLASSES_A_DAY, newCheckIns, readAnswer } from '../checkIns.ts';
import { newCustomers } from '../customers.ts';
import { contactOffer } from '../data/home/contacts.ts';
import { waterIsland } from '../data/overlays/entries.ts';
import { ratingPromptFor, spoiltRatingPrompt } from '../data/overlays/rating.ts';
import { TARA, ZOYA } from '../data/people.ts';
import { newWallets } from '../payments/wallets.ts';
import { record, textOf } from '../requests.ts';
import type { Feature } from '../site.ts';

/** The campaign whose customers are asked to look for their contacts. */
const CONTACTS_CAMPAIGN = 'find-friends';
const POINTS_FOR_A_CHECK_IN = 5;

/** What floats over the screens, and for whom. */
export const overlays: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const checkIns = shared(newCheckIns);

  api.get('/utility/campaign-events', (c) => {
    const enable = c.req.query('utm_campaign') === CONTACTS_CAMPAIGN;
    return ok(c, { APP_CONTACT_SYNC_BOTTOM_SHEET: { enable } });
  });

  api.get('/user/contact-sync-bottom-sheet', (c) => {
    if (c.req.query('utm_campaign') !== CONTACTS_CAMPAIGN) return ok(c);
    const infoCards = [contactOffer(brand, new URL(c.req.url).origin)];
    return ok(c, {
      action: 'OPEN_BOTTOM_SHEET',
      actionData: { type: 'APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET', data: { infoCards, source: 'Home' } },
    });
  });

  api.post('/widget/v2/bottom-island', record, (c) => {
    const cartNudge = {
      id: 'cart-waiting',
      type: 'DYNAMIC_CART_NUDGE',
      display: true,
      widget: {
        image: `${new URL(c.req.url).origin}/images/icons/basket.svg`,
        title: 'Your cart',
        subtitle: 'Products: __CART_COUNT__',
        button: { text: 'View', ctaAction: { action: 'OPEN_CART', actionData: {} } },
      },
      analyticsPayload: {},
    };
    const water = waterIsland(new URL(c.req.url).origin);
    const { dismissedKeys } = c.req.valid('json');
    const isDismissed = Array.isArray(dismissedKeys) && dismissedKeys.includes(water.id);
    const isAsked = customers.whoAsks(c)?.id === ZOYA.id && !isDismissed;
    return ok(c, { bottomIslands: isAsked ? [water, cartNudge] : [cartNudge] });
  });

  api.post('/growth/check-in', customers.only, record, (c) => {
    const { customer } = c.var;
    const body = c.req.valid('json');
    const task = textOf(body.task);
    const answer = readAnswer(task, body.data);
    if (answer === undefined) return refuse(c, 400, 'We could not make sense of this answer.');
    if (typeof answer === 'number' && checkIns.glassesToday(customer) + answer > MOST_GLASSES_A_DAY) {
      const message = `We count no more than ${MOST_GLASSES_A_DAY} glasses a day.`;
      return c.json({ isError: false, message, errorCode: 200, status: false });
    }
    checkIns.keep(customer, task, answer);
    shared(newWallets).change(customer, POINTS_FOR_A_CHECK_IN);
    const message = `Noted. You have earned ${POINTS_FOR_A_CHECK_IN} points.`;
    return ok(c, { updateWidgets: ['coach-cards'], isFetchWalletPoints: true }, message);
  });

  api.get('/growth/check-in', customers.only, (c) => ok(c, { checkIns: checkIns.today(c.var.customer) }));

  api.get('/utility/display-review-modal', (c) => {
    const type = c.req.query('type') ?? '';
    const isSpoilt = customers.whoAsks(c)?.id === TARA.id;
    return ok(c, isSpoilt ? spoiltRatingPrompt(type) : ratingPromptFor(type, brand, new URL(c.req.url).origin));
  });
};
