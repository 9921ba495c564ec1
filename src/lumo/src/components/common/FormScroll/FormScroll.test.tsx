/*
 * Checks that the form's page shrinks to the keyboard's upper edge on Android. The test plays the
 * native side itself: a layout event first tells the page its frame, then a device event announces
 * the keyboard.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';
import { DeviceEventEmitter, Platform, StyleSheet } from 'react-native';

import { FormScroll } from '.';

test('on Android, whose lists know no keyboard, the page ends where it begins', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await render(<FormScroll testID="list" />);
  const page = () => screen.getByTestId('list').parent!;
  const layout = { x: 0, y: 0, width: 390, height: 700 };
  await fireEvent(page(), 'layout', { nativeEvent: { layout }, persist: noop });
  await act(async () => {
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 }, duration: 0 });
  });
  // The page starts at 0 and was 700 high; a keyboard whose top is at 500 leaves it 500.
  expect(StyleSheet.flatten(page().props.style)).toMatchObject({ height: 500 });
});
