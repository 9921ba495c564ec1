/*
 * Mounts the height and date pickers alone and checks which answer records reach their callback,
 * and when. The HTTP fetch is a mock and the clock is fake, so a test decides what the server
 * replies and how much time passes. Wheels are turned by sending scroll events to their columns.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { QueryProvider } from '@testing/queryClient';
import { useState } from 'react';

import { fetchResource } from '@/core/http';

import { DatePickerWrapper } from './DatePickerWrapper';
import type { HeightConfig } from './heightConfig';
import { HeightPicker } from './HeightPicker';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), fetchResource: jest.fn() }));

const items = (...values: number[]) => values.map((value) => ({ value, label: String(value) }));
const LISTS = { feetOptionsList: items(4, 5, 6, 7), inchesOptionList: items(0, 1, 2) };
const onAnswer = jest.fn();

/**
 * Holds the chosen height for the picker, which takes it as state. It starts at 0 feet, a value
 * the list lacks, yet the first answer is expected to say 4 feet, the first row.
 */
function Height(config: HeightConfig) {
  const [selectedHeightData, setSelectedHeightData] = useState({ feet: 0, inches: 0 });
  return (
    <HeightPicker
      state={{ ...config, selectedHeightData }}
      actions={{ onHeightChange: onAnswer, setSelectedHeightData }}
    />
  );
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * A row counts as 43 high, so row 2 scrolls to 86.
 */
const turn = (name: string, row: number) =>
  fireEvent.scroll(within(screen.getByLabelText(name)).getByTestId('wheelColumn'), {
    nativeEvent: { contentOffset: { y: row * 43 } },
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// The second turn of Feet comes 200 ms after the first, before the wheel counts as at rest, so 5
// feet is never answered.
test('the height answers at once, and again when each wheel has come to rest', async () => {
  await render(<Height {...LISTS} />, { wrapper: QueryProvider });
  await turn('Feet', 1);
  await pass(200);
  await turn('Feet', 2);
  await pass(200);
  await turn('Inches', 1);
  await pass(100);
  await pass(200);
  expect(onAnswer.mock.calls.flat(2)).toEqual(
    ['4 Feet, 0 Inches', '6 Feet, 0 Inches', '6 Feet, 1 Inches'].map((text) => ({ option: 3, text })),
  );
  expect(fetchResource).not.toHaveBeenCalled();
});

test('a height without lists has no answer until it has fetched them', async () => {
  jest
    .mocked(fetchResource)
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockResolvedValueOnce({ data: { chat: { height: { ...LISTS, option: 4 } } } });
  await render(<Height />, { wrapper: QueryProvider });
  const retry = await screen.findByText('Try again');
  expect(onAnswer).not.toHaveBeenCalled();

  await fireEvent.press(retry);
  await screen.findByLabelText('Feet');
  expect(onAnswer.mock.calls).toEqual([[[{ option: 4, text: '4 Feet, 0 Inches' }]]]);
});

// Months count from 0, so this is 7 May, five minutes past midnight on the phone. Going through
// UTC would give 6 May wherever local time is ahead.
test('the date answers with the day of the phone', async () => {
  const state = { selectedDateData: new Date(1990, 4, 7, 0, 5) };
  await render(<DatePickerWrapper state={state} actions={{ onValueChange: onAnswer }} />);
  expect(onAnswer.mock.calls).toEqual([[[{ option: 0, text: '1990-05-07' }]]]);
});
