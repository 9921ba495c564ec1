/*
 * Runs the whole app to check when the profile sends its visitor away: only once it is settled
 * that they are a guest, and not for good when the launch merely failed to learn who they are.
 */
import { act, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { useRawUserStore } from '@/session/user';

import { MEERA } from '../../backend/data/people.ts';

test('a guest on the profile starts anew as soon as nobody is asking any more who they are', async () => {
  const app = await mountApp();
  const setAsking = (isUserHydration: boolean) =>
    act(() => useRawUserStore.getState().updateUserStore({ isUserHydration }));
  await setAsking(true);
  await open('MyProfile');
  await screen.findByLabelText('logoutCTA');
  // Time passes to show that an open question alone moves nobody.
  await app.pass(1000);
  expect(app.route()?.name).toBe('MyProfile');

  await setAsking(false);
  expect(app.stack().at(-1)).toBe('PostLogout');
  await app.until(() => expect(app.route()?.name).toBe('Home'));
});

test('a customer of whom the launch heard nothing gets to their profile the second time', async () => {
  const standIn = createStandIn();
  standIn.faults.set({ path: '/portal/user', kind: 'failing' });
  const app = await mountApp({ customer: MEERA, standIn });
  await app.pass(5000);
  // The fault must end before the first visit, because that visit asks again who the customer is.
  standIn.faults.clear();
  await open('MyProfile');
  await app.pass(3000);
  // The first visit still leads away, since the answer comes too late for it.
  expect(app.route()?.name).toBe('Home');

  await open('MyProfile');
  await app.pass(3000);
  expect(app.route()?.name).toBe('MyProfile');
});
