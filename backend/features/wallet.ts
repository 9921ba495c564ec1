import { ok } from '../answers.ts';
import { newCustomers } from '../customers.ts';
import type { Feature } from '../site.ts';

export const wallet: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);

  api.get('/wallet', customers.only, async (c, next) =>
    c.req.query('onlyPoints') === 'true' ? ok(c, { balance: c.get('customer').walletPoints }) : next(),
  );

  api.get('/wallet/display-wallet-points', customers.only, (c) => {
    const { walletPoints: balance } = c.get('customer');
    return ok(c, { balance, displayBalance: balance.toLocaleString('en-IN') });
  });
};
