import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, Profiler } from 'react';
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

test('a screen that failed to load can be tried again, and is there at once from then on', async () => {
  const load = jest.fn(async (): Promise<ComponentType<IScreenProps>> => () => <Text>Cart</Text>);
  load.mockRejectedValueOnce(new Error('offline'));
  const Screen = lazyScreen(load)();
  const props = {} as IScreenProps;
  await render(<Screen {...props} />);
  await fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Cart')).toBeOnTheScreen();

  const onRender = jest.fn();
  await render(
    <Profiler id="again" onRender={onRender}>
      <Screen {...props} />
    </Profiler>,
  );
  expect(onRender).toHaveBeenCalledTimes(1);
  expect(load).toHaveBeenCalledTimes(2);
});
