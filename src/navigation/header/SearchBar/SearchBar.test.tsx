/*
 * Follows the search bar's changing word on a fake clock: typing, standing, moving on to the next
 * word, odd data from the back end, a list that shrinks and a screen that is covered for a while.
 * The tests render the bar as a whole and read its text, so they cover the two components that
 * pass the word between them as well.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';

import { NewSearchBar } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Each `ms` is added to the time of the steps before it, and `word` is what stands between the
 * quotes after that.
 */
type Steps = readonly [ms: number, word: string][];

// In the first row a "serum" takes 5 × 100 ms to type and stands for 500 ms, so it is over at 1000
// ms: still there at 999, empty at 1000. "tea" needs 3 × 100 + 500 = 800 ms. In the last row the
// values have wrong types, so the defaults apply and the `null` is left out of the words.
test.each<[string, Record<string, unknown>, Steps]>([
  [
    'typed letter by letter, also after its like',
    { animationText: ['serum', 'serum', 'tea'], animationTextTimelimit: 100, waitTime: 500 },
    [
      [0, ''],
      [300, 'ser'],
      [200, 'serum'],
      [499, 'serum'],
      [1, ''],
      [1000, ''],
      [300, 'tea'],
      [500, ''],
      [500, 'serum'],
    ],
  ],
  [
    'there at once without a time for letters',
    { animationText: ['oil', 'soap'] },
    [
      [999, 'oil'],
      [1, 'soap'],
      [1000, 'oil'],
    ],
  ],
  [
    'kept when it is the only one',
    { animationText: ['oil'], animationTextTimelimit: 100 },
    [
      [300, 'oil'],
      [5000, 'oil'],
    ],
  ],
  ['empty when there is none', { animationText: [null], animationTextTimelimit: '100', prefixText: 7 }, [[3000, '']]],
])('a word is %s', async (_, searchBarData, steps) => {
  await render(<NewSearchBar searchBarData={searchBarData} handleIconClicked={jest.fn()} />);
  for (const [ms, word] of steps) {
    // React applies the updates when `act` ends, and the next word's timers start then. A step
    // should therefore stop where a word is over and not run on into the next.
    await act(() => jest.advanceTimersByTime(ms));
    expect(screen.getByText(/^Search for/)).toHaveTextContent(`Search for "${word}"`);
  }
});

test('a list that became shorter goes on with its first word', async () => {
  await render(<NewSearchBar searchBarData={{ animationText: ['oil', 'soap'] }} handleIconClicked={jest.fn()} />);
  // Moves on to 'soap' at position 1. The new list has nothing there, so an empty word waits 1000
  // ms before 'tea' comes at position 0.
  await act(() => jest.advanceTimersByTime(1000));
  await screen.rerender(<NewSearchBar searchBarData={{ animationText: ['tea'] }} handleIconClicked={jest.fn()} />);
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText(/^Search for/)).toHaveTextContent('Search for "tea"');
});

test('while another screen covers the bar nothing moves, and then the word is typed anew', async () => {
  const listeners = new Set<() => void>();
  // Has just the two members of a navigation object that this test needs. The event's name is
  // ignored, so `showHome` calls all listeners for both directions.
  const home = {
    isFocused: jest.fn(() => true),
    addListener(_: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  async function showHome(isFocused: boolean) {
    // The new value must be set before the listeners run, so that they find it when they ask.
    home.isFocused.mockReturnValue(isFocused);
    await act(() => listeners.forEach((listener) => listener()));
  }
  const searchBarData = { animationText: ['serum'], animationTextTimelimit: 100 };
  await render(
    <NavigationContext value={home as never}>
      <NewSearchBar searchBarData={searchBarData} handleIconClicked={jest.fn()} />
    </NavigationContext>,
  );
  await act(() => jest.advanceTimersByTime(300));
  await showHome(false);
  await act(() => jest.advanceTimersByTime(5000));
  // Three letters were typed in 300 ms, and the 5000 ms out of sight add none.
  expect(screen.getByText(/^Search for/)).toHaveTextContent('Search for "ser"');
  await showHome(true);
  await act(() => jest.advanceTimersByTime(200));
  // Typing starts again from the first letter: 200 ms give "se", not the whole "serum".
  expect(screen.getByText(/^Search for/)).toHaveTextContent('Search for "se"');
});
