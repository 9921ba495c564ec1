/*
 * Steps a stack of two cards on through its ref and checks after each step which card takes
 * presses, including the return from the last card to the first.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import StackCarousel, { type IStackCarouselHandle } from '.';

test('only the card in front can be pressed; after the last comes the first', async () => {
  const stack = createRef<IStackCarouselHandle>();
  await render(
    <GestureHandlerRootView>
      <StackCarousel
        ref={stack}
        data={[{ id: 'Water' }, { id: 'Walk' }]}
        renderItem={({ item }) => <Text>{item.id}</Text>}
      />
    </GestureHandlerRootView>,
  );
  // Joins the names of all cards that accept touches, so a comparison with one name also proves
  // that the other card is shut off.
  const inFront = () =>
    ['Water', 'Walk'].filter((name) => screen.getByText(name).parent?.props.pointerEvents === 'auto').join();
  expect(inFront()).toBe('Water');
  await act(() => stack.current?.snapToNext());
  expect(inFront()).toBe('Walk');
  await act(() => stack.current?.snapToNext());
  expect(inFront()).toBe('Water');
});
