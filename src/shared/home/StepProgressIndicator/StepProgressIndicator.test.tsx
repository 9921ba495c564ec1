/*
 * Drives the wrapper with a stored flag, a mocked event switch and fake timers, and checks what is
 * shown, stored and reported. Each test starts with the flag at 'true'; one that needs another
 * value writes it, or replaces the read, before it renders. The page component lets a test send
 * the journey behind a skeleton and bring it back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { useEventSwitch } from '@/actions';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { WaitingPage } from '@/lumo/src/components/common/WaitingPage';

import { StepProgressIndicatorWrapper } from '.';

jest.mock('@/actions');
const onEventSwitch = jest.fn();
// The hook destructures this result, so it must be an object before the first render. What
// onEventSwitch itself returns doesn't matter, as the hook drops it.
jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch });

const KEY = LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR;
/**
 * The second step is the active one, hence "plan" and "Plan" in the events below.
 */
const steps = [
  { id: 'test', label: 'Test', status: 'completed' as const },
  { id: 'plan', label: 'Plan', status: 'active' as const },
];
const show = (props: object) => render(<StepProgressIndicatorWrapper steps={steps} {...props} />);

/** On a page that waits behind its skeleton, or has come back. */
const Page = ({ isWaiting }: { isWaiting: boolean }) => (
  <WaitingPage isWaiting={isWaiting} skeleton={null}>
    <StepProgressIndicatorWrapper steps={steps} />
  </WaitingPage>
);

beforeEach(async () => {
  jest.useFakeTimers();
  // Written anew for each test, since a journey that hides itself leaves 'false' behind.
  await ProtectedStorageAsync.setItem(KEY, 'true');
});
afterEach(() => jest.useRealTimers());

// Two rows withhold the flag and two leave no step to draw. In the latter the wrapper returns null
// before the hook is mounted, so the flag isn't even read.
test.each([
  ['false', { steps }],
  ['', { steps }],
  ['true', { steps: undefined }],
  ['true', { steps: [null] }],
])('with the flag %j and %j there is nothing, and nothing is told', async (flag, props) => {
  await ProtectedStorageAsync.removeItem(KEY);
  await ProtectedStorageAsync.setItem(KEY, flag);
  await show(props);
  expect(screen.toJSON()).toBeNull();
  expect(await takeEvents()).toEqual([]);
});

test('who looks at it and who presses its button is told, with the step', async () => {
  const cta = { label: 'Go on', action: 'SHOP', actionData: { category: 'hair' } };
  await show({ from: 'Consult', config: { showCta: true }, cta });
  // `steps` and `from` are the same as before, so the effect that reports the view doesn't run
  // again: one event, not two.
  await screen.rerender(
    <StepProgressIndicatorWrapper steps={steps} from="Consult" config={{ showCta: true }} cta={cta} />,
  );
  expect(await takeEvents()).toEqual([
    ['Journey Tracker Viewed', { step: 'plan', step_label: 'Plan', from: 'Consult' }],
  ]);

  await fireEvent.press(screen.getByText('Go on'));
  expect((await takeEvents()).at(-1)).toEqual([
    'Journey Tracker CTA Clicked',
    {
      label: 'Go on',
      step: 'plan',
      step_label: 'Plan',
      navigation_to: '{"action":"SHOP","actionData":{"category":"hair"}}',
    },
  ]);
  // The switch gets the data as an object, while the event carries the same data as JSON text.
  expect(onEventSwitch).toHaveBeenCalledWith('SHOP', { category: 'hair' });
});

test('a button that the page gives neither words nor an action stands there and does nothing', async () => {
  await show({ config: { showCta: true } });
  // Takes away the event of the view, so that anything found afterwards would come from the press.
  await takeEvents();
  await fireEvent.press(screen.getByTestId('stepProgressCta'));
  expect(await takeEvents()).toEqual([]);
});

test('it hides itself after its time, and stays away until the configuration is fetched again', async () => {
  await show({ config: { autoHide: true } });
  // The default times add up to 3000 + 400 = 3400 ms: at 3399 the journey still stands, one
  // millisecond later it is gone and the flag is taken back.
  await act(() => jest.advanceTimersByTimeAsync(3399));
  expect(screen.getByText('Plan')).toBeOnTheScreen();
  expect(await ProtectedStorageAsync.getItem(KEY)).toBe('true');
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(screen.toJSON()).toBeNull();
  expect(await ProtectedStorageAsync.getItem(KEY)).toBe('false');
});

test('who leaves meanwhile has seen it', async () => {
  await show({ config: { autoHide: true, visibilityTime: 1000, fadeAnimationDuration: 100 } });
  // Unmounting doesn't clear the timer, so the flag is still written after 1000 + 100 ms.
  await screen.unmount();
  await act(() => jest.advanceTimersByTimeAsync(1100));
  expect(await ProtectedStorageAsync.getItem(KEY)).toBe('false');
});

test('the flag is read once for each time that its page shows, with a placeholder meanwhile', async () => {
  // Resolved by hand, which leaves time to look at the placeholder between the question and the
  // answer.
  const { promise, resolve } = Promise.withResolvers<string>();
  const read = jest.fn(() => promise);
  // Counts the reads of this flag only; other keys get an empty text.
  jest.spyOn(ProtectedStorageAsync, 'getItem').mockImplementation(async (key) => (key === KEY ? read() : ''));
  await render(<Page isWaiting={false} />);
  expect(screen.getByTestId('skeleton-bone')).toHaveStyle({ width: '100%', height: 120 });
  await act(async () => resolve('true'));
  expect(screen.queryByTestId('skeleton-bone')).toBeNull();
  expect(screen.getByText('Plan')).toBeOnTheScreen();

  // Going behind the skeleton keeps the journey's key. Coming back raises the count from 1 to 2,
  // which mounts a new journey and causes the second read.
  await screen.rerender(<Page isWaiting />);
  read.mockResolvedValue('false');
  await screen.rerender(<Page isWaiting={false} />);
  expect(screen.queryByText('Plan')).toBeNull();
  expect(read).toHaveBeenCalledTimes(2);
  // The second read gave 'false', so only the first showing was reported.
  expect(await takeEvents()).toHaveLength(1);
});
