/*
 * Checks which media the fallback area draws above its title, and how its button looks and reacts
 * in both variants.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import FallBackScreen, { type IFallbackScreenProps } from '.';

const ADDRESS = 'https://images.example.com/empty-cart';

// `parts` counts the direct children of the area, so the title alone makes 1 and a title with
// media makes 2. The last case asks for an animation without an address: it gets no player, and no
// empty box is left above the title either.
test.each<[string, IFallbackScreenProps, { animations: number; parts: number }]>([
  ['an animation', { mediaType: 'LOTTIE', image: ADDRESS }, { animations: 1, parts: 2 }],
  ['a picture', { mediaType: 'IMAGE', image: ADDRESS }, { animations: 0, parts: 2 }],
  ['nothing', { mediaType: 'LOTTIE', image: '' }, { animations: 0, parts: 1 }],
])('%s stands above the title', async (_, props, expected) => {
  await render(<FallBackScreen title="Your cart is empty" {...props} />);
  expect({
    animations: screen.queryAllByTestId('animation').length,
    parts: screen.root?.children.length,
  }).toEqual(expected);
});

// The two variants swap their colours: what fills one button is the label's colour in the other.
test.each([
  [false, { fill: '#22548A', label: '#FFFFFF' }],
  [true, { fill: '#FFFFFF', label: '#22548A' }],
])('the button, outlined: %p', async (isWhiteBg, expected) => {
  const onClick = jest.fn();
  await render(<FallBackScreen CTAlabel="Shop now" isWhiteBg={isWhiteBg} actions={{ onClick }} />);
  const button = screen.getByRole('button');
  const { backgroundColor: fill } = StyleSheet.flatten(button.props.style);
  const { color: label } = StyleSheet.flatten(screen.getByText('Shop now').props.style);
  expect({ fill, label }).toEqual(expected);
  await fireEvent.press(button);
  expect(onClick).toHaveBeenCalledTimes(1);
});
