import { getTimerFromDate } from './getTimerFromDate';

test.each([
  ['2026-03-01T11:54:52.500Z', '05:07'],
  ['2026-03-01T16:24:53+05:30', '1:05:07'],
  ['2026-03-01T12:00:03Z', '00:00'],
  ['soon', '00:00'],
  [undefined, '00:00'],
])('since %s it is %s', (startedAt, expected) => {
  expect(getTimerFromDate(startedAt, Date.parse('2026-03-01T12:00:00Z'))).toBe(expected);
});
