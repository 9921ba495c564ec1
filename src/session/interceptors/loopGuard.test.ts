import { useAppConfigStore } from '@/config/appConfig';

import { passesLoopGuard } from './loopGuard';

jest.useFakeTimers();

const ON = { shouldBlockCallsUnderThreshold: true };
const calls = (count: number, pause = 0) => Array.from({ length: count }, () => pause);

test.each([
  ['off without settings', undefined, calls(9), 9],
  ['off unless switched on', { countThreshold: 1 }, calls(9), 9],
  ['five calls by default', ON, calls(9), 5],
  ['zeros count as missing', { ...ON, countThreshold: 0, timeThreshold: 0 }, calls(9), 5],
  ['the window slides with each call', ON, calls(6, 500), 5],
  ['calls further apart are no loop', ON, calls(9, 501), 9],
  ['a pause ends a loop, and dropped calls do not prolong it', ON, [...calls(5), 300, 201, 0], 7],
  ['as the back end settles it', { ...ON, countThreshold: 2, timeThreshold: 50 }, [0, 50, 50, 51], 3],
])('%s', (name, axiosConfig, pauses, passed) => {
  useAppConfigStore.setState({ appConfig: { axiosConfig } });
  const results = pauses.map((pause) => {
    jest.advanceTimersByTime(pause);
    return passesLoopGuard(name, 'get');
  });
  expect(results.filter(Boolean)).toHaveLength(passed);
  expect(passesLoopGuard(name, 'post')).toBe(true);
});
