/*
 * Checks that a logout removes a customer's data and that a link with a token logs its customer
 * in. The same list of known values is searched for three times: while logged in, after the
 * logout, and after another customer's login.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';

import { TOKEN_MARK } from '../../../backend/customers.ts';
import { MEERA, MEERAS_LINK_TOKEN } from '../../../backend/data/people.ts';
import { journey } from '../../journey.ts';
import { logIn, logOut } from '../../login.ts';
import { findTraces } from '../../traces.ts';

const ARJUN = { phoneNumber: '9000000001', firstName: 'Arjun', lastName: 'Rao', email: 'arjun.rao@example.com' };
const MEERAS_HOME = 'Hi Meera';

journey('who logs out leaves nothing behind for the next customer', async ({ open, page, see }) => {
  await open('ZV');
  await see('Good to see you');
  await logIn(page, MEERA);
  await see(MEERAS_HOME);

  const { id, phoneNumber, firstName, lastName, email } = MEERA;
  const tokens = await page.evaluate(
    (mark) => Object.values<string>(localStorage).filter((text) => text.startsWith(mark)),
    TOKEN_MARK,
  );
  // Should the tokens be kept differently, the search would go without them and still pass, so
  // their number is checked first.
  equal(tokens.length, 2, 'The app keeps its login in another way now');
  const known = [id, phoneNumber, firstName, lastName, email, ...tokens];
  const traces = await findTraces(page, known);
  // Each kind of place must give a hit before the logout, which shows that the later empty results
  // aren't due to a blind search.
  for (const place of ['stored', 'store', 'query']) {
    ok(
      traces.some((trace) => trace.startsWith(place)),
      `The search finds no ${place} at all, so it would miss one`,
    );
  }

  ok(await logOut(page));
  await see('Good to see you');
  deepEqual(await findTraces(page, known), []);
  await logIn(page, ARJUN);
  await see('Hi Arjun');
  // Searched once more because a login could bring back what the former customer left.
  deepEqual(await findTraces(page, known), []);
});

journey('a link with a login token opens the app for its customer', async ({ open, see }) => {
  await open('ZV', `/?_branch_referrer=x&userLogin=true&appScreen=Home&token=${MEERAS_LINK_TOKEN}`);
  await see(MEERAS_HOME);
});
