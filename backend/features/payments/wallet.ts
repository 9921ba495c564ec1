import type { Sent } from '@/core/shape';
import type { walletAnswer } from '@/stores/wallet/walletBalance';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { topUpPage } from '../../data/paying/topUpPage.ts';
import { topUpPayments } from '../../data/paying/topUpPayments.ts';
import { rupees } from '../../rupees.ts';
import type { Feature } from '../../site.ts';

export const wallet: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);

  api.get('/wallet', customers.only, async (c, next) =>
    c.req.query('onlyPoints') === 'true' ? ok(c, { balance: c.get('customer').walletPoints }) : next(),
  );

  api.get('/wallet/get-digital-wallet-json', (c) => ok(c, topUpPage(brand, new URL(c.req.url).origin)));

  api.get('/wallet/payments', customers.only, (c) =>
    ok(c, topUpPayments(new URL(c.req.url).origin, Number(c.req.query('requestAmount')) || undefined)),
  );

  api.get('/wallet/display-wallet-points', customers.only, (c) => {
    const { walletPoints: balance } = c.get('customer');
    return ok(c, { balance, displayBalance: rupees(balance).slice(1) } satisfies Sent<typeof walletAnswer>);
  });
};
