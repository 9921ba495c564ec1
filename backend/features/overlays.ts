import { ok } from '../answers.ts';
import { contactOffer } from '../data/home/contacts.ts';
import { record } from '../requests.ts';
import type { Feature } from '../site.ts';

/** The campaign whose customers are asked to look for their contacts. */
const CONTACTS_CAMPAIGN = 'find-friends';

/** What floats over the screens, and for whom. */
export const overlays: Feature = ({ api, brand }) => {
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
        title: 'Your cart is waiting',
        subtitle: 'Products in it: __CART_COUNT__',
        button: { text: 'View', ctaAction: { action: 'OPEN_CART', actionData: {} } },
      },
      analyticsPayload: {},
    };
    return ok(c, { bottomIslands: [cartNudge] });
  });
};
