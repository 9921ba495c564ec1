import { act } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { AppState } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { checkIsLoggedIn } from '@/session/user';

import { MEERA } from '../../backend/data/people.ts';

const changes = jest.spyOn(AppState, 'addEventListener');

function moveApp(state: 'background' | 'active') {
  AppState.currentState = state;
  for (const [type, listener] of changes.mock.calls) if (type === 'change') listener(state);
}

test.each([
  ['the login opens', async () => navigationRef.navigate('Auth', {})],
  [
    'she comes back to the app',
    async () => {
      moveApp('background');
      await Promise.resolve();
      moveApp('active');
    },
  ],
])('a customer whom the launch took for a guest is known again when %s', async (_, happen) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/user', kind: 'failing', times: 3 });
  await app.relaunch();
  await app.pass(5000);
  expect(checkIsLoggedIn()).toBe(false);
  await act(happen);
  await app.until(() => expect(checkIsLoggedIn()).toBe(true));
  expect(app.stack()).toEqual(['Root']);
});
