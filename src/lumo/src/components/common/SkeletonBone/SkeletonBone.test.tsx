/*
 * Checks with fake timers that a bone starts as a plain block in the given style, and gets its
 * moving band only after the delay and a layout event.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import SkeletonBone from '.';

test('the style wins over the size, and the band of light shows once the wait lasts and the size is known', async () => {
  jest.useFakeTimers();
  await render(<SkeletonBone width={100} height={20} style={{ width: '50%' }} />);
  expect(StyleSheet.flatten(screen.root?.props.style)).toMatchObject({
    backgroundColor: '#edeef1',
    width: '50%',
    height: 20,
  });
  expect(screen.root?.children).toHaveLength(0);
  await act(() => jest.advanceTimersByTime(300));
  // The track is there after 300 ms but still empty. Nothing is measured in a test, so the layout
  // event is sent by hand.
  const track = screen.root!.children[0] as NonNullable<typeof screen.root>;
  await fireEvent(track, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 180, height: 20 } } });
  expect(track.children).toHaveLength(1);
});
