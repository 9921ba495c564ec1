import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { actions } from '@/actions';
import { installActions } from '@/actions/actionTable';
import { type IAppConfig, type IBottomTab, type IScreenConfig, useAppConfigStore } from '@/config/appConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useRawUserStore } from '@/session/user';

import { RootStackMount } from './root-stack/RootStackMount';
import { routes } from './routes';
import { installRoutes, type IRoute } from './routeTable';
import { type INavigationTarget, useAppLaunchStore, useCurrentScreen, useTabBarHeightStore } from './state';

const Page = () => null;
const serve = (name: IRoute['name'], more: Partial<IRoute> = {}) =>
  ({ name, links: {}, getComponent: () => Page, ...more }) as IRoute;

const TABS: IBottomTab[] = [
  { name: 'Home', isEnable: true },
  { name: 'Shop', label: 'Shop', isEnable: true },
  { name: 'MyProfile', label: 'Profile', isEnable: true, checkLogin: true, initialParams: { from: 'bar' } },
  { name: 'HabitHome', label: 'Coach', isEnable: true, checkLogin: true },
];

beforeAll(() => {
  installActions(actions);
  installRoutes([
    ...routes,
    serve('Home', { place: 'tab' }),
    serve('Shop', { place: 'tab' }),
    serve('MyProfile', { place: 'both' }),
    serve('HabitHome', { place: 'both' }),
    serve('Cart', { header: { title: 'My cart', haveBackIcon: true } }),
    serve('Auth'),
  ]);
});

async function openApp({
  config = {},
  target = { screen: 'Root', blankNav: true },
}: { config?: IAppConfig; target?: INavigationTarget } = {}) {
  useAppConfigStore.setState({ appConfig: { bottomTabs: { tabs: TABS }, ...config } });
  useAppLaunchStore.setState(useAppLaunchStore.getInitialState());
  await render(
    <NavigationContainer ref={navigationRef}>
      <RootStackMount />
    </NavigationContainer>,
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('BaseScreen');
  await act(() => useAppLaunchStore.getState().setResolvedDeepLinkParams(target));
}
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

describe('the first screen', () => {
  test('is the tabs, and a link that is resolved late moves nobody', async () => {
    await openApp();
    expect(openScreens()).toEqual(['Root']);
    await act(() => useAppLaunchStore.getState().setResolvedDeepLinkParams({ screen: 'Cart' }));
    expect(openScreens()).toEqual(['Root']);
  });

  test('is where the link leads', async () => {
    await openApp({ target: { screen: 'Cart', screenTitle: 'Offers' } });
    expect(openScreens()).toEqual(['Cart']);
    expect(screen.getByText('Offers')).toBeOnTheScreen();
  });
});

test.each<[string, unknown, { Cart: boolean; Search: boolean }]>([
  ['turns a screen off', [{ name: 'Cart', isEnable: false }], { Cart: false, Search: false }],
  ['names a screen that nobody serves', [{ name: 'Search' }], { Cart: true, Search: false }],
  ['is damaged', [{ name: 'Cart', isEnable: false }, null], { Cart: true, Search: false }],
  [
    'would leave no way in',
    [
      { name: 'BaseScreen', isEnable: false },
      { name: 'Root', isEnable: false },
    ],
    { Cart: true, Search: false },
  ],
])('the back end’s list of screens %s', async (_, screens, expected) => {
  await openApp({ config: { screens: screens as IScreenConfig[] } });
  const routeNames = navigationRef.getRootState()?.routeNames ?? [];
  expect({ Cart: routeNames.includes('Cart'), Search: routeNames.includes('Search') }).toEqual(expected);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

test('the back end changes a screen’s top bar, whatever it makes of it', async () => {
  const header = { title: { text: 'Basket' }, topIcons: 'CART', iconConfig: null };
  await openApp({ config: { screens: [{ name: 'Cart', header, otherOptions: null }] as unknown as IScreenConfig[] } });
  await act(() => navigationRef.navigate('Cart'));
  expect(screen.queryByText('My cart')).toBeNull();
});

describe('the bottom bar', () => {
  test('reports each press once, and leads to what needs a login by way of it', async () => {
    useRawUserStore.setState({ isUserHydration: false });
    await openApp();
    await fireEvent.press(screen.getByText('Shop'));
    expect(navigationRef.getCurrentRoute()?.name).toBe('Shop');
    await fireEvent.press(screen.getByText('Profile'));
    expect(await takeEvents()).toEqual([
      ['Bottom Nav Clicked', { bottomTab: expect.stringMatching(/^Shop-/) }],
      ['Bottom Nav Clicked', { bottomTab: expect.stringMatching(/^MyProfile-/) }],
    ]);
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'Auth',
      params: { loginNavigationRoute: 'MyProfile', navigationRouteParams: { from: 'bar' } },
    });
    await act(() => navigationRef.goBack());
    expect(navigationRef.getCurrentRoute()?.name).toBe('Shop');

    await act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } }));
    for (const [label, name] of [
      ['Profile', 'MyProfile'],
      ['Coach', 'HabitHome'],
    ] as const) {
      await fireEvent.press(screen.getByText(label));
      expect(openScreens()).toEqual(['Root', name]);
      await act(() => navigationRef.goBack());
    }
  });

  test('is not there when no tab is enabled, and the app lives on', async () => {
    await openApp({ config: { bottomTabs: { tabs: [{ name: 'Shop', isEnable: false }] } } });
    expect(openScreens()).toEqual(['Root']);
    await act(() => navigationRef.navigate('Cart'));
    expect(openScreens()).toEqual(['Root', 'Cart']);
  });

  test('leaves the whole screen to a lone tab', async () => {
    useTabBarHeightStore.setState({ tabBarHeight: null });
    await openApp({ config: { bottomTabs: { tabs: [TABS[1]!] } } });
    expect(screen.queryByRole('tab')).toBeNull();
    expect(useCurrentScreen.getState().bottomTabInitialRoute).toBe('Shop');
    expect(useTabBarHeightStore.getState().tabBarHeight).toBeNull();
  });
});
