import type { Sent } from '@/core/shape';
import type { codAnswer } from '@/shared/payments/methods/useCODEligibility';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { allowsWholeCash } from '../../data/addresses.ts';
import type { Feature } from '../../site.ts';

export const cashOnDelivery: Feature = ({ api, shared }) => {
  api.get('/checkout/cod-eligibility', shared(newCustomers).only, (c) => {
    const addressId = c.req.query('selected_address');
    if (!addressId) return refuse(c, 400, 'Please select an address.');
    const verdict = allowsWholeCash(addressId)
      ? { hide: false, reason: 'Eligible', risk_flag: 'Low Risk', score: 0.08 }
      : { hide: true, reason: 'Parcels were returned', risk_flag: 'High Risk', score: 0.81 };
    return ok(c, { ...verdict, partialCod: { hide: false } } satisfies Sent<typeof codAnswer>);
  });
};
