/*
 * Draws the root with tiny pages and mounts to check two things: how changes of navigation reach
 * the screen store and the tracker, and in which order the features' mounts stand in the tree. The
 * routes and the connection to the test server are installed once, before the first render.
 */
import { act, render, screen } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { CONSTANTS } from '@/config/texts';
import { navigationRef } from '@/core/navigation/navigationRef';
import { installRoutes, type IRoute } from '@/navigation/routeTable';
import { useAppLaunchStore, useCurrentScreen } from '@/navigation/state';
import { apxor } from '@/platform/marketing/apxor';
import { pushMessaging } from '@/platform/push-messaging';

import { App } from './App';
import { installMounts } from './mounts';
import { NavigationProvider } from './NavigationProvider';

const page = (name: IRoute['name']) =>
  ({ name, links: {}, getComponent: () => () => <Text>{`The page ${name}`}</Text> }) as IRoute;
const named = (name: string) => () => () => <View testID="mount" accessibilityLabel={name} />;

/**
 * Wraps its children in a marked view. The query lists a parent before its children, so the order
 * of labels also shows what stands around what.
 */
const around = (name: string) => () =>
  function Around({ children }: { children?: ReactNode }) {
    return (
      <View testID="mount" accessibilityLabel={name}>
        {children}
      </View>
    );
  };

const draw = () =>
  render(
    <NavigationProvider>
      <App textCopies={CONSTANTS} />
    </NavigationProvider>,
  );
const screens = () => {
  const { previousScreenName, currentScreenName } = useCurrentScreen.getState();
  return [previousScreenName, currentScreenName];
};
const trackScreen = jest.spyOn(apxor, 'trackScreen');
/**
 * Flattens the arguments of all calls into one list of names, in the order of tracking.
 */
const seenScreens = () => trackScreen.mock.calls.flat();

beforeAll(() => {
  connectCore(createStandIn());
  jest.spyOn(pushMessaging, 'getToken').mockResolvedValue(null);
  installRoutes([page('BaseScreen'), page('Cart')]);
});

test('each change of the navigation is recorded, and the first one lifts the launch shell', async () => {
  await draw();
  expect(await screen.findByText('The page BaseScreen')).toBeTruthy();
  // The first screen is tracked when navigation is ready, but not recorded in the store, and the
  // launch shell stays.
  expect([screens(), seenScreens()]).toEqual([['', ''], ['BaseScreen']]);
  expect(useAppLaunchStore.getState().showRootAppShell).toBe(true);

  await act(() => navigationRef.navigate('Cart'));
  // The previous name is empty because 'BaseScreen' was never recorded.
  expect(screens()).toEqual(['', 'Cart']);
  expect(useAppLaunchStore.getState().showRootAppShell).toBe(false);

  await act(() => navigationRef.setParams({ coupon: 'NEW' }));
  // New parameters are a change of state too, so the same screen is recorded as both previous and
  // current, and tracked again.
  expect(screens()).toEqual(['Cart', 'Cart']);
  expect(seenScreens()).toEqual(['BaseScreen', 'Cart', 'Cart']);
});

test('features join the root in its own order, the second opinion only when it is wanted', async () => {
  // Given in another order than the one expected, so the result can't come from the order of the
  // keys.
  installMounts({
    ATCBottomSheetContainer: named('add to cart'),
    OnboardingContainer: named('onboarding'),
    SecondOpinionMount: named('second opinion'),
    WalletPaymentProvider: around('wallet'),
    CartProvider: around('cart'),
  });
  const mounts = () => screen.getAllByTestId('mount').map(({ props }) => props.accessibilityLabel);
  await draw();
  expect(mounts()).toEqual(['cart', 'wallet', 'onboarding', 'add to cart']);
  // The mount was installed from the start; the configuration alone brings it in.
  await act(() => useAppConfigStore.getState().setAppConfig({ enableSecondOpinion: true }));
  expect(mounts()).toEqual(['second opinion', 'cart', 'wallet', 'onboarding', 'add to cart']);
});
