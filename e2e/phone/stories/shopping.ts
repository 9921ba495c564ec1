import { equal } from 'node:assert/strict';

import { SAMPLE_CARDS } from '../../../backend/data/paying/cards.ts';
import { MEERA, ONE_TIME_PASSWORD, ROHAN } from '../../../backend/data/people.ts';
import type { PhoneCustomer } from '../customer.ts';
import { story } from '../story.ts';

async function passLogin({ tap, type }: PhoneCustomer, phoneNumber: string): Promise<void> {
  await type('phoneNumber', phoneNumber);
  await tap('Get OTP');
  await type('otp', ONE_TIME_PASSWORD);
}

async function seeOrder({ phone, see }: PhoneCustomer, count: number): Promise<void> {
  await see(/^#ZV2\d{5}$/);
  equal(phone.backend.ledger().filter(({ kind }) => kind === 'order').length, count);
}

async function shop(customer: PhoneCustomer): Promise<void> {
  const { goTo, logOut, see, tap, type } = customer;
  await see('Good to see you');
  await goTo('ProductPage', { urlKey: 'onion-shampoo' });
  await tap('addToCartCta');
  await tap(/^Go to Cart/);
  await tap('Place Order');
  await passLogin(customer, MEERA.phoneNumber);
  await tap('Place Order');
  await tap('method-CASH_ON_DELIVERY');
  await tap('pay-CASH_ON_DELIVERY');
  await seeOrder(customer, 1);

  await goTo('ATCInterstitial', { products: { 'onion-shampoo': 1 } });
  await tap('Place Order');
  await tap('method-CARD');
  await tap('Enter card details');
  await type('Card number', SAMPLE_CARDS.indian);
  await type('Valid through (MM/YY)', '12/99');
  await type('CVV', '739');
  await type('Name on card', 'Meera Nair');
  await tap('pay-CARD');
  await tap('Pay');
  await seeOrder(customer, 2);

  await logOut();
  await passLogin(customer, ROHAN.phoneNumber);
  await goTo('MyProfile');
  await see(`Hi ${ROHAN.firstName} ${ROHAN.lastName}`);
}

story('a guest buys by cash and by card, and makes way for another customer', shop);
story('so does a guest whose phone answers nothing the first time', shop, { silent: /./ });
