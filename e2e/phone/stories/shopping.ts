/*
 * Takes one phone through two purchases and a change of customer, once with native modules that
 * answer and once with silent ones. Orders are confirmed twice over, by the number on the screen
 * and by the back end's ledger.
 */
import { equal } from 'node:assert/strict';

import { MEERA, ROHAN } from '../../../backend/data/people.ts';
import type { PhoneCustomer } from '../customer.ts';
import { passLogin, passLoginByMessage, payByCard } from '../shopping.ts';
import { story } from '../story.ts';

/**
 * The count is of all orders so far, not of new ones: 1 after the first purchase and 2 after the
 * second.
 */
async function seeOrder({ phone, see }: PhoneCustomer, count: number): Promise<void> {
  await see(/^#ZV2\d{5}$/);
  equal(phone.backend.ledger().filter(({ kind }) => kind === 'order').length, count);
}

async function shop(customer: PhoneCustomer): Promise<void> {
  const { goTo, logOut, phone, see, tap } = customer;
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

  // Meera is still logged in, so "Place Order" leads straight to the payment.
  await goTo('ATCInterstitial', { products: { 'onion-shampoo': 1 } });
  await tap('Place Order');
  await payByCard(customer);
  await tap('Pay');
  await seeOrder(customer, 2);

  await logOut();
  // On Android the first login types the password and this one reads it from a message, so one
  // story covers both ways.
  await (phone.device.platform === 'android' ? passLoginByMessage : passLogin)(customer, ROHAN.phoneNumber);
  await see(`Hi ${ROHAN.firstName}`);
  await goTo('MyProfile');
  await see(`Hi ${ROHAN.firstName} ${ROHAN.lastName}`);
}

story('a guest buys by cash and by card, and makes way for another customer', shop);
story('a purchase on a phone that answers nothing', shop, { silent: /./ });
