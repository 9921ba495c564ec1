import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { subscribeToLinks } from '@/core/navigation/linkEvents';
import { navigationRef } from '@/core/navigation/navigationRef';
import { branch } from '@/platform/marketing/branch';
import { useRawUserStore } from '@/session/user';

import type { ActionData } from '../actionTable';
import { navigationActions, readRoute } from './navigation';

const Stack = createNativeStackNavigator<ParamListBase>();
const names = ['Root', 'Auth', 'Cart', 'ProductPage', 'WebPage'];

const run = (name: string, data: ActionData = {}) => act(() => void navigationActions[name]!(data, {} as never));
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);
const logIn = (isLoggedIn: boolean) => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn } });

beforeEach(async () => {
  useRawUserStore.setState({ isUserHydration: false });
  logIn(false);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test.each<[string, ActionData, object]>([
  [
    'its fields are parameters',
    { path: 'ProductPage', urlKey: 'serum', screen: 'Shop', shouldReplace: true },
    { name: 'ProductPage', params: { urlKey: 'serum', screen: 'Shop' } },
  ],
  [
    'the screen inside a navigator gets them too',
    { path: 'Root', screen: 'Shop', category: 'hair', sort: 'price', params: { sort: 'new' } },
    {
      name: 'Root',
      params: { screen: 'Shop', category: 'hair', sort: 'price', params: { category: 'hair', sort: 'new' } },
    },
  ],
  ['a navigator alone', { path: 'Auth', source: 'cart' }, { name: 'Auth', params: { source: 'cart' } }],
])('%s', (_, data, route) => {
  expect(readRoute(data)).toEqual(route);
});

test('screens open on top, in place of the current one, or alone', async () => {
  await run('APP_NAV', { path: 'Cart' });
  await run('APP_NAV', { path: 'ProductPage', urlKey: 'serum' });
  await run('APP_NAV', { path: 'WebPage', url: '/habit', shouldReplace: true });
  expect(openRoutes()).toEqual([
    ['Root', undefined],
    ['Cart', {}],
    ['WebPage', { url: '/habit' }],
  ]);
  await run('RESET_NAV_STACK', { path: 'Cart', isBuyTriggered: true });
  expect(openRoutes()).toEqual([['Cart', { isBuyTriggered: true }]]);
  // Nothing lies below, and the customer must not be stuck.
  await run('NAVIGATE_BACK');
  expect(openRoutes()).toEqual([['Root', undefined]]);
});

test('a screen behind the login opens at once, or after the login with all that it was sent', async () => {
  const data = { path: 'WEBPAGE-TRACKER', url: '/habit' };
  await run('APP_AUTH_NAV', data);
  expect(openRoutes()?.at(-1)).toEqual([
    'Auth',
    { signUpNavigationRoute: 'WebPage', loginNavigationRoute: 'WebPage', navigationRouteParams: { url: '/habit' } },
  ]);
  logIn(true);
  await run('APP_AUTH_NAV', { path: 'ProductPage', urlKey: 'serum' });
  expect(openRoutes()?.at(-1)).toEqual(['ProductPage', { urlKey: 'serum' }]);
});

test('a link goes where links of its kind are followed', async () => {
  const follow = jest.fn();
  const openInService = jest.spyOn(branch, 'openLink').mockImplementation();
  const stop = subscribeToLinks(follow);
  const ofService = `${BRAND_CONFIG.BRANCH_ROOT_URL}/sale`;
  for (const url of ['zorvan://cart', ofService, '', 7]) await run('OPEN_DEEPLINK', { url });
  stop();
  expect(follow.mock.calls).toEqual([[{ url: 'zorvan://cart' }]]);
  expect(openInService.mock.calls).toEqual([[ofService]]);
});
