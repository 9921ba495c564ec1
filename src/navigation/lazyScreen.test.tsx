import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';

import { lazyScreen } from './lazyScreen';
import type { IScreenProps } from './routeTable';

test('the code of a screen is fetched when it first shows', async () => {
  const { promise, resolve } = Promise.withResolvers<ComponentType<IScreenProps>>();
  const load = jest.fn(() => promise);
  const Screen = lazyScreen(load)();
  expect(load).not.toHaveBeenCalled();

  const props = { route: { key: 'a', name: 'CredPay', params: { orderId: '7' } } } as unknown as IScreenProps;
  await render(<Screen {...props} />);
  expect(screen.queryByText(/Order/)).toBeNull();
  await act(() => resolve(({ route }) => <Text>Order {Object.values(route.params ?? {})}</Text>));
  expect(screen.getByText('Order 7')).toBeOnTheScreen();
});
