/*
 * Checks which of a task's two calls are repeated when the second keeps failing. The page is
 * rendered again with a new moment each time, as if fresh data had arrived, and `sent` shows what
 * one press caused.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AskedAt, nextMoment } from '@/core/answers';
import type { ICtaPress } from '@/widgets/actions';

import { HabitTaskCardList } from '.';

const call = (endpointUrl: string) => ({ action: 'ENDPOINT', actionData: { endpointUrl } });
let sent: unknown[] = [];

/** The back end takes the first call, and never the second. */
async function onTaskCompleted({ onClickEventData: { actionData }, callBack }: ICtaPress) {
  sent.push(actionData?.endpointUrl);
  if (actionData?.endpointUrl === 'first') callBack?.({ action: 'ENDPOINT', status: true, data: {} });
}

/** As each answer of the page brings it. */
const page = () => (
  <AskedAt value={nextMoment()}>
    <HabitTaskCardList
      taskListData={[{ id: 1, button: { text: 'Go' }, firstAction: call('first'), secondAction: call('second') }]}
      actions={{ onTaskCompleted }}
    />
  </AskedAt>
);

// Runs after a failed test as well, so the fake clock can't leak into another one.
afterEach(() => jest.useRealTimers());

test('of two calls the one that failed is sent again after a new answer, and both on the next day', async () => {
  // Starts at eight in the evening. `queueMicrotask` stays real, so work queued with it runs
  // without the clock being moved.
  jest.useFakeTimers({ now: new Date(2026, 4, 7, 20), doNotFake: ['queueMicrotask'] });
  await render(page());
  const press = async () => {
    // Emptied for each press, so a result holds the calls of that press alone.
    sent = [];
    await fireEvent.press(screen.getByText('Go'));
    return sent;
  };
  expect(await press()).toEqual(['first', 'second']);
  await screen.rerender(page());
  expect(await press()).toEqual(['second']);
  // Twelve hours later, but on another calendar day. That is enough for the first call to be due
  // again, so no full 24 hours are needed.
  jest.setSystemTime(new Date(2026, 4, 8, 8));
  await screen.rerender(page());
  expect(await press()).toEqual(['first', 'second']);
});
