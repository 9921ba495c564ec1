/*
 * Checks the chat's timing, which step controls the text box, and the rules for answering and
 * undoing. Fake timers stand in for the clock, so the one-second gaps between messages are stepped
 * through exactly. The last two tables test `canUndo` and `OptionsList` without the chat around
 * them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { FormQuestionInstance } from '@/stores/form-questions';

import { ChatBox } from './ChatBox';
import { OptionsList } from './options/OptionsList';
import { canUndo } from './stepRules';
import type { IStepProps } from './types';

const says = (...messages: string[]): FormQuestionInstance => ({ questionMessage: { messages } });
/**
 * The async variant lets promises settle between timers, and `act` applies the renders they cause.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const ANSWERED = { answer: [{ option: 1, text: 'Yes' }] };

beforeEach(() => jest.useFakeTimers());
// Restored after each test so that the fake clock does not leak out of it.
afterEach(() => jest.useRealTimers());

test('bubbles come one a second, then the control', async () => {
  const step = { ...says('Hi ++name++', 'Ready?'), input: 'radio', options: [{ option: 1, text: 'Go' }] };
  // The name contains `$&`, which `String.replace` would expand to the matched placeholder if the
  // name were passed as a plain replacement string. It has to appear unchanged.
  await render(<ChatBox state={{ chatData: [step], userName: 'A<sha $&' }} actions={{}} />);
  const shown = () => ['Hi A<sha $&', 'Ready?', 'Go'].filter((text) => screen.queryByText(text)).length;
  const counts = [shown()];
  // The counts are taken at 0, 999, 1000, 1999 and 2000 milliseconds. The second bubble comes at
  // exactly one second, and the option one second after the last bubble.
  for (const milliseconds of [999, 1, 999, 1]) {
    await pass(milliseconds);
    counts.push(shown());
  }
  expect(counts).toEqual([1, 1, 2, 2, 3]);
});

test('the text box follows the current step, whatever an older one is still saying', async () => {
  const setShowInputBox = jest.fn();
  const chatData = [
    { ...says('One', 'Two', 'Three'), ...ANSWERED },
    { ...says('Name?'), input: 'text' },
  ];
  await render(<ChatBox state={{ chatData }} actions={{ setShowInputBox }} />);
  // Four seconds outlast the three messages of the older step. The current step finishes first and
  // opens the text box, and the older one finishing later must not cause another call.
  for (let second = 0; second < 4; second++) await pass(1000);
  expect(setShowInputBox.mock.calls).toEqual([[false], [true]]);
});

test('the camera is asked for when the photo step has said all', async () => {
  const getCameraPermission = jest.fn();
  const chatData = [{ ...says('A photo, please'), question: 'image_upload' }];
  await render(<ChatBox state={{ chatData }} actions={{ getCameraPermission }} />);
  expect(getCameraPermission).not.toHaveBeenCalled();
  // The only message is visible from the start, but the step counts as finished one second later.
  await pass(1000);
  expect(getCameraPermission).toHaveBeenCalledTimes(1);
});

// The option chosen in advance is sent without a tap, and the tap sends it again, which makes two.
// A reopened step does not send it by itself, so only the tap counts.
test.each([
  [false, 2],
  [true, 1],
])('on a reopened step (%s), an option chosen in advance and a tap make %i answers', async (isReopened, count) => {
  const onOptionSelectedWrapperFunction = jest.fn();
  const chatData = [{ input: 'radio', options: [{ option: 1, text: 'Go', isSelected: true }] }];
  await render(<ChatBox state={{ chatData, isReopened }} actions={{ onOptionSelectedWrapperFunction }} />);
  await fireEvent.press(screen.getByText('Go'));
  expect(onOptionSelectedWrapperFunction).toHaveBeenCalledTimes(count);
});

// Each row changes one thing in a base case that allows undo: three steps with the index at 1. The
// last step is the open question, so index 1 is the newest answer and index 0 an older one.
test.each<[string, Partial<IStepProps['state']>, boolean, boolean]>([
  ['the newest answer', {}, false, true],
  ['an older one', { index: 0 }, false, false],
  ['while a request runs', { isLoading: true }, false, false],
  ['a finished form', { formComplete: [] }, false, false],
  ['a resumed answer', { skipAnimationAndResetIndex: 1 }, false, false],
  ['the instant call', { instance: { question: 'book_slot_ia' } }, false, false],
  ['after a slot was sent', {}, true, false],
])('undo: %s', (_, change, isSlotSent, expected) => {
  expect(canUndo({ chatData: [{}, {}, {}], index: 1, instance: {}, ...change }, isSlotSent)).toBe(expected);
});

/**
 * Each option's number equals its place in the list, so the rows below can name options by index.
 */
const OPTIONS = ['A', 'B', 'All of the above', 'None of the above'].map((text, option) => ({ option, text }));

// 'All' selects the ordinary options and itself but not 'None'. Dropping A from a full choice also
// drops 'All', which leaves just B. 'None' clears everything else, and choosing 'All' clears
// 'None'.
test.each([
  [[0], 'B', [0, 1]],
  [[3], 'All of the above', [0, 1, 2]],
  [[0, 1, 2], 'A', [1]],
  [[0, 1], 'None of the above', [3]],
])('of several choices, %j and a tap on %s give %j', async (chosen, tapped, expected) => {
  const onValueChange = jest.fn();
  const values = chosen.map((place) => OPTIONS[place]!);
  await render(<OptionsList multiSelect options={OPTIONS} values={values} onValueChange={onValueChange} />);
  await fireEvent.press(screen.getByText(tapped));
  // The nested array stands for one call with one argument, so a tap must report the whole new
  // selection exactly once.
  expect(onValueChange.mock.calls).toMatchObject([[expected.map((place) => OPTIONS[place])]]);
});
