import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import AppModal, { ModalTurnsProvider } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const close = jest.fn();

const modal = (name: string) => (
  <AppModal visible onBackButtonPress={close} onBackdropPress={close}>
    <Text testID="content">{name}</Text>
  </AppModal>
);

const open = ({ home, login, overlay }: Partial<Record<'home' | 'login' | 'overlay', ReactNode>>) =>
  render(
    <NavigationContainer ref={navigation}>
      <ModalTurnsProvider>
        <Stack.Navigator>
          <Stack.Screen name="Root">
            {() => (
              <Tabs.Navigator>
                <Tabs.Screen name="Home">{() => home}</Tabs.Screen>
              </Tabs.Navigator>
            )}
          </Stack.Screen>
          <Stack.Screen name="Auth">{() => login}</Stack.Screen>
        </Stack.Navigator>
        {overlay}
      </ModalTurnsProvider>
    </NavigationContainer>,
  );

async function shownAfter(move: () => void) {
  await act(move);
  await act(() => jest.runOnlyPendingTimers());
  return screen.queryAllByTestId('content', { includeHiddenElements: true }).map(({ props }) => props.children);
}

test('the sheet of a screen makes way for the screen above, and is back afterwards', async () => {
  await open({ home: modal('sheet'), login: modal('loader') });
  expect(screen.getByText('sheet')).toBeOnTheScreen();
  expect(await shownAfter(() => navigation.navigate('Auth'))).toEqual(['loader']);
  expect(await shownAfter(() => navigation.goBack())).toEqual(['sheet']);
  expect(close).not.toHaveBeenCalled();
});

test('an overlay of the root stays', async () => {
  await open({ overlay: modal('rating') });
  expect(await shownAfter(() => navigation.navigate('Auth'))).toEqual(['rating']);
});
