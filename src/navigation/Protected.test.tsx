import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useRawUserStore } from '@/session/user';

import { Protected } from './Protected';

const Stack = createNativeStackNavigator<ParamListBase>();
const Page = () => null;
const Profile = () => (
  <Protected>
    <Page />
  </Protected>
);
const screenOnTop = () => navigationRef.getCurrentRoute()?.name;

test('who logs out leaves the screen, but not for the login that has opened above it', async () => {
  const update = (isLoggedIn: boolean, isUserHydration = false) =>
    act(() => useRawUserStore.getState().updateUserStore({ isUserHydration, user: { isLoggedIn } }));
  await update(false, true);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MyProfile" component={Profile} />
        <Stack.Screen name="Auth" component={Page} />
        <Stack.Screen name="PostLogout" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screenOnTop()).toBe('MyProfile');
  await update(true);

  await act(() => {
    useRawUserStore.getState().resetUser();
    navigationRef.navigate('Auth');
  });
  expect(screenOnTop()).toBe('Auth');
  await act(() => navigationRef.goBack());
  expect(screenOnTop()).toBe('PostLogout');
});

test.each([
  ['is asked to log in', false],
  ['whom the back end has refused before it told who they are', true],
])('a guest %s, and leaves the screen with the login', async (_, isRefusedFirst) => {
  const update = (isUserHydration: boolean) =>
    act(() => useRawUserStore.getState().updateUserStore({ isUserHydration, user: { isLoggedIn: false } }));
  await update(isRefusedFirst);
  const initialState = { routes: [{ name: 'Home' }, { name: 'MyProfile' }] };
  await render(
    <NavigationContainer ref={navigationRef} initialState={initialState}>
      <Stack.Navigator>
        {['Home', 'Auth'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
        <Stack.Screen name="MyProfile" component={Profile} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  if (isRefusedFirst) await act(() => navigationRef.navigate('Auth'));
  await update(false);
  expect(screenOnTop()).toBe('Auth');
  await act(() => navigationRef.goBack());
  expect(screenOnTop()).toBe('Home');
});
