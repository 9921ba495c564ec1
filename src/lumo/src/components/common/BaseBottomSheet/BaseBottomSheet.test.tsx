/*
 * Renders the sheet and checks its optional parts, its place above the keyboard and how it shares
 * toasts with the page. The toast tests use `App`, which mounts the toast host beside the sheet,
 * so that a message can be followed into the modal and out of it again.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';

import { toast } from '@/core/toast';

import BaseBottomSheet from '.';
import { MemoizedCustomToast } from '../Toast';

const Sheet = (props: React.ComponentProps<typeof BaseBottomSheet>) => <BaseBottomSheet visible {...props} />;

test('without a close picture there is no close button; with one it does what the backdrop does', async () => {
  const onBackdropPress = jest.fn();
  const { rerender } = await render(<Sheet onBackdropPress={onBackdropPress} />);
  expect(screen.queryByLabelText('Close')).toBeNull();

  await rerender(<Sheet onBackdropPress={onBackdropPress} crossIcon="https://a.example/x.png" showDash={false} />);
  expect(screen.queryByTestId('dash')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Close'));
  await fireEvent.press(screen.getByTestId('backdrop'));
  // One press on the button and one on the backdrop, both counted by the same mock.
  expect(onBackdropPress).toHaveBeenCalledTimes(2);
});

const App = ({ isOpen = false, onBackdropPress }: { isOpen?: boolean; onBackdropPress?: () => void }) => (
  <>
    <MemoizedCustomToast />
    <BaseBottomSheet visible={isOpen} onBackdropPress={onBackdropPress} />
  </>
);
/**
 * Looks only inside the modal, which tells a toast above the sheet from one on the page behind it.
 */
const inModal = () => within(screen.getByTestId('modal'));

test('a toast of the page moves above the sheet that opens over it, and so does the next one', async () => {
  jest.useFakeTimers();
  await render(<App />);
  await act(() => toast('success', 'Before'));
  await screen.rerender(<App isOpen />);
  expect(inModal().getByText('Before')).toBeVisible();
  // The message has to move, not be doubled: the page's copy must go when the modal shows it.
  expect(screen.getAllByText('Before')).toHaveLength(1);
  await act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Before')).toBeNull();
  await act(() => toast('success', 'Above'));
  expect(inModal().getByText('Above')).toBeVisible();
  jest.useRealTimers();
});

test('a sheet that closes and says why is gone, the message is not', async () => {
  function Page() {
    const [isOpen, setIsOpen] = useState(true);
    const giveUp = () => {
      // Closing and toasting happen in one handler, so the toast is raised before the sheet has
      // rendered as closed.
      setIsOpen(false);
      toast('warning', 'Sold out');
    };
    return <App isOpen={isOpen} onBackdropPress={giveUp} />;
  }
  await render(<Page />);
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect(screen.queryByTestId('modal')).toBeNull();
  expect(screen.getByText('Sold out')).toBeVisible();
});

test('a sheet stands on the keyboard', async () => {
  await render(<Sheet />);
  const modal = screen.getByTestId('modal');
  // Tells the modal its height. With the keyboard's top edge at 544, the lower 844 - 544 = 300 are
  // covered, which is the padding expected below.
  await fireEvent(modal, 'layout', {
    persist: () => {},
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } },
  });
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: 544 } }));
  expect(modal).toHaveStyle({ paddingBottom: 300 });
});
