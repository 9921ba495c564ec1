import type { Sent } from '@/core/shape';
import type { paymentPage as pageShape } from '@/stores/checkout/paymentJson';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import type { Feature } from '../../site.ts';

function pageRecord(origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  return {
    sections: [
      {
        sectionType: 'solo',
        method: 'CASH_ON_DELIVERY',
        shouldShow: true,
        paymentType: 'ORDER',
        display: { icon: icon('parcel'), title: 'Cash on Delivery', subtitle: 'Pay when your parcel arrives' },
        analytics: { methodType: 'COD', method: 'COD' },
      },
    ],
    walletData: {
      heading: 'Your wallet',
      image: icon('wallet'),
      title: 'Use your wallet',
      payableText: 'Left to pay',
      infoIcon: icon('tips'),
      callout: 'Your wallet pays first',
      payExtraCallout: 'Pay the rest by',
    },
    paymentLoadingData: {},
    payOnlineBannerData: [],
    zeroOrderCallout: { shouldShow: true, image: icon('arrived'), primaryCallout: 'There is nothing left to pay' },
    securePaymentCallout: {
      shouldShow: true,
      image: `${origin}/images/shield.svg`,
      primaryCallout: '100% secure payments',
      secondaryCallout: 'We never see your card or bank details',
    },
    preferredEnabled: false,
    recommendedEnabled: false,
    checkForCODEligibility: false,
    twidRewardsEnabled: false,
    hideTwidIfWalletBalanceAvailable: false,
  } satisfies Sent<typeof pageShape>;
}

export const paymentPage: Feature = ({ api, shared }) => {
  api.get('/checkout/payment-page', shared(newCustomers).only, (c) => ok(c, pageRecord(new URL(c.req.url).origin)));
};
