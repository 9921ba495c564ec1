/*
 * Follows purchases and logins in a build with the kits of outside services, and checks what those
 * kits were told. The phone keeps each call in one list, in order, as service, method and
 * arguments, and the stories filter that list. The list is never emptied, so later checks also see
 * what earlier customers caused.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { compact, uniq } from 'es-toolkit';

import { MEERA, ROHAN } from '../../../backend/data/people.ts';
import { patientIdOf } from '../../../backend/features/habit-home/health.ts';
import type { PhoneCustomer } from '../customer.ts';
import { passLogin, payByCard } from '../shopping.ts';
import { story } from '../story.ts';

const PRODUCT = 'http://localhost:4010/product/onion-shampoo';

/**
 * The first "Place Order" leads a guest to the login, and the second one, after it, to the
 * payment.
 */
async function goAndPay({ tap }: PhoneCustomer, logIn: () => Promise<void>): Promise<void> {
  await tap('addToCartCta');
  await tap(/^Go to Cart/);
  await tap('Place Order');
  await logIn();
  await tap('Place Order');
}

async function buyAndLeave(customer: PhoneCustomer): Promise<void> {
  const { see, tap } = customer;
  await goAndPay(customer, () => passLogin(customer, MEERA.phoneNumber));
  await payByCard(customer);
  await see(/^#ZV2\d{5}$/);
  await tap('Back');
  await tap('tab-profile');
  await tap('Logout');
  await see('Good to see you');
}

story(
  'the kits of outside services hear of a purchase, and of customers who come and go',
  async (customer) => {
    const { followLink, phone, see } = customer;
    await buyAndLeave(customer);
    // Gives the arguments alone, one list for each call: an entry of 'juspay', 'process',
    // 'cardTxn' becomes ['cardTxn'].
    const wordsTo = (service: string, method: string) =>
      phone.heard.filter(([to, name]) => to === service && name === method).map(([, , ...words]) => words);
    // An iPhone forgets it when this service starts.
    equal(phone.deeds.includes('learns the button CLOSE'), phone.device.platform === 'ios');

    deepEqual(wordsTo('juspay', 'process'), [['cardTxn']]);
    // Here the same customer may be named repeatedly, but nobody else.
    deepEqual(uniq(wordsTo('mixpanel', 'identify').flat()), [MEERA.phoneNumber]);
    // The profile's type is unknown. Object() lets its field be read, and turns a missing profile
    // into an empty object.
    const identities = wordsTo('clevertap', 'onUserLogin').map(([profile]) => Object(profile).Identity);
    // Unlike above, repeats aren't dropped: one login has to be told exactly once.
    deepEqual(identities, [MEERA.phoneNumber]);
    deepEqual(
      wordsTo('firebase', 'setUserProperty').findLast(([name]) => name === 'ct_userId'),
      ['ct_userId', `clevertap-${MEERA.phoneNumber}`],
    );
    ok(wordsTo('firebase', 'logEvent').some(([name]) => name === 'purchase'));
    deepEqual(wordsTo('crashlytics', 'recordErrorPromise'), []);

    // A second customer on the same phone, to show that the gateway is started anew with their
    // address and doesn't keep the first one's. This purchase stops at the payment page.
    await followLink(PRODUCT);
    await goAndPay(customer, () => passLogin(customer, ROHAN.phoneNumber));
    await see('method-CARD');
    // Calls without an address are dropped, and so are repeats. The order is that of the logins.
    deepEqual(uniq(compact(wordsTo('juspay', 'initiate').flat())), [MEERA.email, ROHAN.email]);
  },
  { hasKits: true, link: PRODUCT, isLinkPushed: true, reminderButton: 'CLOSE' },
);
// The lookahead spares one method of the gateway: HyperSdkReact.process answers, while the kit's
// other methods stay silent.
story('a purchase beside kits that answer nothing', buyAndLeave, {
  hasKits: true,
  link: PRODUCT,
  // Without the gateway's word nobody has paid.
  silent: /^(RNBranch|Mixpanel|CleverTap|NativeRNFB|HyperSdkReact\.(?!process)|Rook)/,
});
story(
  "an iPhone's steps go into the record of the customer, until they leave",
  async (customer) => {
    const { phone, see, tap } = customer;
    await tap('tab-coach');
    await passLogin(customer, MEERA.phoneNumber);
    await phone.clock.pass(3000);
    await tap('tab-profile');
    await tap('Logout');
    await see('Good to see you');
    // The order matters: the record's owner is set before updates are turned on, and updates are
    // turned off before the owner is cleared, so no steps are sent without one.
    deepEqual(
      phone.heard.filter(([service, name]) => service === 'rook' && name !== 'initRook').map(([, ...words]) => words),
      [
        ['disableBackGroundUpdates'],
        ['updateUserID', patientIdOf(MEERA)],
        ['enableBackGroundUpdates'],
        ['disableBackGroundUpdates'],
        ['clearUserID'],
      ],
    );
  },
  { hasKits: true, platforms: ['ios'] },
);
