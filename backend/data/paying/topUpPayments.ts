import type { Sent } from '@/core/shape';
import type { walletPaymentJson } from '@/screens/wallet/useWallet';

import { rupees } from '../../rupees.ts';
import { topUp } from '../offers.ts';
import { cardProviderMapping } from './cards.ts';
import { paymentMethods } from './paymentMethods.ts';

const SECTIONS = new Set(['UPI', 'CARD', 'NO_COST_EMI', 'NET_BANKING', 'BNPL']);

function sections(origin: string, amount?: number) {
  // Nobody else fills in the amount on this page, and Simpl's credit is held against it.
  const forTopUp = <Way extends object>(way: Way) => ({ ...way, paymentType: 'WALLET', paymentData: { amount } });
  const { infoBannerNoCost, calloutNoCost } = cardProviderMapping(origin);
  return paymentMethods(origin)
    .filter(({ method }) => SECTIONS.has(method))
    .map((section) => ({
      ...forTopUp(section),
      ...('methods' in section && {
        methods: section.methods.filter(({ method }) => section.method !== 'BNPL' || method === 'SIMPL').map(forTopUp),
      }),
      ...(section.method === 'NO_COST_EMI' && { cardsState: { infoBannerNoCost, calloutNoCost } }),
    }));
}

function bill({ amount, bonus }: ReturnType<typeof topUp>) {
  return {
    shouldShow: true,
    title: 'Your top-up',
    lineItems: [
      ...(bonus > 0 ? [{ label: 'Bonus', value: rupees(bonus), valueColor: '#1B7F4B' }] : []),
      { label: 'Your wallet gets', value: rupees(amount + bonus) },
      { isSeparator: true },
      { label: 'To Pay', value: rupees(amount), isBoldText: true },
    ],
  };
}

/** The payment page of a top-up; without an amount, the ways to pay alone. */
export function topUpPayments(origin: string, amount?: number) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  return {
    sections: sections(origin, amount),
    paymentFailedData: {
      title: 'Your Payment has failed!',
      subtitle: 'Nothing was added to your wallet. Please try again.',
      buttonText: 'Retry Payment',
    },
    payOnlineBannerData: [
      {
        id: 1,
        image: icon('gift'),
        text: 'Up to 10% bonus',
        subText: 'However you pay your top-up',
        cta: 'Details',
        showCta: true,
        bottomSheetData: {
          crossIcon: icon('close'),
          image: icon('gift'),
          title: 'A bonus on your top-up',
          descriptionTitle: 'Terms and conditions',
          termAndConditions: [
            { indicator: '1.', condition: 'You get <b>5%</b> from ₹1,000 and <b>10%</b> from ₹5,000.' },
            { indicator: '2.', condition: 'Money in the wallet cannot be paid out.' },
          ],
        },
      },
    ],
    billingSummary: amount ? bill(topUp(amount)) : undefined,
  } satisfies Sent<typeof walletPaymentJson>;
}
