import { render, screen, userEvent } from '@testing-library/react-native';

import Button from '.';

test('a loading button tells so and takes no press', async () => {
  const onPress = jest.fn();
  await render(<Button label="Submit" isLoading onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Submit', busy: true });
  await userEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();

  await screen.rerender(<Button label="Submit" onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { name: 'Submit', busy: false }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
