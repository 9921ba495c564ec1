import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import RadioButton from '.';

test('a press reports the item’s value, and the group decides what is chosen', async () => {
  const onValueChange = jest.fn();
  const draw = (value?: string) => (
    <RadioButton.Group value={value} onValueChange={onValueChange}>
      {['Ordered by mistake', 'Other'].map((reason) => (
        <RadioButton.Item key={reason} value={reason}>
          <Text>{reason}</Text>
        </RadioButton.Item>
      ))}
    </RadioButton.Group>
  );
  await render(draw());
  const other = () => screen.getByRole('radio', { name: 'Other' });
  await userEvent.press(other());
  expect(onValueChange.mock.calls).toEqual([['Other']]);
  expect(other()).not.toBeChecked();

  await screen.rerender(draw('Other'));
  expect(other()).toBeChecked();
  expect(screen.getByRole('radio', { name: 'Ordered by mistake' })).not.toBeChecked();
});
