/*
 * Runs the hook in a real navigation container with two stack screens. The back-button rule is
 * caught by a spy on `BackHandler`, so that a test can call it and read its answer, while toasts
 * gather in an array and `exit` is a mock. Fake timers move the time between two presses.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { mountToastHost } from '@/core/toast';
import { useCurrentScreen } from '@/navigation/state';
import { exit } from '@/platform/app';
import { analytics } from '@/utils/analytics';

import { useNavigationChange } from './useNavigationChange';

jest.mock('@/platform/app', () => ({ exit: jest.fn() }));

const Stack = createNativeStackNavigator();
const Page = () => null;

function Screens() {
  useNavigationChange();
  return (
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Page} />
      <Stack.Screen name="Cart" component={Page} />
    </Stack.Navigator>
  );
}

async function start() {
  jest.useFakeTimers();
  // The spy has to be in place before the render, because the hook registers its rule when it
  // mounts.
  const addListener = jest.spyOn(BackHandler, 'addEventListener');
  await render(
    <NavigationContainer ref={navigationRef}>
      <Screens />
    </NavigationContainer>,
  );
  // The first listener registered is taken for the hook's own; one registered earlier would be
  // tested in its place.
  const rule = addListener.mock.calls[0]![1];
  const toasts: string[] = [];
  mountToastHost({ show: ({ text1 }) => void toasts.push(text1) });
  return { pressBack: () => rule({} as never), toasts };
}

// Equal names are one half of being on the first tab; the other is a stack with nothing to go back
// to.
beforeEach(() => useCurrentScreen.setState({ currentScreenName: 'Home', bottomTabInitialRoute: 'Home' }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.mocked(exit).mockClear();
});

test('on the first tab the second press in a row closes the app', async () => {
  const { pressBack, toasts } = await start();
  expect(pressBack()).toBe(true);
  // After the full 4000 ms the first press is forgotten, so the next one only shows the toast
  // again.
  jest.advanceTimersByTime(4000);
  expect(pressBack()).toBe(true);
  expect(toasts).toEqual(['Press back again to exit', 'Press back again to exit']);
  expect(exit).not.toHaveBeenCalled();
  // One millisecond less leaves the second toast's press in force, and this one exits.
  jest.advanceTimersByTime(3999);
  expect(pressBack()).toBe(true);
  expect(exit).toHaveBeenCalledTimes(1);
});

test('anywhere else the press is left to others', async () => {
  const { pressBack, toasts } = await start();
  useCurrentScreen.setState({ currentScreenName: 'Shop' });
  expect(pressBack()).toBe(false);
  useCurrentScreen.setState({ currentScreenName: 'Home' });
  // The store still says Home, so here it is the screen beneath Cart that makes the answer false.
  await act(() => navigationRef.navigate('Cart'));
  expect(pressBack()).toBe(false);
  expect(toasts).toEqual([]);
});

test('each step is reported', async () => {
  const push = jest.spyOn(analytics, 'push');
  await start();
  await act(() => navigationRef.navigate('Cart'));
  expect(push.mock.calls).toEqual([[{ routeStep: 0 }], [{ routeStep: 1 }]]);
});
