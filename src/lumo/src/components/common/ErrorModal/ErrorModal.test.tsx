/*
 * Checks that the error modal can be closed by each of its buttons and whatever message it is
 * given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import ErrorModal from '.';

// "Close" is the accessibility label of the cross. "OK" is what the other button falls back to,
// because `buttonText` is empty here.
test.each(['Close', 'OK'])('"%s" hides the modal and tells its caller once', async (name) => {
  const handleCloseErrorModal = jest.fn();
  await render(<ErrorModal errorText="Try again later" buttonText="" handleCloseErrorModal={handleCloseErrorModal} />);
  expect(screen.getByText('Try again later')).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name }));
  expect(screen.queryByText('Try again later')).toBeNull();
  expect(handleCloseErrorModal).toHaveBeenCalledTimes(1);
});

// None of these gives a message, so the one Typography left is the button's label.
test.each([undefined, '', null, { code: 1 }])('with the message %j there is still a way out', async (errorText) => {
  await render(<ErrorModal errorText={errorText as string} buttonText="Got it" />);
  expect(screen.getAllByTestId('Typography')).toHaveLength(1);
  await fireEvent.press(screen.getByText('Got it'));
  expect(screen.toJSON()).toBeNull();
});
