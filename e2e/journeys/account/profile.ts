/*
 * Plays what customers do with their profile: changing a name, logging out and deleting the
 * account. Two journeys make the back end refuse a step and check that the app loses nothing by
 * it. The other concern is what stays behind: after a log-out or a deletion, the page is searched
 * for the details of the customer who left.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { MEERA } from '../../../backend/data/people.ts';
import { journey } from '../../journey.ts';
import { findTraces } from '../../traces.ts';

/**
 * The number is a new one, so the login needs the name and email as well.
 */
const ARJUN = { phoneNumber: '9000000001', firstName: 'Arjun', lastName: 'Rao', email: 'arjun.rao@example.com' };
const GUESTS_HOME = 'Good to see you';

journey(
  'a changed name shows in the profile, and the next customer sees nothing of the first',
  async ({ goTo, logIn, open, page, see, tap }) => {
    // Has to start on the profile, and returns there after each entry so that the next one can be
    // tapped. Entries are opened in the order they are written.
    async function visit(pages: Readonly<Record<string, string>>): Promise<void> {
      for (const [entry, text] of Object.entries(pages)) {
        await tap(entry);
        await see(text);
        await goTo('MyProfile');
      }
    }
    await open('ZV');
    await logIn(MEERA.phoneNumber);
    await tap('Profile');
    await tap('Hi Meera Nair');
    await page.getByLabel('First Name').fill('Mirabai');
    await tap('Save');
    await see('Hi Mirabai Nair');
    // Opening these pages makes the app load the first customer's orders, wallet and cards.
    // Without that, the search for leftovers further down would prove little.
    await visit({ 'My Orders': 'Delivered', 'My Wallet': '250', 'Payment Methods': 'Salary card' });

    await tap('Logout');
    await see(GUESTS_HOME);
    await logIn(ARJUN);
    await tap('Profile');
    await see('Hi Arjun Rao');
    await see('Balance: ₹0');
    await visit({
      'My Orders': 'No orders placed yet!',
      'My Wallet': '0',
      'Payment Methods': 'No saved payment methods found',
      'My Addresses': 'No saved addresses',
    });
    // The changed name is used, not the old one, as it is the last that the app showed.
    const ofTheFirst = ['Mirabai', MEERA.phoneNumber, MEERA.email, 'Salary card'];
    deepEqual(await findTraces(page, ofTheFirst), []);
    equal(await page.getByText(new RegExp(ofTheFirst.join('|'))).count(), 0);
  },
);

journey('a failed log-out from the profile keeps login and cart', async ({ backend, goTo, logIn, open, see, tap }) => {
  await open('ZV');
  await logIn(MEERA.phoneNumber);
  await goTo('ATCInterstitial', { products: { 'rosemary-hair-growth-serum': 1 } });
  await see('Place Order');
  // Set after the cart is filled and for the log-out's path alone, so the profile and the cart
  // still load.
  (await backend('ZV')).faults.set({ path: '/portal/auth/logout', kind: 'failing' });
  await goTo('MyProfile');
  await tap('Logout');
  await see("We couldn't log you out. Please try again.");
  await see('Hi Meera Nair');
  await goTo('Cart');
  await see('Rosemary Hair Growth Serum');
});

journey(
  'an account is deleted from the profile in three steps; a refusal keeps login and sheet',
  async ({ backend, logIn, open, page, see, tap }) => {
    await open('ZV');
    await logIn(MEERA.phoneNumber);
    await tap('Profile');
    await tap('Hi Meera Nair');
    await tap('Delete User Account');
    await tap('Delete Anyway');
    await tap('I get too many messages');
    await tap('Continue');
    // Typed in small letters on purpose: the field is expected to hold capitals further down, and
    // to keep them through the refusal.
    await page.getByLabel('Type DELETE').fill('delete');

    // Only the first attempt is refused. The second press goes out from the same open sheet, with
    // nothing typed again.
    (await backend('ZV')).faults.set({ path: '/portal/user/v2', kind: 'failing', times: 1 });
    await tap('Delete My Account');
    await see('Something went wrong Please try again');
    equal(await page.getByLabel('Type DELETE').inputValue(), 'DELETE');

    // The back end deletes only for somebody who is still logged in.
    await tap('Delete My Account');
    await see('Your account is deleted');
    await tap('Okay');
    await see(GUESTS_HOME);
    deepEqual(await findTraces(page, [MEERA.phoneNumber, MEERA.email]), []);
  },
);
