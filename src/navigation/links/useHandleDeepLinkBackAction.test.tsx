/*
 * Renders a small stack with the hook inside it, presses the back button by calling the listener
 * that the hook registers, and compares the answer and the routes left. The container must get
 * navigationRef, because the hook reads and changes the state through it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { openScreen } from '@testing/openScreen';
import { BackHandler } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';

import { useHandleDeepLinkBackAction } from './useHandleDeepLinkBackAction';

const Stack = createNativeStackNavigator();

function Navigation({ first }: { first: string }) {
  useHandleDeepLinkBackAction();
  return (
    <Stack.Navigator initialRouteName={first}>
      {['Root', 'ProductPage', 'Cart'].map((name) => (
        <Stack.Screen key={name} name={name}>
          {() => null}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

// True means that the press is used up. ProductPage alone has index 0 and gives way to Root; with
// Cart above it the index is 1, so the hook declines and changes nothing.
test.each([
  ['a linked screen with nothing below it', ['ProductPage'], true, ['Root']],
  ['a screen above it', ['ProductPage', 'Cart'], false, ['ProductPage', 'Cart']],
  ['the tabs', ['Root'], false, ['Root']],
])('back on %s', async (_, [first = '', ...others], isHandled, routes) => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await render(
    <NavigationContainer ref={navigationRef}>
      <Navigation first={first} />
    </NavigationContainer>,
  );
  for (const name of others) await openScreen(name);

  // Effects run from the inside outward, so the hook's listener comes before one that the
  // container around it may add.
  const press = listen.mock.calls[0]![1] as () => boolean;
  expect(await act(press)).toBe(isHandled);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(routes);
  listen.mockRestore();
});
