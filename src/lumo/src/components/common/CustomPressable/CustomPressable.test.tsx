/*
 * Checks how CustomPressable handles presses and touch events, which role it gives to screen
 * readers, and how it dims while pressed. Most tests find the area by its `testID` and read the
 * props of the rendered view.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import CustomPressable, { CustomPressableWithDelay, type ICustomPressableProps } from '.';

const draw = (props: ICustomPressableProps) =>
  render(
    <CustomPressable testID="area" {...props}>
      <Text>Buy</Text>
    </CustomPressable>,
  );
const area = () => screen.getByTestId('area');
/**
 * The style is a nested list, so it is flattened first. Without a press nothing in it sets an
 * opacity, and the result is undefined.
 */
const opacity = () => StyleSheet.flatten(area().props.style).opacity;

test('a press is reported, with the touch events of the platform', async () => {
  const onPress = jest.fn();
  const onPressOut = jest.fn();
  const onTouchEnd = jest.fn();
  await draw({ onPress, onPressOut, onTouchEnd });
  // The button is found by the text inside it, which gives it its name.
  await userEvent.press(screen.getByRole('button', { name: 'Buy' }));
  await fireEvent(area(), 'touchEnd');
  expect([onPress, onPressOut, onTouchEnd].map((handler) => handler.mock.calls.length)).toEqual([1, 1, 1]);
});

test('a disabled area leaves the press to the one around it', async () => {
  const onPress = jest.fn();
  const onPressAround = jest.fn();
  await render(
    <CustomPressable onPress={onPressAround}>
      <CustomPressable disabled onPress={onPress}>
        <Text>Add</Text>
      </CustomPressable>
    </CustomPressable>,
  );
  // The press lands on the text in the disabled area and has to climb past that area to the outer
  // one.
  await userEvent.press(screen.getByText('Add'));
  expect(onPress).not.toHaveBeenCalled();
  expect(onPressAround).toHaveBeenCalledTimes(1);
});

test.each<[string, ICustomPressableProps, string | undefined]>([
  ['a button', { onPress: jest.fn() }, 'button'],
  ['a plain box, as nothing happens', {}, undefined],
  ['a plain box, as its content is reached by itself', { onPress: jest.fn(), accessible: false }, undefined],
  ['what the caller says', { onPress: jest.fn(), accessibilityRole: 'radio' }, 'radio'],
])('a screen reader is told of %s', async (_, props, role) => {
  await draw(props);
  expect(area().props.accessibilityRole).toBe(role);
});

/**
 * The least that a touch event needs here: the press handling of React Native calls `persist` on
 * it and looks through its touches.
 */
const press = { nativeEvent: { touches: [], changedTouches: [], timestamp: 0 }, persist: () => {} };

// The clock stands at 490 ms for the first check and at 510 for the second, on either side of the
// delay of 500. The timers are faked before rendering, so that the delay runs on them.
test('the content dims while pressed, after the delay asked for', async () => {
  jest.useFakeTimers();
  await render(<CustomPressableWithDelay testID="area" activeOpacity={0.5} delayPressIn={500} onPress={jest.fn()} />);
  await fireEvent(area(), 'responderGrant', press);
  await act(() => jest.advanceTimersByTime(490));
  expect(opacity()).toBeUndefined();
  await act(() => jest.advanceTimersByTime(20));
  expect(opacity()).toBe(0.5);
  jest.useRealTimers();
});
