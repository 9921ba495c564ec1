import type { Sent } from '@/core/shape';
import type { postFlow } from '@/screens/payments/OrderProcessing/usePostFlowAction';

import { ok } from '../../answers.ts';
import type { Feature } from '../../site.ts';

/** What follows an order. Without steps the app returns to its tabs. */
export const thankYou: Feature = ({ api }) => {
  api.get('/growth/onboarding-sequence', (c) => ok(c, { sequence: [] } satisfies Sent<typeof postFlow>));
};
