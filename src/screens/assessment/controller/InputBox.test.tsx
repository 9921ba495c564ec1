/*
 * Checks what the answer box sends: each row renders it for a step, types the strings in turn,
 * submits from the keyboard and compares the first record's text, with undefined for nothing sent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { InputBox } from './InputBox';

const validation = { age: { lowerLimit: 18, upperLimit: 60 }, weight: { lowerLimit: 30, upperLimit: 250 } };
const AGE = { textType: 'number', question: 'age' };

// Both limits are inclusive, and a refused '25x' leaves '25' standing. Option 2 goes before the
// question, so 120 is held against the age limits; without limits of its own a number must lie
// within 10 and 100.
test.each<[object, string[], string | undefined]>([
  [AGE, ['17'], undefined],
  [AGE, ['18'], '18'],
  [AGE, ['60'], '60'],
  [AGE, ['61'], undefined],
  [AGE, ['25', '25x'], '25'],
  [AGE, ['0x20'], undefined],
  [{ textType: 'number', option: 3 }, ['120.5'], '120.5'],
  [{ textType: 'number', option: 2, question: 'weight' }, ['120'], undefined],
  [{ textType: 'number' }, ['101'], undefined],
  [{ question: 'age' }, ['7 months'], '7 months'],
  [{}, ['  '], '  '],
  [{}, [''], undefined],
])('on %j, typing %j sends %s', async (step, typed, sent) => {
  const onSubmit = jest.fn();
  await render(<InputBox state={{ ...step, validation }} actions={{ onSubmit }} />);
  for (const text of typed) await fireEvent.changeText(screen.getByLabelText('Your answer'), text);
  await fireEvent(screen.getByLabelText('Your answer'), 'submitEditing');
  expect(onSubmit.mock.calls[0]?.[0][0].text).toBe(sent);
});
