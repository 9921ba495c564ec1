/*
 * Checks that `navigate` does nothing before the container is ready, and afterwards opens the
 * screen with its parameters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigationRef, navigationUtil } from './navigationRef';

const Stack = createNativeStackNavigator();

test('opens screens once the navigation is ready', async () => {
  // Dropped, not queued: were it kept for later, the stack would show Auth below instead of Home,
  // its first screen.
  navigationUtil.navigate('Auth');
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="Auth">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  await act(() => navigationUtil.navigate('Auth', { fromPage: 'CONSULT' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Auth', params: { fromPage: 'CONSULT' } });
});
