/*
 * Checks that a customer whose record couldn't be fetched at launch is recognised later without
 * logging in again, by either of two events: the login screen opening, or a return to the app.
 */
import { act } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';
import { checkIsLoggedIn } from '@/session/user';

import { MEERA } from '../../backend/data/people.ts';

test.each<[string, (app: MountedApp) => Promise<void>]>([
  ['the login opens', () => act(async () => navigationRef.navigate('Auth', {}))],
  [
    'she comes back to the app',
    async ({ turn }) => {
      await turn('background');
      await turn('active');
    },
  ],
])('a customer whom the launch took for a guest is known again when %s', async (_, happen) => {
  const app = await mountApp({ customer: MEERA });
  // Set after the first mount, so it is the relaunch that runs into the failures and ends with a
  // guest.
  app.standIn.faults.set({ path: '/portal/user', kind: 'failing', times: 3 });
  await app.relaunch();
  await app.pass(5000);
  expect(checkIsLoggedIn()).toBe(false);
  await happen(app);
  await app.until(() => expect(checkIsLoggedIn()).toBe(true));
  expect(app.stack()).toEqual(['Root']);
});
