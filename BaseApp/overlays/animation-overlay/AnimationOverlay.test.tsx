/*
 * Checks when an animation overlay reports its end and when it leaves the screen. One overlay is
 * mounted per test, and animations reach it through the store, each with a fresh completion mock.
 * Fake timers let the tests stop just before and just after a deadline, while events fired at the
 * player's test ID stand in for playback ending or failing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useAnimationOverlayStore } from '@/stores/overlays';
import { handleSound } from '@/utils/feedback';

import { AnimationOverlay } from '.';

jest.mock('@/utils/feedback', () => ({ ...jest.requireActual('@/utils/feedback'), handleSound: jest.fn() }));

async function play(data: object) {
  const onComplete = jest.fn();
  await act(() =>
    useAnimationOverlayStore.getState().setAnimationData({ jsonLink: 'https://a.test/a.json', ...data }, onComplete),
  );
  return onComplete;
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Works while the overlay is drawn, since getByTestId throws when there is no player.
 */
const tellPlayer = (event: string) => fireEvent(screen.getByTestId('animation'), event);
const isShown = () => screen.queryByTestId('animation-overlay') !== null;

beforeEach(async () => {
  jest.useFakeTimers();
  // The store outlives a test, so an animation left by the previous one would otherwise be drawn
  // at once.
  useAnimationOverlayStore.getState().resetAnimationData();
  await render(<AnimationOverlay />);
});
afterEach(() => jest.useRealTimers());

test('with a duration the clock alone decides', async () => {
  const onComplete = await play({ animationDuration: 2000, closeAfterAnimation: true, sound: { type: 'slot' } });
  await tellPlayer('animationFinish');
  // A duration of 2000 plus the 1000 allowed for loading ends at 3000, so 2999 is still too early.
  await pass(2999);
  expect(onComplete).not.toHaveBeenCalled();
  await pass(1);
  expect([onComplete.mock.calls.length, isShown()]).toEqual([1, true]);
  await pass(200);
  expect(isShown()).toBe(false);
  expect(jest.mocked(handleSound).mock.calls).toEqual([[{ type: 'slot' }]]);
});

const tap = () => fireEvent.press(screen.getByText('Tap to continue'));

test.each([
  ['its end', { closeAfterAnimation: true }, () => tellPlayer('animationFinish')],
  ['a failure', { closeAfterAnimation: true }, () => tellPlayer('animationFailure')],
  ['a tap, when it loops', { closeAfterAnimation: true, loop: true }, tap],
  ['a tap, when nothing else ends it', {}, tap],
])('without one it completes once, by %s', async (_, data, end) => {
  const onComplete = await play(data);
  await pass(60_000);
  expect(onComplete).not.toHaveBeenCalled();
  await end();
  // The second ending arrives within the 200 ms in which the overlay is still drawn, and must not
  // be counted.
  await end();
  await pass(200);
  expect([onComplete.mock.calls.length, isShown()]).toEqual([1, false]);
});

test.each([{ animationDuration: 1000 }, { closeAfterAnimation: true }])(
  'the opener of %j is told when another takes its place, and that one stays',
  async (data) => {
    const first = await play(data);
    const second = await play({ animationDuration: 5000 });
    // The second animation would end at 6000, so it is still running here. The first was told by
    // its own timer at 2000 or on being replaced, and its delayed removal must leave the second
    // alone.
    await pass(5000);
    expect([first.mock.calls.length, second.mock.calls.length, isShown()]).toEqual([1, 0, true]);
  },
);
