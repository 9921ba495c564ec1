/*
 * Mounts the stop-over screen in a small real stack and checks where it leads after its pause. The
 * session modules are replaced, so the user arrives at once and the timing depends on the pause
 * alone.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { BaseScreenProcessing } from './BaseScreenProcessing';

const mockHydrateUser = jest.fn(() => Promise.resolve());
/**
 * Never settles, which shows that the screen doesn't wait for the configuration. Being one and the
 * same function on each render, it also doesn't restart the screen's effect.
 */
const mockRefetch = jest.fn(() => new Promise(() => undefined));
// Jest lifts this call above the constants, so the mock is only read when it is called.
jest.mock('@/session/user', () => ({ hydrateUser: () => mockHydrateUser() }));
jest.mock('@/session/launch-fetches', () => ({ useReFetchAppConfig: () => ({ handleRefetchAppConfig: mockRefetch }) }));

const Stack = createNativeStackNavigator<ParamListBase>();
const Page = () => null;

// Without a screen name there is nowhere to go, and the stop-over stays.
test.each([
  [
    { screen: 'Root', nestedScreen: 'Shop', appScreen: 'x', category: 'sale' },
    { name: 'Root', params: { screen: 'Shop', params: { category: 'sale' } } },
  ],
  [
    { screen: 'Cart', coupon: 'NEW' },
    { name: 'Cart', params: { coupon: 'NEW' } },
  ],
  [{ category: 'sale' }, { name: 'BaseScreenProcessing' }],
  [undefined, { name: 'BaseScreenProcessing' }],
])('%j', async (navData, expected) => {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<ParamListBase>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="BaseScreenProcessing" component={BaseScreenProcessing} initialParams={{ navData }} />
        <Stack.Screen name="Root" component={Page} />
        <Stack.Screen name="Cart" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // One millisecond short of the pause of 1500, nothing may have moved.
  await act(() => jest.advanceTimersByTime(1499));
  expect(navigation.getCurrentRoute()?.name).toBe('BaseScreenProcessing');
  await act(() => jest.advanceTimersByTime(1));
  // A single route shows that the screen was replaced, not covered.
  expect(navigation.getRootState()?.routes).toMatchObject([expected]);
});
