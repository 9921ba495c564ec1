import type { Sent } from '@/core/shape';
import type { walletTexts } from '@/screens/payments/CheckoutPayment/shapes';
import type { offerBanner } from '@/shared/payments/offers/bannerRecords';
import type { paymentPage as pageShape } from '@/stores/checkout/paymentJson';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { paymentMethods } from '../../data/paying/paymentMethods.ts';
import type { Feature } from '../../site.ts';

const numbered = (...conditions: string[]) =>
  conditions.map((condition, place) => ({ indicator: `${place + 1}.`, condition }));

const offerBanners = (icon: (name: string) => string) =>
  [
    {
      id: 1,
      image: icon('upi'),
      text: 'Up to ₹50 cashback',
      subText: 'On your first payment by UPI',
      cta: 'Details',
      showCta: true,
      bottomSheetData: {
        crossIcon: icon('close'),
        image: icon('upi'),
        title: 'Up to ₹50 cashback by UPI',
        subtitle: 'From your UPI app, for orders of ₹499 and more',
        descriptionTitle: 'Terms and conditions',
        termAndConditions: numbered(
          'The offer holds <b>once</b> for each customer.',
          'Your UPI app pays the cashback within <b>7 days</b>.',
          'A cancelled order earns none.',
        ),
      },
    },
    {
      id: 2,
      image: icon('calendar'),
      htmlText: '<b>No-cost EMI</b> from ₹1,500',
      subText: 'With HDFC and ICICI credit cards',
      cta: 'Details',
      showCta: true,
      bottomSheetData: {
        crossIcon: icon('close'),
        image: icon('calendar'),
        title: 'Three instalments, no interest',
        descriptionTitle: 'Terms and conditions',
        termAndConditions: numbered('Only for <b>credit cards</b>.', 'Your bank may charge a processing fee.'),
      },
    },
  ] satisfies Sent<typeof offerBanner>[];

function pageRecord(origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  return {
    sections: paymentMethods(origin),
    walletData: {
      heading: 'Your wallet',
      image: icon('wallet'),
      title: 'Use your wallet',
      payableText: 'Left to pay',
      infoIcon: icon('tips'),
      callout: 'Your wallet pays first',
      payExtraCallout: 'Choose how to pay the rest',
    } satisfies Sent<typeof walletTexts>,
    paymentLoadingData: { waitingTime: 120 },
    paymentFailedData: {
      title: 'Your Payment has failed!',
      subtitle: 'Please retry the payment to complete your order',
      buttonText: 'Retry Payment',
    },
    payOnlineBannerData: offerBanners(icon),
    zeroOrderCallout: { shouldShow: true, image: icon('arrived'), primaryCallout: 'There is nothing left to pay' },
    securePaymentCallout: {
      shouldShow: true,
      image: `${origin}/images/shield.svg`,
      primaryCallout: '100% secure payments',
      secondaryCallout: 'We never see your card or bank details',
    },
    preferredEnabled: false,
    recommendedEnabled: false,
    checkForCODEligibility: true,
    twidRewardsEnabled: true,
    hideTwidIfWalletBalanceAvailable: false,
  } satisfies Sent<typeof pageShape>;
}

export const paymentPage: Feature = ({ api, shared }) => {
  api.get('/checkout/payment-page', shared(newCustomers).only, (c) => ok(c, pageRecord(new URL(c.req.url).origin)));
};
