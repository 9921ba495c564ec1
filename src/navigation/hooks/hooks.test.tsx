import { NavigationContainer, type ParamListBase, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { useEffect } from 'react';
import { Linking } from 'react-native';

import { actions } from '@/actions';
import { installActions } from '@/actions/actionTable';
import { type IAppConfig, useAppConfigStore } from '@/config/appConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { useRawUserStore } from '@/session/user';

import {
  useAuthNav,
  useCarouselCardAction,
  useForceLogin,
  useGoBack,
  useHeaderActions,
  useProductCardClick,
  useReelsTestimonial,
} from '.';

jest.mock('@/platform/haptics');

const Stack = createNativeStackNavigator<ParamListBase>();

function useAll() {
  const [navigateWithLogin] = useAuthNav();
  return {
    navigateWithLogin,
    requireLogin: useForceLogin(),
    goBackFrom: useGoBack(),
    ...useHeaderActions(),
    ...useProductCardClick(),
    ...useCarouselCardAction(),
    ...useReelsTestimonial(),
  };
}
/** The hooks of the screen on top. */
let hooks: ReturnType<typeof useAll>;
function Screen() {
  const all = useAll();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) hooks = all;
  });
  return null;
}

const names = ['Root', 'Auth', 'Cart', 'MyProfile', 'ProductPage', 'WebPage', 'FullScreenVideo', 'Search', 'RXCart'];

async function openApp(...screens: string[]) {
  await render(
    <NavigationContainer
      ref={navigationRef}
      initialState={screens.length ? { routes: screens.map((name) => ({ name })) } : undefined}
    >
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const logIn = (isLoggedIn: boolean) => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn } });
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const top = () => {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return [name, params];
};

beforeEach(() => {
  useRawUserStore.setState({ isUserHydration: false });
  jest.clearAllMocks();
  installActions(actions);
  useAppConfigStore.setState({ appConfig: null });
  logIn(false);
});

describe('back', () => {
  test.each([
    [['Root', 'Cart', 'ProductPage'], 'ProductPage', ['Root', 'Cart']],
    [['Root', 'Cart', 'ProductPage', 'FullScreenVideo'], 'FullScreenVideo', ['Root', 'Cart']],
    [['Root', 'FullScreenVideo'], 'FullScreenVideo', ['Root']],
    // A link opened them.
    [['ProductPage'], undefined, ['Root']],
    [['FullScreenVideo'], 'FullScreenVideo', ['Root']],
  ])('from %j', async (screens, screenName, left) => {
    await openApp(...screens);
    await act(() => hooks.goBackFrom(screenName));
    expect(openScreens()).toEqual(left);
  });
});

describe('a login that is needed', () => {
  const behindLogin = (name: string, more?: object) => [
    'Auth',
    { signUpNavigationRoute: name, loginNavigationRoute: name, ...more },
  ];

  test.each<[Parameters<typeof hooks.requireLogin>, unknown[]]>([
    [[], ['Auth', undefined]],
    [['RX_CART'], behindLogin('RXCart')],
    [['RX_CART', 7, true, 'serum'], behindLogin('RXCart', { selectedId: 7, IASelected: true, urlKey: 'serum' })],
  ])('of a screen, by %j', async (request, route) => {
    await openApp();
    logIn(true);
    await act(() => hooks.requireLogin(...request));
    expect(openScreens()).toEqual(['Root']);
    logIn(false);
    await act(() => hooks.requireLogin(...request));
    expect(top()).toEqual(route);
  });

  test('on the way to a web page', async () => {
    await openApp();
    const target = { name: 'WEBPAGE-TRACKER', initialParams: { url: '/habit' } };
    await act(() => hooks.navigateWithLogin(target));
    expect(top()).toEqual(behindLogin('WebPage', { navigationRouteParams: { url: '/habit' } }));
    logIn(true);
    await act(() => hooks.navigateWithLogin(target));
    expect(top()).toEqual(['WebPage', { url: '/habit' }]);
  });
});

