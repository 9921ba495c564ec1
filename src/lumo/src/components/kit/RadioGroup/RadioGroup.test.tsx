/*
 * Checks the group's own bookkeeping: which presses count, what the callbacks get and what happens
 * when new buttons come in.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { RadioGroup } from '.';

const press = (label: string) => fireEvent.press(screen.getByText(label));

test('one at a time is chosen, and each choice is told once', async () => {
  const onPress = jest.fn();
  const onPressUpi = jest.fn();
  const card = { id: 'card', label: 'Card', selected: true };
  const upi = { id: 'upi', label: 'UPI', onPress: onPressUpi };
  const cash = { id: 'cash', label: 'Cash', disabled: true };
  await render(<RadioGroup radioButtons={[card, upi, cash]} onPress={onPress} />);

  // Neither press may count: Card is chosen already, and Cash is disabled.
  await press('Card');
  await press('Cash');
  expect(onPress).not.toHaveBeenCalled();
  await press('UPI');
  // The second press finds UPI chosen, so the one call below comes from the first.
  await press('UPI');
  // The group hands over the whole list with `selected` set on each button, even on Cash, which
  // came without it.
  expect(onPress.mock.calls).toEqual([
    [
      [
        { ...card, selected: false },
        { ...upi, selected: true },
        { ...cash, selected: false },
      ],
    ],
  ]);
  // The button's own `onPress` is called as well, with its id.
  expect(onPressUpi.mock.calls).toEqual([['upi']]);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('UPI');

  // A new array in which Card is selected takes the place of the choice made by pressing.
  await screen.rerender(<RadioGroup radioButtons={[card, upi, cash]} onPress={onPress} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Card');
});
