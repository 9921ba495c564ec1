import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CardPage, holdCalls } from '@testing/cardPage';
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';

import type { ICtaPress } from '@/widgets/actions';

import { SwipeToBoost } from '.';

jest.mock('@/session/api');

const CALL = { action: 'ENDPOINT' };
const SWIPE = { text: 'Swipe', isEnable: true, firstAction: CALL };
const HOUR = 3_600_000;

/** Without one, the call fails. */
let answer: object | undefined;
const run = jest.fn(async ({ callBack }: ICtaPress) => {
  if (answer) callBack?.({ action: 'ENDPOINT', status: true, data: answer });
});
const page = {
  onSwipeToBoost: run,
  onTaskCompleted: run,
  onSuccessSwipeCallback: jest.fn(),
  setRewardButtonEnabled: jest.fn(),
};

const card = (props: ComponentProps<typeof SwipeToBoost>) => (
  <SwipeToBoost swipeToBoost={SWIPE} actions={page} {...props} />
);
/** With a screen reader the rail is a button. */
const swipe = () => fireEvent.press(screen.getByLabelText('Swipe'));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a plain success', {}, 1, [[false]], 0],
  [
    'one that switches all on',
    { enableSlideToBoost: true, enableRewards: true, refreshPage: true },
    2,
    [[true], [true]],
    2,
  ],
  ['a time to wait', { refreshPage: true, timerData: { timer: 5000, isComplete: false } }, 2, [], 0],
  ['a failure', undefined, 2, [], 0],
])('two swipes that are answered by %s', async (_, data, calls, rewardFlags, reloads) => {
  answer = data;
  await render(card({}));
  await swipe();
  await swipe();
  expect(run).toHaveBeenCalledTimes(calls);
  expect(page.setRewardButtonEnabled.mock.calls).toEqual(rewardFlags);
  expect(page.onSuccessSwipeCallback).toHaveBeenCalledTimes(reloads);
});

test('a swipe is off until the back end enables it, and starts its chain anew while that runs', async () => {
  const calls = holdCalls();
  const secondAction = { ...CALL, actionData: { endpointUrl: 'second' } };
  const onPage = (isEnable: boolean) => (
    <CardPage
      draw={({ onCtaClick }) =>
        card({ swipeToBoost: { ...SWIPE, isEnable, secondAction }, actions: { onSwipeToBoost: onCtaClick } })
      }
    />
  );
  await render(onPage(false));
  await swipe();
  expect(calls.count()).toBe(0);
  await screen.rerender(onPage(true));
  await swipe();
  // The page takes an equal call for the same one.
  await swipe();
  expect(calls.count()).toBe(1);
  await calls.answer({ data: { enableSlideToBoost: true } });
  expect(calls.count()).toBe(2);
  await swipe();
  expect(calls.count()).toBe(3);
  for (const answer of [undefined, undefined]) await calls.answer(answer);
});

test('a button takes the place of the swipe, and can reload the page', async () => {
  answer = { refreshPage: true };
  await render(card({ taskCta: { label: 'Log it', firstAction: CALL } }));
  expect(screen.queryByText('Swipe')).toBeNull();
  await fireEvent.press(screen.getByText('Log it'));
  expect(page.onSuccessSwipeCallback).toHaveBeenCalledTimes(1);
});

test('a completed card has no control; a redraw moves no count-down, and each goes when its time is up', async () => {
  jest.useFakeTimers();
  const completed = () =>
    card({
      isCompleted: true,
      completeText: 'Claimed',
      timer: { text: 'Next in', timer: 40_000 },
      heading: { endsInTimer: { text: 'Ends in', timer: 25 * HOUR } },
    });
  await render(completed());
  expect(screen.getAllByRole('timer')[0]).toHaveTextContent('40s');
  expect(screen.queryByText('Swipe')).toBeNull();
  await act(() => jest.advanceTimersByTime(30_000));
  await screen.rerender(completed());
  await act(() => jest.advanceTimersByTime(11_000));
  expect(screen.queryByText('Next in')).toBeNull();
  expect(screen.getByRole('timer')).toHaveTextContent('01d:00h');
});

test('spoilt data does no harm', async () => {
  const sample = card({
    heading: { title: { text: 'Boost', color: 'red' }, reward: { text: '+5', bgColor: 'red' } },
    background: { background: 'red', image: 'https://example.com/frame.png' },
    taskProgress: { list: [{ isCheckBox: true, progress: 'Day', checkBox: { type: 'iconText', text: 'Done' } }] },
    showMore: { startText: 'More' },
    progressAnimation: { value: 4, barColor: 'red' },
    swipeToBoost: { ...SWIPE, threshold: 40, config: { railBackgroundColor: 'red' } },
    config: { titleStyles: { opacity: 1 }, thumbIconStyles: { opacity: 1 } },
  });
  expect(await faultsWhenSpoilt(sample)).toEqual([]);
});
