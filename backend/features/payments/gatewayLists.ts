import type { Sent } from '@/core/shape';
import type { paymentMethodsAnswer } from '@/screens/payments/NetBankingPayment/useSupportedBanks';

import { CARD_RANGES } from '../../data/paying/cards.ts';
import type { Feature } from '../../site.ts';

const BANKS = {
  NB_AXIS: 'Axis Bank',
  NB_BOB: 'Bank of Baroda',
  NB_BOI: 'Bank of India',
  NB_CANR: 'Canara Bank',
  NB_FED: 'Federal Bank',
  NB_HDFC: 'HDFC Bank',
  NB_ICICI: 'ICICI Bank',
  NB_INDUS: 'IndusInd Bank',
  NB_KOTAK: 'Kotak Mahindra Bank',
  NB_PNB: 'Punjab National Bank',
  NB_SBI: 'State Bank of India',
  NB_UBI: 'Union Bank of India',
  NB_YESB: 'Yes Bank',
};

const entry = (payment_method_type: string, [payment_method, description]: [string, string]) => ({
  payment_method_type,
  payment_method,
  description,
});

/** What the gateway tells anybody, in its own format: card ranges and a merchant's ways to pay. */
export const gatewayLists: Feature = ({ api }) => {
  api.get('/gateway/cardbins/:range', (c) => c.json(CARD_RANGES.get(c.req.param('range')) ?? null));

  // A build without the gateway's settings names no merchant.
  api.on('GET', ['/gateway/merchants/:id/paymentmethods', '/gateway/merchants//paymentmethods'], (c) => {
    const banks = Object.entries(BANKS).map((bank) => entry('NB', bank));
    const payment_methods = [entry('CARD', ['VISA', 'Visa']), ...banks, entry('WALLET', ['MOBIKWIK', 'MobiKwik'])];
    return c.json({ payment_methods } satisfies Sent<typeof paymentMethodsAnswer>);
  });
};
