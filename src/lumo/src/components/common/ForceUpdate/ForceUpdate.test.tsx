/*
 * Checks that the update button calls its action, and that parts without a text are not drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import ForceUpdate from '.';

test('the button asks for the update, and does nothing for a caller without one', async () => {
  const onUpdateApp = jest.fn();
  await render(<ForceUpdate title="We are better than ever!" label="Update App" actions={{ onUpdateApp }} />);
  await fireEvent.press(screen.getByText('Update App'));
  expect(onUpdateApp).toHaveBeenCalledTimes(1);

  // Without `actions` the press must simply pass; an error thrown by the handler would fail the
  // test.
  await screen.rerender(<ForceUpdate label="Update App" />);
  await fireEvent.press(screen.getByText('Update App'));
});

// An action alone brings no button, since the button depends on its label.
test('what has no text is left out', async () => {
  await render(<ForceUpdate image="" title="" actions={{ onUpdateApp: jest.fn() }} />);
  expect(screen.queryByTestId('Typography')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});
