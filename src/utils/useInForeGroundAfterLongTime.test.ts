/*
 * Feeds the hook's listener a series of app states while only the faked clock moves, and counts
 * the refreshes. Each row gives the time-out, the absences in seconds and the refreshes due. The
 * limit itself counts: 300 seconds refresh, 299 don't.
 */
import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useInForeGroundAfterLongTime } from './useInForeGroundAfterLongTime';

const SECOND = 1000;

async function watch(timeoutInSeconds?: number) {
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  const doRefresh = jest.fn();
  await renderHook(() => useInForeGroundAfterLongTime({ timeoutInSeconds, doRefresh }));
  const turn = subscribe.mock.lastCall![1] as (state: AppStateStatus) => void;
  return { doRefresh, turn };
}

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test.each<[string, number | undefined, [AppStateStatus, number][], number]>([
  ['a short absence', 300, [['background', 299]], 0],
  ['a long one', 300, [['background', 300]], 1],
  ['without a time of its own: an hour', undefined, [['background', 3600]], 1],
  // The phone is locked, looked at and locked again.
  ['the last departure counts', 300, [['background', 299], ['background', 299]], 0], // prettier-ignore
  ['a call or a look at the notifications', 300, [['inactive', 900]], 0],
  ['no time at all: every return', 0, [['background', 0]], 1],
])('%s', async (_, timeoutInSeconds, absences, refreshes) => {
  const { doRefresh, turn } = await watch(timeoutInSeconds);
  for (const [state, seconds] of absences) {
    // Two departures of 299 seconds make 598 in all, but the second overwrites the first, which
    // leaves 299.
    turn(state);
    jest.setSystemTime(Date.now() + seconds * SECOND);
  }
  turn('active');
  // No departure lies between the two returns, so the second adds no refresh.
  turn('inactive');
  turn('active');
  expect(doRefresh).toHaveBeenCalledTimes(refreshes);
});
