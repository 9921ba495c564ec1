/*
 * Raises toasts through `@/core/toast` and checks what the mounted hosts show: how long a toast
 * stays, what puts it away, which host gets it and how each type looks. The clock is faked, so a
 * test moves time on by itself.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { showToast, toast } from '@/core/toast';

import { MemoizedCustomToast, Toast } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Both helpers work inside `act` and are awaited, so that React has drawn the change before the
 * next check.
 */
const show = (...args: Parameters<typeof showToast>) => act(() => showToast(...args));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a toast goes by itself, and a new one gets its full time', async () => {
  await render(<MemoizedCustomToast />);
  await show({ text1: 'First', type: 'bad' });
  await pass(3900);
  expect(screen.getByText('First')).toBeTruthy();

  // The first toast has 100 ms left here. If its timer ran on, it would take the second toast away
  // early; the second is still there after 3900 ms and gone after 4100.
  await show({ text1: 'Second' });
  await pass(3900);
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeTruthy();
  await pass(200);
  expect(screen.queryByText('Second')).toBeNull();

  await show({ text1: 'Short', visibilityTime: 1000 });
  await pass(1100);
  expect(screen.queryByText('Short')).toBeNull();
});

test('a tap puts the toast away', async () => {
  await render(<MemoizedCustomToast />);
  await show({ text1: 'In the way' });
  // `userEvent` waits on timers between its steps, so with a faked clock it needs the means to
  // advance it, or the press would never end.
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText('In the way'));
  expect(screen.queryByText('In the way')).toBeNull();
});

test('an open sheet shows the toasts, however often the page behind it draws', async () => {
  const page = (isSheetOpen: boolean) => (
    <>
      <View testID="page">
        <MemoizedCustomToast />
      </View>
      {isSheetOpen && (
        <View testID="sheet">
          <MemoizedCustomToast />
        </View>
      )}
    </>
  );
  await render(page(false));
  await screen.rerender(page(true));
  // Draws the page once more with the sheet open: the host behind it must not become the latest
  // one again by that.
  await screen.rerender(page(true));
  await show({ text1: 'Saved' });
  expect(screen.getByTestId('sheet')).toHaveTextContent('Saved');
  expect(screen.getByTestId('page')).not.toHaveTextContent('Saved');

  // Closing the sheet unmounts its host, and the one in the page takes over again.
  await screen.rerender(page(false));
  await show({ text1: 'Back' });
  expect(screen.getByTestId('page')).toHaveTextContent('Back');
});

test('a screen can open with a toast', async () => {
  function Screen() {
    // `Screen` stands before the host in the tree, yet its toast arrives: React runs the layout
    // effect that mounts the host before this passive effect.
    useEffect(() => toast('success', 'Welcome'), []);
    return null;
  }
  await render(
    <>
      <Screen />
      <MemoizedCustomToast />
    </>,
  );
  expect(screen.getByText('Welcome')).toBeTruthy();
});

// The first shape tells the icons apart: 'bad' starts with a path, the others with a circle. An
// unknown type looks like 'info'.
test.each([
  ['good', '#198775', 'Circle'],
  ['bad', '#DF555B', 'Path'],
  ['info', '#DF555B', 'Circle'],
  ['other', '#DF555B', 'Circle'],
])('a toast of the type "%s"', async (type, backgroundColor, firstShape) => {
  await render(<Toast type={type} text1="Text" />);
  expect(StyleSheet.flatten(screen.root?.props.style)).toMatchObject({ backgroundColor });
  // Searches the drawn tree as text, where the first match is the shape that comes first in the
  // icon.
  expect(JSON.stringify(screen.toJSON()).match(/RNSVG(Circle|Path)/)?.[1]).toBe(firstShape);
});

test('a toast without text draws nothing', async () => {
  await render(<Toast type="good" text1="" />);
  expect(screen.toJSON()).toBeNull();
});
