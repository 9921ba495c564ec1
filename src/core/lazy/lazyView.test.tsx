/*
 * Opens and closes an overlay through a small store and watches when its code is loaded and what
 * it draws. Each test calls `lazyOverlay` anew, because loaded code is kept per call and would
 * otherwise carry over.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { create } from 'zustand';

import { lazyOverlay } from '.';

const useSheet = create(() => ({ isOpen: false }));
const useIsOpen = () => useSheet(({ isOpen }) => isOpen);
/**
 * The async `act` also lets the promise of `load` settle, so the view is drawn before the checks.
 */
const setOpen = (isOpen: boolean) => act(async () => useSheet.setState({ isOpen }));
const Sheet = () => <Text>{useIsOpen() ? 'Open' : 'Sliding out'}</Text>;

beforeEach(() => useSheet.setState({ isOpen: false }));

test('an overlay is loaded when it first shows, and stays to slide out', async () => {
  const load = jest.fn(async () => Sheet);
  const Overlay = lazyOverlay(useIsOpen, load)();
  await render(<Overlay />);
  expect(load).not.toHaveBeenCalled();
  await setOpen(true);
  expect(screen.getByText('Open')).toBeOnTheScreen();
  await setOpen(false);
  expect(screen.getByText('Sliding out')).toBeOnTheScreen();
});

test('an overlay that failed to load is tried again when it next shows', async () => {
  const load = jest.fn(async () => Sheet).mockRejectedValueOnce(new Error('offline'));
  const Overlay = lazyOverlay(useIsOpen, load)();
  await render(<Overlay />);
  await setOpen(true);
  expect(screen.toJSON()).toBeNull();
  // Closing clears the failure, which makes the next opening load again; opening alone would not.
  await setOpen(false);
  await setOpen(true);
  expect(screen.getByText('Open')).toBeOnTheScreen();
});
