import type { Sent } from '@/core/shape';
import type { savedCardsPage } from '@/screens/account/wallet/SavedPaymentMethods/shape';
import type { cvvBanner } from '@/screens/payments/CreditAndDebitCard/CvvHelp';
import type { cardSettings } from '@/shared/payments/cards';

/** Numbers that pass the check digit and belong to nobody. Any CVV and any date to come will do. */
export const SAMPLE_CARDS = {
  indian: '5555555555554444',
  indianVisa: '4111111111111111',
  fourDigitCvv: '378282246310005',
  foreign: '4242424242424242',
  meal: '6375130000000001',
  /** Of a bank that lends instalments. */
  emi: '4012888888881881',
} as const;

const issued = (brand: string, bank: string, country = 'INDIA') => ({ brand, bank, country });

/** What the gateway knows, by a card's first six digits. */
export const CARD_RANGES: ReadonlyMap<string, ReturnType<typeof issued>> = new Map([
  ['555555', issued('MASTER', 'Canara Bank')],
  ['411111', issued('VISA', 'ICICI Bank Limited')],
  ['378282', issued('AMEX', 'American Express')],
  ['608001', issued('RUPAY', 'State Bank of India')],
  ['424242', issued('VISA', 'Harbour Savings Bank', 'UNITED STATES')],
  ['637513', issued('SODEXO', 'Sodexo')],
  ['401288', issued('VISA', 'HDFC Bank Limited')],
]);

export const cvvBannerData = (origin: string) =>
  ({
    title: 'What is the CVV?',
    description: 'The three digits on the back of your card, or the four on the front of an American Express card.',
    image: `${origin}/images/card.svg`,
  }) satisfies Sent<typeof cvvBanner>;

/** How the app shows cards: at the payment, and in the account. */
export function cardProviderMapping(origin: string) {
  const mark = (brand: string) => `${origin}/images/marks/${brand.toLowerCase()}.svg`;
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  const names = { VISA: 'Visa', MASTER: 'Mastercard', RUPAY: 'RuPay', AMEX: 'American Express', SODEXO: 'Sodexo' };
  const atThePayment = {
    showSavedCards: true,
    provider: Object.fromEntries(Object.entries(names).map(([brand, name]) => [brand, { name, image: mark(brand) }])),
    cvvLengthOnCardType: { 3: ['VISA', 'MASTER', 'RUPAY', 'SODEXO'], 4: ['AMEX'] },
    errorState: { unsupportedCardText: 'Unsupported Card', invalidCardNumberText: 'Invalid Card Number' },
    supportedCard: { title: 'We accept', images: ['VISA', 'MASTER', 'RUPAY', 'AMEX'].map(mark) },
    infoBanner: { image: icon('tips'), text: 'Cards that were issued <b>in India</b> can pay here.' },
    callout: {
      saveCardText: 'Save this card for my next order',
      calloutData: [{ image: `${origin}/images/shield.svg`, text: 'Your CVV is never saved.' }],
    },
    infoBannerNoCost: {
      image: icon('tag'),
      text: '<b>No interest and no fees</b> with a credit card of a partner bank.',
    },
    calloutNoCost: {
      noCostEmi: true,
      saveCardText: 'Your instalments',
      calloutData: [{ image: icon('wallet'), text: '<b>₹__AMOUNT__ a month</b> for __MONTHS__ months' }],
    },
  } satisfies Sent<typeof cardSettings>;
  const inTheAccount = {
    paymentMethodsPage: { sectionName: 'Saved Cards', entryPoint: 'My Profile', deleteText: 'Delete' },
    deleteModalData: {
      title: 'Delete this card?',
      description: ['You will have to type it again to pay with it.'],
      buttons: [
        { type: 'CANCEL', text: 'Keep', textColor: '#212121', backgroundColor: '#FFFFFF', borderColor: '#BDBDBD' },
        { type: 'DELETE', text: 'Delete', textColor: '#FFFFFF', backgroundColor: '#C62828', borderColor: '#C62828' },
      ],
    },
  } satisfies Sent<typeof savedCardsPage>;
  return {
    ...atThePayment,
    ...inTheAccount,
    SODEXO: { supportedCard: { title: 'We accept', images: [mark('SODEXO')] } } satisfies Sent<typeof cardSettings>,
  };
}