describe('an icon of the top bar', () => {
  test.each<[string, { isLoggedIn?: boolean; data?: object }, unknown[], isReported: boolean]>([
    ['CART', {}, ['Cart', undefined], true],
    ['SEARCH', {}, ['Search', { source: 'searchIcon', from: 'Home' }], true],
    ['PROFILE', { isLoggedIn: true }, ['MyProfile', {}], false],
    ['PROFILE', {}, ['Auth', expect.objectContaining({ loginNavigationRoute: 'MyProfile' })], true],
    [
      'DIGITAL_WALLET',
      { isLoggedIn: true, data: { name: 'WEBPAGE-WALLET', initialParams: { url: '/wallet' } } },
      ['WebPage', { url: '/wallet' }],
      true,
    ],
    ['toString', {}, ['Root', undefined], false],
  ])('%s %j', async (icon, { isLoggedIn = false, data }, route, isReported) => {
    logIn(isLoggedIn);
    await openApp();
    await act(() => hooks.handleHeaderActions(icon, 'Home', data));
    expect(top()).toEqual(route);
    expect(await takeEvents()).toMatchObject(isReported ? [['Nav Icon Clicked', { 'Icon Name': icon }]] : []);
  });

  test('does only what the configuration puts in its place', async () => {
    const action = { actionName: 'APP_NAV', params: { path: 'Search' } };
    useAppConfigStore.setState({ appConfig: { iconActions: { CART: action } } });
    await openApp();
    await act(() => hooks.handleHeaderActions('CART', 'Home'));
    expect(openScreens()).toEqual(['Root', 'Search']);
    expect(await takeEvents()).toEqual([]);
  });

  test.each([
    ['Onion $& Oil', 'About Onion $%26 Oil, ${product_name}'],
    [undefined, 'Hello'],
  ])('WhatsApp, on the page of %s', async (productName, text) => {
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
    const appConfig: IAppConfig = {
      pdp: { whatsAppMessage: 'About ${product_name}, ${product_name}' },
      whatsApp: { mobileNumber: '9000000000', message: 'Hello' },
    };
    useAppConfigStore.setState({ appConfig });
    await openApp();
    await act(async () => hooks.handleHeaderActions('WHATSAPP', 'Product', { productName }));
    expect(open).toHaveBeenCalledWith(`whatsapp://send?text=${text}&phone=919000000000`);
  });
});

describe('cards', () => {
  test('a product opens, a sample only shakes the phone', async () => {
    await openApp();
    await act(() => hooks.onProductCardClick({ urlKey: 'sachet', category: 'Sample' }));
    expect(openScreens()).toEqual(['Root']);
    expect(handleFeedback).toHaveBeenCalledWith({ type: FEEDBACK_STYLES.WARNING });
    expect(await takeEvents()).toEqual([]);

    const product = { urlKey: 'serum', category: 'hair' };
    await act(() => hooks.onProductCardClick(product, 'Shop', { source: 'Grid', position: 2 }));
    expect(top()).toEqual(['ProductPage', { urlKey: 'serum', source: 'Grid', position: 2 }]);
    expect(await takeEvents()).toMatchObject([['Product Card Clicked', { 'Product ID': 'serum', Source: 'Grid' }]]);
  });

  test('a card of a carousel runs its action and reports its event, when it has one', async () => {
    await openApp();
    await act(() => hooks.onCarouselCardClick('OPEN_CART', {}, { eventName: 'Card', eventData: { id: 1 } }));
    await act(() => hooks.onCarouselCardClick('OPEN_CART', {}, { eventName: 'Card' }));
    await act(() => hooks.onCarouselCardClick('OPEN_CART'));
    expect(openScreens()).toEqual(['Root', 'Cart']);
    expect(await takeEvents()).toEqual([['Card', { id: 1 }]]);
  });
});
