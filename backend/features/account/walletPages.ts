import type { Sent } from '@/core/shape';
import type { referralBanner } from '@/screens/account/cards/ReferralBanner/shape';
import type { walletPage } from '@/screens/account/wallet/Wallet/useWallet';
import type { transactionsAnswer } from '@/screens/account/wallet/WalletTransactionsScreen/useWalletTransactions';
import type { walletCurrentBalance } from '@/shared/wallet/WalletCurrentBalance/WalletCurrentBalance';
import type { walletTransaction } from '@/shared/wallet/WalletTransaction/shape';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { newWallets, transactionRecord } from '../../payments/wallets.ts';
import type { Feature } from '../../site.ts';

const RECENT = 3;

/** The wallet as the account shows it. */
export const walletPages: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const wallets = shared(newWallets);

  api.get('/wallet', customers.only, async (c, next) => {
    // The wallet's own feature answers that.
    if (c.req.query('onlyPoints') === 'true') return next();
    const customer = c.get('customer');
    const transactions = wallets.transactionsOf(customer).slice(0, RECENT).map(transactionRecord);
    return ok(c, [
      {
        type: 'WALLET_CURRENT_BALANCE',
        data: { props: { balance: customer.walletPoints } satisfies Sent<typeof walletCurrentBalance> },
      },
      // For the web site; the app leaves it out.
      {
        type: 'REFERRAL_BANNER',
        data: { props: { title: 'Refer a friend and earn ₹100' } satisfies Sent<typeof referralBanner> },
      },
      { type: 'WALLET_TRANSACTION', data: { props: { transactions } satisfies Sent<typeof walletTransaction> } },
    ] satisfies Sent<typeof walletPage>);
  });

  api.get('/wallet/all-transactions', customers.only, (c) => {
    const transactions = wallets.transactionsOf(c.get('customer')).map(transactionRecord);
    return ok(c, {
      transactions,
      analyticsData: { eventName: 'Wallet Transactions Viewed', eventData: { count: transactions.length } },
    } satisfies Sent<typeof transactionsAnswer>);
  });
};
