/*
 * Compares a customer's contacts with the shop's customers, starting from the offer that openOffer
 * brings up after a login. One journey follows a found friend until after the logout, when no
 * trace may remain; the other has the comparison fail and then repeats it.
 */
import { deepEqual, ok } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import type { Customer } from '../../journey.ts';
import { journey } from '../../journey.ts';
import { logIn, logOut } from '../../login.ts';
import { findTraces } from '../../traces.ts';

const UPLOAD = '/portal/user/sync-contacts';

/** A link of the campaign for friends has the offer come up over the home page. */
async function openOffer({ open, page, see }: Customer): Promise<void> {
  await open('ZV');
  await see('Good to see you');
  await logIn(page, MEERA);
  await see('Hi Meera');
  await open('ZV', '/?utm_campaign=find-friends');
  await see('Find my contacts');
}

journey('a customer finds the friends who are customers, and nobody else sees them', async (customer) => {
  const { page, see, tap } = customer;
  await openOffer(customer);
  await tap('Find my contacts');
  await see('Farah Khan');
  await see('See what they order');
  await tap('Back');
  await see('Hi Meera');

  const friend = ['Farah Khan', '9000000012'];
  // The search must find the friend while the customer is logged in. Otherwise the empty result
  // after the logout would prove nothing.
  ok((await findTraces(page, friend)).length > 0, 'The app keeps contacts where the search finds none');
  await logOut(page);
  await see('Good to see you');
  deepEqual(await findTraces(page, friend), []);
});

journey(
  'contacts that can’t be compared leave the customer where they were, and can be tried again',
  async (customer) => {
    const { backend, open, see, tap } = customer;
    await openOffer(customer);
    const { faults } = await backend('ZV');
    faults.set({ path: UPLOAD, kind: 'failing' });
    await tap('Find my contacts');
    await see('We couldn’t compare your contacts. Please try again.');
    await see('Hi Meera');

    faults.clear();
    // The offer is called up by its link again, as the failure has led back to the home page.
    await open('ZV', '/?utm_campaign=find-friends');
    await tap('Find my contacts');
    await see('Farah Khan');
  },
);
