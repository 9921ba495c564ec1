/*
 * Puts the address form through awkward answers: a pincode lookup overtaken by a correction, a
 * save that is refused, and a save answered after the log-out. `save` returns the body that the
 * app sent, for comparison with what was typed. `delayAnswer` lets a journey choose when an answer
 * reaches the page, and so the order in which answers come in. The last journey then searches for
 * remains of the addresses.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { field, fill } from '../../fields.ts';
import { type Customer, journey } from '../../journey.ts';
import { findTraces } from '../../traces.ts';

const ARJUN = { phoneNumber: '9000000001', firstName: 'Arjun', lastName: 'Rao' };

/** Presses Save, and tells what the app has sent. */
async function save({ page, tap }: Customer): Promise<Record<string, unknown>> {
  // The wait starts along with the tap, so a quick answer can't be missed. The status isn't looked
  // at: a refused save returns its body too.
  const [answer] = await Promise.all([
    page.waitForResponse((it) => it.url().endsWith('/address/V2') && it.request().method() === 'PUT'),
    tap('Save'),
  ]);
  return answer.request().postDataJSON() as Record<string, unknown>;
}

/** The back end answers at once, but its answer stays on the way until `arrive` is called. */
async function delayAnswer({ page }: Customer, address: RegExp) {
  // Two gates: the first opens when the back end has answered, the second when the journey lets
  // that answer through.
  const [answered, released] = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
  await page.route(address, async (route) => {
    // `fetch` really sends the request, so the back end has acted while the page is still waiting.
    const response = await route.fetch();
    answered.resolve();
    // Once released, the promise stays resolved, so later requests to the same address pass
    // without a stop.
    await released.promise;
    await route.fulfill({ response });
  });
  async function arrive(): Promise<void> {
    // The wait is set up before the release, and `finished` holds until the body is complete, so
    // the caller goes on with the answer delivered.
    const arrival = page.waitForResponse(address);
    released.resolve();
    await (await arrival).finished();
  }
  return { isOnItsWay: answered.promise, arrive };
}

journey('a pincode that is corrected during its lookup gets its own town', async (customer) => {
  const { open, logIn, goTo, see } = customer;
  await open('ZV');
  await logIn(ARJUN);
  await goTo('AddNewAddress');
  // The pattern holds back the lookup of 411001 alone; that of 560001 is answered at once and so
  // overtakes it.
  const first = await delayAnswer(customer, /pincode=411001/);
  await fill(customer, { Name: 'Arjun Rao', Address: '12 MG Road', Pincode: '411001' });
  await fill(customer, { Pincode: '560001' });
  await see('Delivery to Bengaluru in 2 to 4 days');
  // Pune's answer arrives now, after Bengaluru's has been shown. If it were still applied, the
  // save below would send the wrong city.
  await first.arrive();

  // Country code and blanks must be dropped on the way: 91 98765 43210 is sent as 9876543210.
  await fill(customer, { 'Phone Number': '91 98765 43210', Email: 'front.desk@my-clinic.in' });
  const { city, state, regionCode, phoneNumber, addressEmail } = await save(customer);
  deepEqual(
    [city, state, regionCode, phoneNumber, addressEmail],
    ['Bengaluru', 'Karnataka', 'KA', '9876543210', 'front.desk@my-clinic.in'],
  );
  await see('Hi Arjun');
});

journey('an address that is not delivered to is refused, and stays in the form', async (customer) => {
  const { open, logIn, goTo, see, tap } = customer;
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('AddNewAddress');
  await fill(customer, { Name: 'Meera Nair', Address: '4 Palace Road', Pincode: '999999', City: 'Agartala' });
  await tap('Choose a state');
  await tap('Tripura');
  await save(customer);
  await see('We do not deliver to this pincode yet.');
  equal(await field(customer, 'Address').inputValue(), '4 Palace Road');

  // Its lookup knows neither city nor state.
  await fill(customer, { Pincode: '799001' });
  await see('Delivery in 6 to 8 days');
  const { pincode, city, state } = await save(customer);
  // City and state are those entered by hand for the refused pincode; the second lookup must not
  // wipe them.
  deepEqual([pincode, city, state], ['799001', 'Agartala', 'Tripura']);
  await see('Hi Meera');
});

journey('a log-out leaves nothing of the addresses, also when an answer comes late', async (customer) => {
  const { open, logIn, logOut, goTo, see, tap, page } = customer;
  // "Palace Road" covers both streets entered below, number 4 that is saved and number 6 whose
  // answer is held.
  const known = ['Lakeview Residency', 'Palace Road', '88121'];
  const enter = async (street: string) => {
    await goTo('AddNewAddress');
    await fill(customer, { Name: 'Meera Nair', Address: street, Pincode: '411001' });
    await see('Delivery to Pune in 2 to 4 days');
  };
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await enter('4 Palace Road');
  await save(customer);
  await see('Hi Meera');
  // Shows that the search finds her addresses while she is logged in; without this, the empty
  // results below would prove nothing.
  ok((await findTraces(page, known)).length > 0);

  await enter('6 Palace Road');
  const saved = await delayAnswer(customer, /address\/V2$/);
  await tap('Save');
  // The log-out must fall between the back end's answer and its arrival in the app, so the journey
  // waits for the first gate.
  await saved.isOnItsWay;
  ok(await logOut());
  await saved.arrive();
  // Searched twice: after the late answer, and again once another customer has logged in on the
  // same page.
  deepEqual(await findTraces(page, known), []);
  await logIn(ARJUN);
  deepEqual(await findTraces(page, known), []);
});
