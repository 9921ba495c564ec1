import { act, render, renderHook, screen } from '@testing-library/react-native';
import { range } from 'es-toolkit';

import CountDownTimmer, { type ICountDownTimmerProps, useCountDown } from '.';

const [SECOND, MINUTE, HOUR, DAY] = [1000, 60_000, 3_600_000, 86_400_000];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const draw = (left: number, props?: ICountDownTimmerProps) =>
  render(<CountDownTimmer timestamp={Date.now() + left} {...props} />);
const reading = () => screen.getByRole('timer');

test.each<[number, string, string]>([
  [2 * DAY + 4 * HOUR + 9 * MINUTE + 30 * SECOND, '02d:04h:09m:30s', '02d:04h'],
  [DAY + 5 * SECOND, '01d:00h:05s', '01d:00h'],
  [120 * DAY, '120d:00h:00s', '120d:00h'],
  [4 * HOUR + 9 * MINUTE + 30 * SECOND, '04h:09m:30s', '04h:09m'],
  [HOUR, '01h:00m:00s', '01h:00m'],
  [9 * MINUTE + 30 * SECOND, '09m:30s', '09m:30s'],
  [59 * SECOND, '59s', '59s'],
  [-DAY, '00s', '00s'],
])('%d ms left read %s, and %s without seconds', async (left, full, short) => {
  await draw(left);
  expect(reading()).toHaveTextContent(full);
  await draw(left, { hideSeconds: true });
  expect(reading()).toHaveTextContent(short);
});

test('caption and unit names are the caller’s', async () => {
  await draw(61 * SECOND, { timerText: 'Ends in', text: { min: ' min', sec: '' } });
  expect(reading()).toHaveTextContent('Ends in01 min:01');
});

test('each second shows though timers are late, and time in the background counts', async () => {
  const target = Date.now() + 30.5 * SECOND;
  const { result } = await renderHook(() => useCountDown(target));
  const late = (by: number) => jest.setSystemTime(Date.now() + by);
  const seen: string[] = [];
  for (let tick = 0; tick < 40; tick++) {
    await act(() => {
      late(20);
      jest.advanceTimersByTime(480);
    });
    seen.push(result.current.time.seconds);
  }
  expect([...new Set(seen)]).toEqual(range(30, 9, -1).map((second) => String(second).padStart(2, '0')));

  late(5 * SECOND);
  await act(() => jest.advanceTimersByTime(SECOND));
  expect(result.current).toMatchObject({ time: { minutes: '00', seconds: '04' }, isFinished: false });
});

test('the end is reported once', async () => {
  const onFinishCountDown = jest.fn();
  await draw(2 * SECOND, { actions: { onFinishCountDown } });
  await act(() => jest.advanceTimersByTime(2 * SECOND - 1));
  expect(onFinishCountDown).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(HOUR));
  expect(onFinishCountDown.mock.calls).toEqual([[true]]);
  expect(reading()).toHaveTextContent('00s');
});
