import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationAction,
  type ParamListBase,
  // eslint-disable-next-line no-restricted-imports
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { idOf } from './pageIds';
import { innerStackRouter, rootStackRouter } from './stackRouter';

const Stack = createNativeStackNavigator<ParamListBase>();
const Tabs = createBottomTabNavigator<ParamListBase>();
const TABS = ['Home', 'Shop'];
const overrideRoot = rootStackRouter(() => TABS.map((name) => ({ name })));
const Page = () => null;

const BottomBar = () => (
  <Tabs.Navigator>
    {TABS.map((name) => (
      <Tabs.Screen key={name} name={name} component={Page} />
    ))}
  </Tabs.Navigator>
);

const Login = () => (
  <Stack.Navigator UNSTABLE_router={innerStackRouter}>
    <Stack.Screen name="Login" component={Page} />
    <Stack.Screen name="EnterOtp" component={Page} />
  </Stack.Navigator>
);

async function openApp() {
  const navigation = createNavigationContainerRef<ParamListBase>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator UNSTABLE_router={overrideRoot}>
        <Stack.Screen name="Root" component={BottomBar} />
        <Stack.Screen name="ProductPage" component={Page} getId={idOf({ identity: ['urlKey'] })} />
        <Stack.Screen name="Cart" component={Page} />
        <Stack.Screen name="Auth" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const openScreens = () => navigation.getRootState()?.routes.map(({ name }) => name);
  return {
    after: async (...actions: NavigationAction[]) => {
      for (const action of actions) await act(() => navigation.dispatch(action));
      const current = navigation.getCurrentRoute();
      return { open: openScreens(), name: current?.name, params: current?.params };
    },
  };
}

const { navigate, reset } = CommonActions;
const product = navigate('ProductPage', { urlKey: 'serum' });
const sale = { category: 'sale' };
const oil = { urlKey: 'oil' };
const backFromLogin = (params?: object) => StackActions.popTo('ProductPage', params, { merge: true });

test.each<[string, NavigationAction[], { open: string[]; name: string; params?: object }]>([
  ['the tabs from a product', [product, navigate('Root')], { open: ['Root'], name: 'Home' }],
  ['a tab from a product', [product, navigate('Shop', sale)], { open: ['Root'], name: 'Shop', params: sale }],
  [
    'a screen that is open already',
    [navigate('Cart'), product, navigate('Cart', sale)],
    { open: ['Root', 'Cart'], name: 'Cart', params: sale },
  ],
  [
    'another product',
    [product, navigate('Cart'), navigate('ProductPage', oil)],
    { open: ['Root', 'ProductPage', 'Cart', 'ProductPage'], name: 'ProductPage', params: oil },
  ],
  [
    'the first of two products',
    [product, navigate('ProductPage', oil), product],
    { open: ['Root', 'ProductPage'], name: 'ProductPage', params: { urlKey: 'serum' } },
  ],
  [
    'the product that asked for a login',
    [product, navigate('Auth'), backFromLogin({ IASelected: true })],
    { open: ['Root', 'ProductPage'], name: 'ProductPage', params: { urlKey: 'serum', IASelected: true } },
  ],
  [
    'another product after a login',
    [product, navigate('Auth'), backFromLogin(oil)],
    { open: ['Root', 'ProductPage', 'ProductPage'], name: 'ProductPage', params: oil },
  ],
  [
    'a second product on purpose',
    [product, StackActions.push('ProductPage', sale)],
    { open: ['Root', 'ProductPage', 'ProductPage'], name: 'ProductPage', params: sale },
  ],
  [
    'the tabs in place of a product',
    [product, StackActions.replace('Shop', sale)],
    { open: ['Root'], name: 'Shop', params: sale },
  ],
  [
    'the cart in place of a product',
    [product, StackActions.replace('Cart', sale)],
    { open: ['Root', 'Cart'], name: 'Cart', params: sale },
  ],
  ['back to a tab', [product, StackActions.popTo('Shop', sale)], { open: ['Root'], name: 'Shop', params: sale }],
  [
    'the tabs in place of the only screen',
    [reset({ routes: [{ name: 'Cart' }] }), StackActions.replace('Root', { screen: 'Shop', params: sale })],
    { open: ['Root'], name: 'Shop', params: sale },
  ],
  [
    'a new start on a tab',
    [product, reset({ routes: [{ name: 'Shop', params: sale }, { name: 'Cart' }] }), CommonActions.goBack()],
    { open: ['Root'], name: 'Shop', params: sale },
  ],
  [
    'a new start on what nobody serves',
    [product, reset({ routes: [{ name: 'Reels' }] })],
    { open: ['Root'], name: 'Home' },
  ],
  [
    'the number again, to correct it',
    [navigate('Auth'), navigate('EnterOtp'), navigate('Login', sale), CommonActions.goBack()],
    { open: ['Root'], name: 'Home' },
  ],
])('%s', async (_, actions, expected) => {
  const app = await openApp();
  expect(await app.after(...actions)).toEqual({ params: undefined, ...expected });
});
