/*
 * Moves fake time around the 350 ms that a sheet waits before its first opening.
 */
import { act, render, screen } from '@testing-library/react-native';

import BottomSheet from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const isOpen = () => screen.queryByTestId('modal') !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('only the first opening waits, and one that was taken back never comes', async () => {
  await render(<BottomSheet visible />);
  // Closing after 300 ms clears the timer, so the 1000 ms that follow make nothing ready.
  await pass(300);
  await screen.rerender(<BottomSheet visible={false} />);
  await pass(1000);
  await screen.rerender(<BottomSheet visible />);
  // The wait starts afresh: 340 ms are too few, 360 are enough.
  await pass(340);
  expect(isOpen()).toBe(false);
  await pass(20);
  expect(isOpen()).toBe(true);

  await screen.rerender(<BottomSheet visible={false} />);
  expect(isOpen()).toBe(false);
  await screen.rerender(<BottomSheet visible />);
  expect(isOpen()).toBe(true);
});
