/*
 * Checks the colours and paddings that come from variant, size, category and disabled state.
 * `look` renders one button and flattens the styles of its label and of the box around it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import Button, { type IButtonProps } from '.';

/**
 * #22548A in decimal, 0x22 = 34, 0x54 = 84 and 0x8A = 138, at half opacity.
 */
const PRIMARY_AT_HALF = 'rgba(34, 84, 138, 0.5)';

async function look(props: IButtonProps) {
  await render(<Button {...props}>Save</Button>);
  const text = screen.getByText('Save');
  // The label's parent is the box only as long as there is no icon, which would put a row of its
  // own between them.
  const box = StyleSheet.flatten(text.parent?.props.style);
  const label = StyleSheet.flatten(text.props.style);
  return { fill: box.backgroundColor, border: box.borderColor, label: label.color, padding: box.padding };
}

const skin = { pickTheme: 'CATEGORY', category: 'skin' } as const;
// Each row holds a name, the props and the expected part of the look. Fields that a row omits are
// not compared; those listed as undefined must be undefined.
test.each<[string, IButtonProps, object]>([
  ['plain', {}, { fill: '#22548A', label: '#FFFFFF', padding: 16 }],
  ['category without a name', { pickTheme: 'CATEGORY' }, { fill: '#22548A' }],
  ['category', skin, { fill: '#F0AA78', label: '#FFFFFF' }],
  ['disabled category', { ...skin, disabled: true }, { fill: PRIMARY_AT_HALF, label: '#FFFFFF' }],
  ['secondary category', { ...skin, variant: 'secondary' }, { fill: '#F5F5F5', border: '#F0AA78', label: '#F0AA78' }],
  [
    'disabled secondary',
    { variant: 'secondary', disabled: true },
    { border: PRIMARY_AT_HALF, label: '#9E9E9E', padding: 16 },
  ],
  ['tertiary with a label colour', { variant: 'tertiary', disabledTextColor: '#123456' }, { label: '#123456' }],
  ['small', { size: 'sm' }, { padding: 6 }],
  ['unknown variant and size', { variant: 'x' as never, size: 'x' as never }, { fill: undefined, padding: undefined }],
])('%s', async (_, props, expected) => {
  expect(await look(props)).toMatchObject(expected);
});

test('a disabled button takes no press', async () => {
  const onPress = jest.fn();
  await render(
    <Button disabled onPress={onPress}>
      Save
    </Button>,
  );
  // The event climbs from the text to the pressable around it, which is disabled.
  await fireEvent.press(screen.getByText('Save'));
  expect(onPress).not.toHaveBeenCalled();
});
