import { CommonActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';

import { ISHA } from '../../../../backend/data/people';
import { wayOn } from './wayOn';

const open = () =>
  act(() => navigationRef.dispatch(CommonActions.navigate('QuestionsInterstitial', { categoryFromUrl: 'hair' })));

test.each([
  [true, undefined, undefined],
  [
    false,
    true,
    { name: 'Root', params: { screen: 'SecondOpinion', fromScreen: 'QuestionsInterstitial', categoryFromUrl: 'hair' } },
  ],
  [true, true, { name: 'Root', params: { screen: 'Consult' } }],
  [true, false, { name: 'SecondOpinion' }],
])('e-mail %s, appointment %s', (emailRegistered, scheduledAvailable, target) => {
  const way = wayOn({ isLoggedIn: true, emailRegistered, scheduledAvailable, categoryFromUrl: 'hair' });
  expect(way).toEqual(target && { type: 'REPLACE', payload: target });
});

test('a guest logs in first, and the category waits', async () => {
  const app = await mountApp();
  await open();
  await app.until(() => expect(app.stack()).toHaveLength(3));
  expect(navigationRef.getRootState()?.routes[2]?.params).toMatchObject({
    loginNavigationRoute: 'QuestionsInterstitial',
    navigationRouteParams: { categoryFromUrl: 'hair' },
  });
});

test('a customer goes on although the check fails, and the skeleton leaves the stack', async () => {
  const app = await mountApp({ customer: ISHA });
  app.standIn.faults.set({ path: '/portal/consult/future-appointment', kind: 'failing' });
  await open();
  await app.until(() => expect(app.stack()).not.toContain('QuestionsInterstitial'));
});
