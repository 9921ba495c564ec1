/*
 * Draws Button with several configurations and compares its flattened style, then presses it
 * enabled and disabled. No theme provider is mounted, so the expected values are those of the
 * default theme.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';

import Button, { type IButtonProps } from '.';

// Each row pairs a configuration with the styles it must give. Only the named ones are compared,
// so later rows list just what they change.
test.each<[IButtonProps['config'], object]>([
  [undefined, { width: '100%', borderRadius: 8, paddingTop: 16, paddingBottom: 16, backgroundColor: '#E3E3E3' }],
  [
    { buttonBorderRadius: 12, buttonPaddingTop: '4px' },
    { borderRadius: 12, paddingTop: 4 },
  ],
  [
    { buttonBorderRadius: '12px', buttonWidth: 50 },
    { borderRadius: 12, width: '50%' },
  ],
  [
    { buttonBorderRadius: 'round', buttonWidth: 0, buttonBackgroundColor: '' },
    { borderRadius: 16, width: '100%', backgroundColor: '#E3E3E3' },
  ],
  [
    { buttonBackgroundColor: 'red', buttonStyles: { width: 90 } },
    { backgroundColor: 'red', width: 90 },
  ],
])('%j', async (config, style) => {
  await render(<Button config={config} />);
  const button = screen.getByRole('button', { name: 'Click Me!' });
  // Flattening lets later styles win, so the width of 90 from buttonStyles replaces the 100%.
  expect(StyleSheet.flatten(button.props.style)).toMatchObject(style);
});

test('a press is reported without its event, unless disabled', async () => {
  const onButtonClicked = jest.fn();
  const draw = (isDisabled: boolean) => (
    <Button label={<View testID="spinner" />} config={{ isDisabled }} actions={{ onButtonClicked }} />
  );
  await render(draw(false));
  // The label is a view here, so it is drawn as it is, and a press on it reaches the button around
  // it.
  await userEvent.press(screen.getByTestId('spinner'));
  await screen.rerender(draw(true));
  await userEvent.press(screen.getByTestId('spinner'));
  // One call with an empty argument list: the event was held back, and the disabled press added
  // nothing.
  expect(onButtonClicked.mock.calls).toEqual([[]]);
});
