import type { Sent } from '@/core/shape';
import type { postFlow } from '@/screens/payments/OrderProcessing/usePostFlowAction';

import { ok } from '../../answers.ts';
import type { Feature } from '../../site.ts';

/** The screen on which an order ends. */
export const newThankYou = () => ({ screen: 'MyProfileOrder' });

const sequence = (screen: string) => [
  // First the tabs, so that the way back from the orders doesn't lead through the checkout.
  { action: 'APP_NAV', actionData: { path: 'Root', shouldReplace: true } },
  { action: 'APP_NAV', actionData: { path: screen } },
];

/** What follows an order. */
export const thankYou: Feature = ({ api, shared }) => {
  const thanks = shared(newThankYou);

  api.get('/growth/onboarding-sequence', (c) =>
    ok(c, { sequence: c.req.query('page') === 'thankyou' ? sequence(thanks.screen) : [] } satisfies Sent<
      typeof postFlow
    >),
  );
};
