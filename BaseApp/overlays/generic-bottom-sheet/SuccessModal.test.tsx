/*
 * Checks when the success modal appears and what may close it, on fake timers that the tests move
 * by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SuccessModal } from './SuccessModal';

/**
 * The async variant inside act lets effects and state updates settle before the next expectation.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// One millisecond short of the default 1000 nothing shows. The backdrop press then changes
// nothing, as the button is still there to be pressed.
test('it shows after its delay until a button is pressed', async () => {
  const state = { title: 'Done', cta: [{ text: 'Fine' }] };
  await render(<SuccessModal state={state} />);
  await pass(999);
  expect(screen.queryByText('Done')).toBeNull();
  await pass(1);
  await fireEvent.press(screen.getByTestId('backdrop'));
  await fireEvent.press(screen.getByText('Fine'));
  await pass(5000);
  expect(screen.queryByText('Done')).toBeNull();
});

test('without buttons of its own it can still be closed', async () => {
  await render(<SuccessModal state={{ title: 'Done', cta: [], redirectionTime: 0 }} />);
  await pass(0);
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect(screen.queryByText('Done')).toBeNull();
});
