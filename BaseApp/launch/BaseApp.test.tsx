import { screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { createStandIn } from '@testing/standIn';

import { MEERA } from '../../backend/data/people.ts';

test.each([
  ['a customer', MEERA, 'Hi Meera'],
  ['a guest', undefined, 'Good to see you'],
])('the icon leads %s to their home page', async (_, customer, greeting) => {
  const app = await mountApp({ customer });
  expect(await screen.findByText(greeting)).toBeTruthy();
  expect([app.stack(), app.route()?.name]).toEqual([['Root'], 'Home']);
});

test('a configuration with no tab that the app can show gives the built-in ones', async () => {
  const standIn = createStandIn();
  // The stand-in lays these over its own tabs, one by one.
  const tabs = ['Games', 'Reels', 'Quiz', 'Friends', 'Live', 'Clubs'].map((name) => ({ name, isEnable: true }));
  standIn.configure({ bottomTabs: { initialRoute: 'Games', tabs } });
  const app = await mountApp({ standIn });
  expect(app.route()?.name).toBe('Home');
  expect(await screen.findByText('Good to see you')).toBeTruthy();
});
