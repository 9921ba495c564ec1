import type { Context } from 'hono';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { record } from '../../requests.ts';
import type { Feature } from '../../site.ts';
import { newCredits, walletIdOf } from '../checkout/eligibility.ts';

export const LINKING_CODE = '1234';

const NO_WALLET = 'We could not find this wallet.';

/** A customer confirms their LazyPay account by a code. */
export const linking: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const credits = shared(newCredits);
  const sentCodes = new Set<unknown>();

  function ownCredit(c: Context) {
    const { id } = c.get('customer');
    return c.req.param('walletId') === walletIdOf('LAZYPAY', id) ? credits.get(id)?.LAZYPAY : undefined;
  }

  api.post('/wallet/authenticate/:walletId', customers.only, (c) => {
    const credit = ownCredit(c);
    if (!credit) return refuse(c, 404, NO_WALLET);
    sentCodes.add(credit);
    return ok(c);
  });

  api.post('/wallet/link/:walletId', customers.only, record, (c) => {
    const credit = ownCredit(c);
    if (!credit) return refuse(c, 404, NO_WALLET);
    if (!sentCodes.has(credit) || c.req.valid('json').otp !== LINKING_CODE)
      return refuse(c, 400, 'This code is wrong.');
    credit.isLinked = true;
    return ok(c, { linked: true });
  });
};
