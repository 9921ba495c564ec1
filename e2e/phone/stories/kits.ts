import { deepEqual, equal, notEqual, ok } from 'node:assert/strict';

import { uniq } from 'es-toolkit';

import { MEERA } from '../../../backend/data/people.ts';
import type { PhoneCustomer } from '../customer.ts';
import { passLogin, payByCard } from '../shopping.ts';
import { story } from '../story.ts';

/** What Firebase takes for an event's name. */
const VALID_NAME = /^[A-Za-z]\w{0,39}$/;

const OPTIONS = { hasKits: true, link: 'http://localhost:4010/product/onion-shampoo' };

async function buyAndLeave(customer: PhoneCustomer): Promise<void> {
  const { see, tap } = customer;
  await tap('addToCartCta');
  await tap(/^Go to Cart/);
  await tap('Place Order');
  await passLogin(customer, MEERA.phoneNumber);
  await tap('Place Order');
  await payByCard(customer);
  await see(/^#ZV2\d{5}$/);
  await tap('Back');
  await tap('tab-profile');
  await tap('Logout');
  await see('Good to see you');
}

story(
  'the kits of outside services hear of a purchase, and of the customer who comes and goes',
  async (customer) => {
    await buyAndLeave(customer);
    const wordsTo = (service: string, method: string) =>
      customer.phone.heard.filter(([to, name]) => to === service && name === method).map(([, , ...words]) => words);

    deepEqual(wordsTo('juspay', 'process'), [['cardTxn']]);
    deepEqual(uniq(wordsTo('mixpanel', 'identify').flat()), [MEERA.phoneNumber]);
    equal(wordsTo('mixpanel', 'reset').length, 1);
    // This one knows no log-out, so that a stranger takes her place.
    const identities = wordsTo('clevertap', 'onUserLogin').map(([profile]) => Object(profile).Identity);
    deepEqual([identities[0], uniq(identities).length], [MEERA.phoneNumber, 2]);
    notEqual(identities.at(-1), MEERA.phoneNumber);

    const events = wordsTo('firebase', 'logEvent') as [name: string, values: object][];
    ok(events.some(([name]) => name === 'purchase'));
    deepEqual(
      events.filter(
        ([name, values]) => !VALID_NAME.test(name) || Object.values(values).some((value) => typeof value === 'object'),
      ),
      [],
    );
    deepEqual(wordsTo('crashlytics', 'recordErrorPromise'), []);
  },
  OPTIONS,
);
story('a purchase beside kits that answer nothing the first time', buyAndLeave, {
  ...OPTIONS,
  // Without the gateway's word nobody has paid.
  silent: /^(RNBranch|Mixpanel|CleverTap|NativeRNFB|HyperSdkReact\.(?!process))/,
});
