import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';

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
  expect(onBackdropPress).toHaveBeenCalledTimes(2);
});

test('toasts show above an open sheet', async () => {
  const App = ({ isOpen }: { isOpen: boolean }) => (
    <>
      <MemoizedCustomToast />
      <BaseBottomSheet visible={isOpen}>
        <Text>Sheet</Text>
      </BaseBottomSheet>
    </>
  );
  const { rerender } = await render(<App isOpen={false} />);
  await act(() => toast('success', 'Before'));
  await rerender(<App isOpen />);
  await act(() => toast('success', 'Above'));
  const modal = within(screen.getByTestId('modal'));
  expect(modal.getByText('Above')).toBeVisible();
  expect(modal.queryByText('Before')).toBeNull();
});
