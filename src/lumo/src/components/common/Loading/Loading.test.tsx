/*
 * Follows the loading cover through a wait on a fake clock, with and without mayLeave. The label
 * "Loading" belongs to the spinners, the test id "modal" to the cover, so the two can be checked
 * apart.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import Loading from '.';

// Must come before the render, or the wait would start on a real timer that advancing can't move.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a long wait shows from beginning to end, and lets the customer leave a page', async () => {
  await render(<Loading isLoading mayLeave />);
  screen.getByTestId('modal');
  screen.getByLabelText('Loading');
  await fireEvent(screen.getByTestId('animation'), 'animationLoaded');
  expect(screen.queryByLabelText('Loading')).toBeNull();

  await act(() => jest.advanceTimersByTimeAsync(8000));
  expect(screen.queryByTestId('modal')).toBeNull();
  screen.getByLabelText('Loading');
  await screen.rerender(<Loading isLoading={false} />);
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('what is being sent stays covered: a second press would send it again', async () => {
  await render(<Loading isLoading />);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(screen.getByTestId('modal')).toBeOnTheScreen();
});
