/*
 * Runs the overlay against the real focus store and storage, with fake timers for the two seconds
 * each element gets. Elements are told apart by their heights, so the height of the lit window
 * tells which step the walk has reached. An empty tree means that no walk is going on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Dimensions, type FlatList, StyleSheet } from 'react-native';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { getIsFocusSeenFromStorage } from '@/navigation/first-screen/seenFlows';
import { type IFocusElement, useFocusNudgeStore } from '@/stores/overlays';

import { FocusOverlay } from '.';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const heightOf = (testID: string) => StyleSheet.flatten(screen.queryByTestId(testID)?.props.style)?.height;
const shown = () => heightOf('focus-window');

/**
 * Hands an element to the store as part of the flow `tour`. Without a list there is nothing to
 * scroll or measure, and the window keeps its default top.
 */
async function report(height: number, list: object | null = null): Promise<IFocusElement> {
  const elementRef = { current: list as FlatList | null };
  const element = { elementRef, type: 'list', autoPlay: true, itemData: { index: 1, height, width: 300 } } as const;
  await act(async () => useFocusNudgeStore.getState().setElementsToBeFocused('tour', element));
  return element;
}

// Storage is cleared before the render, as a flow marked as seen by an earlier test would not
// start again.
beforeEach(async () => {
  jest.useFakeTimers();
  await ProtectedStorageAsync.clearAll();
  useFocusNudgeStore.setState({ elementsToBeFocused: {}, showFocusNudge: 'tour' });
  await render(<FocusOverlay />);
});
afterEach(() => jest.useRealTimers());

// The tap at 1500 ms shows 20 and starts a fresh two seconds: after 1999 ms it is still 20, one
// more brings 30. Once the last has had its time the flow counts as seen, so the report of 40
// opens nothing.
test('it moves on by a tap or after two seconds, and is walked once', async () => {
  for (const height of [10, 20, 30]) await report(height);
  await pass(1500);
  await fireEvent.press(screen.getByLabelText('Next'));
  await pass(1999);
  expect(shown()).toBe(20);
  await pass(1);
  expect(shown()).toBe(30);
  await pass(2000);
  await report(40);
  expect(screen.toJSON()).toBeNull();
});

// The first element had its time and the walk stood at 20, yet the third report takes it back to
// 10. Removing the elements isn't finishing: the flow stays unseen.
test('a new report begins the walk again; one whose widgets have gone stops unseen', async () => {
  const elements = [await report(10), await report(20)];
  await pass(2000);
  elements.push(await report(30));
  expect(shown()).toBe(10);
  await act(async () => useFocusNudgeStore.getState().removeElements('tour', elements));
  await pass(10_000);
  expect(screen.toJSON()).toBeNull();
  expect(await getIsFocusSeenFromStorage('tour')).toBe(false);
});

// The set stands in for the registered listeners. A single `true` means one listener that claims
// the key, and the set must be empty once the walk has ended.
test('the back key ends a walk for good, and is the screens’ again afterwards', async () => {
  const listeners = new Set<() => unknown>();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as () => unknown);
    return { remove: () => void listeners.delete(listener as () => unknown) };
  });
  for (const height of [10, 20]) await report(height);
  await act(async () => expect([...listeners].map((listener) => listener())).toEqual([true]));
  await report(30);
  expect(screen.toJSON()).toBeNull();
  expect(listeners.size).toBe(0);
  listen.mockRestore();
});

// The sixth value of `measure`, 96, is the list's distance from the top of the screen. The second
// element has no list and falls back to 64.
test('the window begins where the element’s list does, and takes half the screen at most', async () => {
  const scrollToIndex = jest.fn();
  const measure = (tell: (...frame: number[]) => void) => tell(0, 0, 300, 500, 0, 96);
  await report(5000, { props: { data: [1, 2] }, scrollToIndex, getNativeScrollRef: () => ({ measure }) });
  await report(20);
  expect(scrollToIndex).toHaveBeenCalledWith({ index: 1, animated: true });
  expect([heightOf('focus-top'), shown()]).toEqual([96, Dimensions.get('window').height / 2]);
  await pass(2000);
  expect(heightOf('focus-top')).toBe(64);
});
