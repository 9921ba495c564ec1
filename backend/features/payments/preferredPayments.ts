import type { Sent } from '@/core/shape';
import type { preferredPaymentsAnswer } from '@/shared/payments/one-click/useGetPaymentOptionsOneClick';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { DEV, KAVYA, MEERA, ROHAN } from '../../data/people.ts';
import type { Feature } from '../../site.ts';

const WAYS = {
  paytm: { partner: 'gokwik', type: 'upi', method: 'PAYTM_GOKWIK', title: 'Paytm', icon: 'upi' },
  phonepe: { partner: 'gokwik', type: 'upi', method: 'PHONEPE_GOKWIK', title: 'PhonePe', icon: 'phone' },
  gpay: { partner: 'gokwik', type: 'upi', method: 'GPAY_GOKWIK', title: 'Google Pay', icon: 'upi' },
  simpl: { partner: 'juspay', type: 'paylater', method: 'SIMPL', title: 'Simpl', icon: 'calendar' },
};

/** By customer's id, best first. Paytm counts as not installed. */
const PREFERENCES = new Map<string, readonly (keyof typeof WAYS)[]>([
  [MEERA.id, ['paytm', 'phonepe']],
  [ROHAN.id, ['gpay']],
  [KAVYA.id, ['simpl']],
  [DEV.id, ['paytm']],
]);

/** How each customer usually pays. */
export const preferredPayments: Feature = ({ api, shared }) => {
  api.get('/user/preferred-payments', shared(newCustomers).only, (c) => {
    const { origin } = new URL(c.req.url);
    const ways = (PREFERENCES.get(c.get('customer').id) ?? []).map((name) => ({ name, ...WAYS[name] }));
    return ok(c, {
      preferredPayments: ways.map(({ partner, type, name }) => ({
        paymentMethod: partner,
        paymentType: type,
        paymentSubType: name,
      })),
      paymentDetails: Object.fromEntries(
        ways.map(({ partner, type, name, method, title, icon }) => [
          `${partner}_${type}_${name}`,
          {
            display: { title, icon: `${origin}/images/icons/${icon}.svg` },
            method,
            paymentPartner: partner,
            paymentType: 'ORDER',
          },
        ]),
      ),
    } satisfies Sent<typeof preferredPaymentsAnswer>);
  });
};
