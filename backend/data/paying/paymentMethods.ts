import type { Sent } from '@/core/shape';
import type { emiBank } from '@/screens/payments/CreditAndDebitCard/emiBanks';
import type { paymentSection } from '@/shared/payments/engine';
import type { otpScreenTexts } from '@/shared/payments/pay-later/LazyPayOTPBottomSheet';
import type { payInThreeTexts } from '@/shared/payments/pay-later/SimplePayModal';

import { paymentInfoKeyOf } from '../../cart/paymentInfo.ts';
import { cvvBannerData } from './cards.ts';

const FEATURED_BANKS = { HDFC: 'NB_HDFC', ICICI: 'NB_ICICI', SBI: 'NB_SBI', Axis: 'NB_AXIS' };

const EMI_BANKS = [
  { label: 'HDFC Bank', value: 'HDFC', emiOfferId: 'emi_hdfc_3', minimumAmount: 1500, maximumAmount: 50_000 },
  { label: 'ICICI Bank', value: 'ICICI', emiOfferId: 'emi_icici_3', minimumAmount: 1500, maximumAmount: 50_000 },
  { label: 'Axis Bank', value: 'AXIS', emiOfferId: 'emi_axis_3', minimumAmount: 5000, maximumAmount: 50_000 },
] satisfies Sent<typeof emiBank>[];

/** The ways to pay for an order, in the order of its payment page. */
export function paymentMethods(origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;

  const way = (method: string, paymentPartner: string, title: string, picture: string, subtitle = '') => ({
    method,
    shouldShow: true,
    paymentType: 'ORDER',
    paymentPartner,
    paymentInfoKey: paymentInfoKeyOf(method),
    paymentInfo: { paymentType: method },
    analytics: { methodType: paymentPartner, method },
    sectionStyle: 'radio',
    display: { icon: icon(picture), title, subtitle },
  });
  const group = (method: string, sectionTitle: string, title: string, picture: string) => ({
    sectionType: 'compound',
    method,
    shouldShow: true,
    sectionTitle,
    display: { icon: icon(picture), title, newTitle: title },
  });
  const solo = (...args: Parameters<typeof way>) => ({ ...way(...args), sectionType: 'solo', sectionStyle: '' });

  return [
    {
      ...group('UPI', 'Pay online', 'UPI', 'upi'),
      methods: [
        way('PHONEPE_GOKWIK', 'gokwik', 'PhonePe', 'phone'),
        way('GPAY_GOKWIK', 'gokwik', 'Google Pay', 'phone'),
        way('PAYTM_GOKWIK', 'gokwik', 'Paytm', 'phone'),
        way('UPI', 'gokwik', 'Any UPI app', 'upi', 'Pay with your UPI ID'),
      ],
    },
    {
      ...group('UPI_APPS', '', 'UPI with rewards', 'gift'),
      methods: [
        way('PHONEPE_JUSPAY', 'juspay', 'PhonePe UPI', 'phone'),
        way('GPAY_JUSPAY', 'juspay', 'Google Pay UPI', 'phone'),
        way('PAYTM_JUSPAY', 'juspay', 'Paytm UPI', 'phone'),
      ],
    },
    {
      ...group('CARD', '', 'Saved cards', 'card'),
      isCard: true,
      methods: [way('CARD', 'juspay', 'Saved cards', 'card')],
    },
    {
      ...solo('CARD', 'juspay', 'Credit or debit card', 'card'),
      innerDisplay: { title: 'Visa, Mastercard, RuPay and American Express' },
      cardData: { cvvBannerData: cvvBannerData(origin) },
    },
    {
      ...solo('NO_COST_EMI', 'juspay', 'No-cost EMI', 'calendar'),
      innerDisplay: { title: 'Three monthly instalments by credit card, without interest' },
      emi: { minimumAmount: '1499', maximumAmount: '50000', emiTenure: 3, emiType: 'NO_COST_EMI', cardType: 'CREDIT' },
      supportedBanks: EMI_BANKS,
      cardData: { cvvBannerData: cvvBannerData(origin) },
    },
    {
      ...solo('NET_BANKING', 'juspay', 'Net banking', 'bank'),
      featuredBanks: Object.entries(FEATURED_BANKS).map(([name, value]) => ({
        name,
        value,
        icon: `${origin}/images/marks/${name.toLowerCase()}.svg`,
      })),
    },
    {
      ...group('WALLETS', '', 'Wallets', 'wallet'),
      methods: [
        way('PHONEPE', 'juspay', 'PhonePe Wallet', 'wallet'),
        way('PAYZAPP', 'juspay', 'PayZapp', 'wallet'),
        way('MOBIKWIK', 'juspay', 'MobiKwik', 'wallet'),
        way('FREECHARGE', 'juspay', 'Freecharge', 'wallet'),
      ],
    },
    { ...solo('CRED', 'cred', 'CRED pay', 'card'), tag: 'Members' },
    {
      ...group('BNPL', '', 'Pay later', 'calendar'),
      methods: [
        way('SIMPL', 'juspay', 'Simpl', 'calendar'),
        {
          ...way('LAZYPAY', 'juspay', 'LazyPay', 'calendar'),
          otpScreenData: {
            title: 'Link your LazyPay account',
            subtitle: 'Enter the code that we have sent to ',
            resendText: 'Resend in ',
            description: 'You only have to do this once.',
            crossIcon: icon('close'),
          } satisfies Sent<typeof otpScreenTexts>,
        },
        {
          ...way('SIMPLPAYIN3', 'gokwik', 'Simpl Pay in 3', 'calendar', 'Three instalments, without interest'),
          minAmountLimit: 300,
          maxAmountLimit: 25_000,
          modalData: {
            text: 'Pay in 3',
            subtext: 'a month',
            subtitle: 'No interest and no fees',
            crossIcon: icon('close'),
            transactions: [{ id: 1, label: 'Due on' }, { id: 2, label: 'Due on' }, { id: 3 }],
          } satisfies Sent<typeof payInThreeTexts>,
        },
        {
          ...way('SNAPMINT', 'juspay', 'Snapmint', 'calendar', 'Instalments without a card'),
          buttonText: 'Choose a plan',
          emi: { minimumAmount: '299', maximumAmount: '50000' },
        },
      ],
    },
    { ...solo('PARTIAL_COD', 'gokwik', 'Partial Cash on Delivery', 'cash'), sectionTitle: 'On delivery' },
    {
      ...solo('CASH_ON_DELIVERY', 'checkmo', 'Cash on Delivery', 'cash'),
      analytics: { methodType: 'COD', method: 'COD' },
    },
  ].map((section) => section satisfies Sent<typeof paymentSection>);
}
