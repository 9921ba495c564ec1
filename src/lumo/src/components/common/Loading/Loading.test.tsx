import { act, fireEvent, render, screen } from '@testing-library/react-native';

import Loading from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a long wait shows from beginning to end, and lets the customer leave', async () => {
  await render(<Loading isLoading />);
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
