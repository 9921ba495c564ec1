import { act, renderHook } from '@testing-library/react-native';

import { useSecondsLeft } from './useSecondsLeft';

test('time goes on while timers stand still, and never back', async () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const { result } = await renderHook(() => useSecondsLeft(60, onEnd));
  for (const [jump, left] of [
    [0, 59],
    [40, 18],
    [-3600, 17],
    [7200, 0],
  ] as const) {
    jest.setSystemTime(Date.now() + jump * 1000);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(result.current).toBe(left);
  }
  expect(onEnd).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
