import { act, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { useRawUserStore } from '@/session/user';

test('a guest on the profile starts anew as soon as nobody is asking any more who they are', async () => {
  const app = await mountApp();
  const setAsking = (isUserHydration: boolean) =>
    act(() => useRawUserStore.getState().updateUserStore({ isUserHydration }));
  await setAsking(true);
  await open('MyProfile');
  await screen.findByLabelText('logoutCTA');
  await app.pass(1000);
  expect(app.route()?.name).toBe('MyProfile');

  await setAsking(false);
  expect(app.stack().at(-1)).toBe('PostLogout');
  await app.until(() => expect(app.route()?.name).toBe('Home'));
});
