/*
 * Checks the colours of border and fill in both states, from the theme, the config and a style,
 * and then that the picture comes and goes with the check.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import CheckBox, { type ICheckBoxProps } from '.';

const TICK = 'https://images.example.com/tick.png';
/**
 * Four different colours, so that a mix-up of state or square would show.
 */
const own = {
  outerSquareCheckedColor: 'red',
  outerSquareUncheckedColor: 'green',
  innerSquareCheckedColor: 'blue',
  innerSquareUncheckedColor: 'white',
};

// In the last row `outerSquareStyle` beats even the configured red, because it is applied after
// it.
test.each<[boolean | undefined, ICheckBoxProps['config'], string, string]>([
  [undefined, undefined, 'rgba(34, 84, 138, 0.3)', 'transparent'],
  [true, undefined, 'rgba(255, 255, 255, 0.3)', '#FFFFFF'],
  [false, own, 'green', 'white'],
  [true, own, 'red', 'blue'],
  [true, { ...own, outerSquareStyle: { borderColor: 'black' } }, 'black', 'blue'],
])('checked: %p, with %j', async (isChecked, config, border, fill) => {
  await render(
    <CheckBox testID="box" state={{ isChecked }} config={config}>
      <Text>x</Text>
    </CheckBox>,
  );
  expect(StyleSheet.flatten(screen.getByTestId('box').props.style).borderColor).toBe(border);
  // The child text lies directly in the inner square, so its parent carries the fill.
  expect(StyleSheet.flatten(screen.getByText('x').parent?.props.style).backgroundColor).toBe(fill);
});

test('the picture shows only while checked', async () => {
  const draw = (isChecked: boolean) => <CheckBox state={{ isChecked }} image={TICK} />;
  await render(draw(true));
  expect(JSON.stringify(screen.toJSON())).toContain(TICK);
  // Draws again in place, which proves that the picture goes away on a change of state.
  await screen.rerender(draw(false));
  expect(JSON.stringify(screen.toJSON())).not.toContain(TICK);
});
