/*
 * Checks DateWheel by scrolling its wheels, found by their names, and comparing the dates it
 * gives. `Held` plays the owner: it keeps each date and hands it back, so that several turns build
 * on one another.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import { DateWheel, type IDateWheelProps } from './DateWheel';

/**
 * Has to equal the height of a row in DateWheel, since entry n lies at an offset of n * 44.
 */
const ROW = 44;
const onDateChange = jest.fn();

function Held({ date: start, ...wheel }: IDateWheelProps) {
  const [date, setDate] = useState(start);
  return <DateWheel {...wheel} date={date} onDateChange={(next) => (onDateChange(next), setDate(next))} />;
}

const turn = (name: string, row: number) =>
  fireEvent.scroll(within(screen.getByLabelText(name)).getByTestId('wheelColumn'), {
    nativeEvent: { contentOffset: { y: row * ROW } },
  });

/**
 * Months count from 0: this is 17 May.
 */
const TODAY = new Date(2024, 4, 17, 9, 30);
const LAST_OF_2020 = new Date(2020, 11, 31);

beforeEach(() => onDateChange.mockClear());

// The numbers are positions on a wheel: Year 90 is 1990, Month 10 is November and Day 29 is the
// 30th. In the third case the 31st becomes 29 February and then 31 January, as the wheels remember
// the day wished for.
test.each<[string, IDateWheelProps, Record<string, number>[], Date]>([
  [
    'a birthday',
    { date: TODAY, maximumDate: TODAY },
    [{ Year: 90 }, { Month: 10 }, { Day: 29 }],
    new Date(1990, 10, 30, 9, 30),
  ],
  ['the last day of a short month', { date: LAST_OF_2020 }, [{ Month: 1 }], new Date(2020, 1, 29)],
  [
    'the same day after passing a short month',
    { date: LAST_OF_2020 },
    [{ Month: 1 }, { Month: 0 }],
    new Date(2020, 0, 31),
  ],
  ['no day after the latest', { date: LAST_OF_2020, maximumDate: TODAY }, [{ Year: 124 }], new Date(2024, 4, 17)],
  [
    'a time on the same day',
    { date: TODAY, mode: 'time', is24Hour: true },
    [{ Hour: 23 }, { Minute: 10 }],
    new Date(2024, 4, 17, 23, 10),
  ],
  [
    '12 PM as noon',
    { date: TODAY, mode: 'time', is24Hour: false },
    [{ 'AM or PM': 1 }, { Hour: 0 }],
    new Date(2024, 4, 17, 12, 30),
  ],
])('gives %s', async (_, wheel, turns, expected) => {
  await render(<Held {...wheel} />);
  // Each turn is awaited, so that the next one starts from the date it gave.
  for (const [name, row] of turns.flatMap((one) => Object.entries(one))) await turn(name, row);
  expect(onDateChange).toHaveBeenLastCalledWith(expected);
});

test('a step within a row, or beyond the entries, changes nothing', async () => {
  await render(<Held date={TODAY} maximumDate={TODAY} />);
  // The 17th is entry 16. A scroll to 16.4 rounds to that same entry, while 17 and -1 have none,
  // as the wheel ends at the latest day.
  for (const row of [16.4, 17, -1]) await turn('Day', row);
  expect(onDateChange).not.toHaveBeenCalled();
});

test('follows a moment that its owner sets', async () => {
  await render(<DateWheel mode="time" is24Hour date={TODAY} />);
  // No wheel is turned here, so the hour wheel has to start anew to show 21.
  await screen.rerender(<DateWheel mode="time" is24Hour date={new Date(2024, 4, 17, 21, 5)} />);
  expect(screen.getByLabelText('Hour')).toHaveAccessibilityValue({ text: '21' });
});
