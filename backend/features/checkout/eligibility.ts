import type { Sent } from '@/core/shape';
import type { credAnswer, lendersAnswer, walletsAnswer } from '@/stores/payment-eligibility/eligibilityRequests';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { KAVYA, MEERA } from '../../data/people.ts';
import { record } from '../../requests.ts';
import type { Feature } from '../../site.ts';

const LENDERS = ['SIMPL', 'LAZYPAY'] as const;

interface Credit {
  /** In rupees. */
  balance: number;
  /** The customer has confirmed the account by a code. */
  isLinked: boolean;
}

/** By customer's id. The lenders turn down whoever they don't know. */
export const newCredits = () =>
  new Map<string, Record<(typeof LENDERS)[number], Credit>>([
    [MEERA.id, { SIMPL: { balance: 10_000, isLinked: true }, LAZYPAY: { balance: 8000, isLinked: false } }],
    [KAVYA.id, { SIMPL: { balance: 6000, isLinked: true }, LAZYPAY: { balance: 3000, isLinked: false } }],
  ]);

export const walletIdOf = (lender: string, customerId: string) => `wlt_${lender.toLowerCase()}_${customerId}`;

/** Who may pay later, and who by CRED. */
export const eligibility: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const credits = shared(newCredits);

  api.post('/wallet/eligibility', customers.only, record, (c) => {
    const { deviceParams, amount } = c.req.valid('json');
    if (!deviceParams) return refuse(c, 400, 'The lenders need to know the device.');
    const wallets = LENDERS.map((paymentMethod) => {
      const credit = credits.get(c.get('customer').id)?.[paymentMethod];
      const errorCode = credit ? (Number(amount) > credit.balance ? 'insufficient_credit' : '') : 'unknown_user';
      return {
        paymentMethod,
        isEligible: !errorCode,
        status: errorCode ? 'FAILED' : 'SUCCESS',
        balance: credit?.balance ?? 0,
        isWalletLinked: credit?.isLinked ?? false,
        errorCode,
      };
    });
    return ok(c, { wallets } satisfies Sent<typeof lendersAnswer>);
  });

  api.get('/wallet/list-wallets', customers.only, (c) => {
    const { id } = c.get('customer');
    const wallets = Object.entries(credits.get(id) ?? {}).map(([lender, { isLinked }]) => {
      const walletId = walletIdOf(lender, id);
      return {
        wallet_partner: lender,
        walletId,
        linked: isLinked,
        token: isLinked ? `tkn_${walletId}` : null,
        clientAuthToken: { client_auth_token: `cat_${walletId}` },
      };
    });
    return ok(c, { wallets } satisfies Sent<typeof walletsAnswer>);
  });

  api.get('/checkout/check-cred-eligibility', customers.only, (c) => {
    const isMember = c.get('customer').id === MEERA.id;
    const eligible = {
      cred_eligible: isMember,
      cred_checkout_mode: c.req.query('cred_app_present') === 'Y' ? 'intent' : 'collect',
      cred_subtext: isMember ? 'Earn CRED coins on this order' : '',
    };
    return ok(c, { eligible } satisfies Sent<typeof credAnswer>);
  });
};
