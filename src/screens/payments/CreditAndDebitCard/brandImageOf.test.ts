/*
 * Checks which picture a card gets, from its brand, its country and the form it is typed into. The
 * expected "" (no picture) and undefined (keep the last one) are different results.
 */
import { cardSettings, DEFAULT_CARD_IMAGE } from '@/shared/payments/cards';

import { brandImageOf } from './brandImageOf';

const VISA = 'https://img.example/visa.png';
/**
 * Built through `cardSettings`, so that the looks have the form `brandImageOf` reads.
 */
const { provider } = cardSettings({
  provider: { VISA, RUPAY: { name: 'RuPay', image: 'https://img.example/rupay.png' }, SODEXO: { name: 'Sodexo' } },
})!;

test.each([
  ['', '', undefined, DEFAULT_CARD_IMAGE],
  ['VISA', 'India', undefined, VISA],
  ['VISA', 'NULL', undefined, undefined],
  ['AMEX', 'INDIA', undefined, undefined],
  ['RUPAY', 'INDIA', undefined, DEFAULT_CARD_IMAGE],
  ['RUPAY', 'INDIA', 'SODEXO', ''],
  ['SODEXO', 'INDIA', undefined, ''],
  ['SODEXO', 'INDIA', 'SODEXO', DEFAULT_CARD_IMAGE],
])(
  'a card of brand "%s" from "%s" in the form %s shows %s',
  (cardProvider, cardProviderCountry, paymentInfoKey, image) => {
    expect(brandImageOf({ cardProvider, cardProviderCountry, paymentInfoKey, provider })).toBe(image);
  },
);
