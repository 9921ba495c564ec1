/*
 * Tests the task list through its screen: each test presses the buttons and switches that a user
 * sees, then looks at the calls sent and at the page's mocks. `onTaskCompleted` plays both page
 * and back end. It opens sheets itself, records the body of other calls in `sent` and answers them
 * from `answers`. Both variables are shared by the tests and start empty before each one, so a
 * test has to set its answers before it presses.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ComponentProps } from 'react';

import type { HabitTask } from '@/shared/habits/HabitTask';
import type { ICtaPress } from '@/widgets/actions';

import { HabitTaskCardList } from '.';

/**
 * Builds an endpoint action. Its address is the key that is looked up in `answers`.
 */
const call = (endpointUrl: string, endpointBody = {}) => ({
  action: 'ENDPOINT',
  actionData: { endpointUrl, endpointBody },
});
const REWARD_SHEET = {
  action: 'OPEN_MODAL',
  actionData: { image: 'https://example.com/gift.png', cta: { label: 'Claim', actionData: call('claim') } },
};
const TIME_SHEET = { action: 'OPEN_MODAL', actionData: { modalHeading: { title: 'When?' }, button: { text: 'Set' } } };
const TASK: HabitTask = {
  id: 1,
  title: { text: 'Massage' },
  button: { text: 'Go' },
  success: { text: 'Done' },
  firstAction: call('task'),
};

/** What each address answers; one that is missing fails. */
let answers: Record<string, object | Promise<object>>;
/**
 * Bodies of the calls in the order they were made, including those that got no answer.
 */
let sent: unknown[];

async function onTaskCompleted({ onClickEventData: { action, actionData = {} }, callBack }: ICtaPress) {
  if (action === 'OPEN_MODAL') {
    // The setters arrive inside the action's own data. The content is set before the sheet is
    // shown, so it doesn't open empty.
    (actionData.setModalData as (data: unknown) => void)(actionData);
    (actionData.setIsDisplayed as (isShown: boolean) => void)(true);
    return;
  }
  // Recorded before the answer is awaited, so a failed call counts as sent.
  sent.push(actionData.endpointBody);
  // Awaiting takes a plain object as well as a promise. An address without an entry gives
  // undefined, and then `callBack` isn't run, which is how a failure looks here.
  const data = await answers[actionData.endpointUrl as string];
  // An empty object is truthy and so counts as a success: `{ link: {} }` is enough to let that
  // call pass.
  if (data) callBack?.({ action, status: true, data });
}

/**
 * Has no `onRewardModalCtaClick`, so the buttons of a reward sheet fall back to `onTaskCompleted`.
 */
const page = {
  reloadData: jest.fn(),
  incrementTaskCount: jest.fn(),
  setHabitTasksCount: jest.fn(),
  handleOnRewardEarned: jest.fn(),
  checkPermission: jest.fn(),
  displayNotificationPayload: jest.fn(),
  cancelTriggerNotification: jest.fn(),
};

/**
 * Lays `task` over the defaults of TASK. `list` is spread last and can therefore replace the tasks
 * or the actions as a whole.
 */
const show = (task: HabitTask, list?: ComponentProps<typeof HabitTaskCardList>) =>
  render(<HabitTaskCardList taskListData={[{ ...TASK, ...task }]} actions={{ ...page, onTaskCompleted }} {...list} />);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const flip = () => fireEvent.press(screen.getByRole('switch'));
/**
 * Asks for a switch that is checked, so it is false both for a switch that is off and for a screen
 * without one.
 */
const isOn = () => screen.queryByRole('switch', { checked: true }) !== null;

beforeEach(() => {
  [answers, sent] = [{}, []];
  Object.values(page).forEach((action) => action.mockReset());
  // Must follow the reset, which also drops implementations. Permission is granted unless a test
  // says otherwise.
  page.checkPermission.mockResolvedValue(true);
});

test('a task that is listed twice shows twice', async () => {
  // React reports duplicate keys through `console.error`, so a silent console shows that the keys
  // differ, in the column as well as in the carousel.
  const complain = jest.spyOn(console, 'error').mockImplementation();
  for (const isHorizontal of [false, true]) {
    await render(<HabitTaskCardList taskListData={[TASK, TASK]} isHorizontal={isHorizontal} actions={page} />);
    expect(screen.getAllByText('Massage')).toHaveLength(2);
  }
  expect(complain.mock.calls).toEqual([]);
  complain.mockRestore();
});

describe('a task', () => {
  // `task` has no answer at first. "More" sends one call and "Go" sends two, which makes three.
  // The second "Go" repeats just the failed `task`, the fourth call, and its answer finishes the
  // task and passes on the progress.
  test('is finished by the last of its calls, which alone is repeated, and never by its link; a reward, too', async () => {
    const tasksProgress = { completedCount: 1, pendingTask: 2, progressValue: 33 };
    answers = { first: {}, link: {} };
    const link = { text: 'More', ...call('link') };
    await show({ type: 'REWARD', firstAction: call('first'), secondAction: call('task'), link });
    await press('More');
    await press('Go');
    expect(sent).toHaveLength(3);
    expect(page.incrementTaskCount).not.toHaveBeenCalled();

    answers.task = { tasksProgress };
    await press('Go');
    expect(sent).toHaveLength(4);
    expect(screen.getByText('Done')).toBeTruthy();
    expect(page.setHabitTasksCount.mock.calls).toEqual([[tasksProgress]]);
    expect(page.incrementTaskCount).toHaveBeenCalledTimes(1);
  });

  // Both rows get `refreshPage: true`. Without a second action the page reloads once; with a sheet
  // as second action it doesn't reload, yet the task is counted in both.
  test.each([
    ['reloads the page where the answer says so', undefined, 1],
    ['doesn’t reload it under a sheet that follows', REWARD_SHEET, 0],
  ])('%s', async (_, secondAction, reloads) => {
    answers = { task: { refreshPage: true } };
    await show({ secondAction });
    await press('Go');
    expect(page.reloadData).toHaveBeenCalledTimes(reloads);
    expect(page.incrementTaskCount).toHaveBeenCalledTimes(1);
  });

  // The answer succeeds but carries a timer, so success alone must not raise the count.
  test('counts down in place of its button, unfinished', async () => {
    answers = { task: { timerData: { timer: 60_000 } } };
    await show({});
    await press('Go');
    expect(screen.getByRole('timer')).toBeTruthy();
    expect(page.incrementTaskCount).not.toHaveBeenCalled();
  });

  test.each(['INACTIVE', 'MISSED'] as const)('that is %s sends nothing', async (status) => {
    await show({ status });
    await press('Go');
    expect(sent).toEqual([]);
  });

  // "Go" opens the sheet and "Claim" sends the call stored in it. That call reaches
  // `onTaskCompleted` through the list's fallback, and its success reports the reward.
  test('has its reward’s buttons run by a page that only knows tasks', async () => {
    answers = { claim: {} };
    await show({ firstAction: REWARD_SHEET });
    await press('Go');
    await press('Claim');
    expect(page.handleOnRewardEarned).toHaveBeenCalledTimes(1);
  });
});

describe('a reminder', () => {
  // Body expected for task 1: the reminder's fields beside the task's id.
  const saved = (reminder: object) => ({ habit: { reminder: { taskId: 1, ...reminder } } });

  // The first answer holds one active entry, which is scheduled, and one that isn't, which is
  // cancelled by its id. Then the answers are emptied, so the second flip is sent, fails, and
  // leaves the switch on.
  test('is saved, and its switch goes back when that fails', async () => {
    const entry = { notificationId: 'n1', active: true };
    answers = { reminder: { reminders: [entry, { notificationId: 'n2' }] } };
    await show({ toggleSwitch: call('reminder') });
    await flip();
    expect(page.displayNotificationPayload.mock.calls).toEqual([[entry]]);
    expect(page.cancelTriggerNotification.mock.calls).toEqual([['n2']]);

    answers = {};
    await flip();
    expect(sent).toEqual([saved({ active: true }), saved({ active: false })]);
    expect(isOn()).toBe(true);
    expect(page.reloadData).not.toHaveBeenCalled();
  });

  // The text opens the time sheet and "Set" sends the second action. The time has to end in Z,
  // meaning UTC, and `active` stays true.
  test('that is on gets a new time by its text, and stays on', async () => {
    answers = { reminder: {} };
    const reminder = { reminderText: 'Remind me', firstAction: TIME_SHEET, secondAction: call('reminder') };
    await show({ reminder, toggleSwitch: call('reminder'), toggleSwitchState: { enable: true } });
    await press('Remind me');
    await press('Set');
    expect(sent).toEqual([saved({ active: true, time: expect.stringMatching(/Z$/) })]);
    expect(page.reloadData).toHaveBeenCalledTimes(1);
  });

  // No `bottomSheetTab` is given, so the refusal must not lock the switch: there would be no sheet
  // to close and unlock it again.
  test('can be switched on after a refusal, also in a list without the permission sheet', async () => {
    answers = { reminder: {} };
    page.checkPermission.mockResolvedValue(false);
    await show({ toggleSwitch: call('reminder') });
    await flip();
    expect([sent, isOn()]).toEqual([[], false]);
    page.checkPermission.mockResolvedValue(true);
    await flip();
    expect([sent, isOn()]).toEqual([[saved({ active: true })], true]);
  });
});

// The promise keeps the permission question open while the switch is flipped on and off again.
// When the answer comes, it must neither open the time sheet nor send a call.
test('who changes their mind while the phone asks for the permission is asked for no time', async () => {
  const question = Promise.withResolvers<boolean>();
  page.checkPermission.mockReturnValue(question.promise);
  await show({ toggleSwitch: { ...call('reminder'), firstAction: TIME_SHEET } });
  await flip();
  await flip();
  await act(async () => question.resolve(true));
  expect([screen.queryByText('When?'), sent, isOn()]).toEqual([null, [], false]);
});

test('a list without tasks hides its header too', async () => {
  await show({}, { taskListData: [], header: { title: { text: 'Today' } } });
  expect(screen.queryByText('Today')).toBeNull();
});

test('bears spoilt tasks', async () => {
  const task = {
    ...TASK,
    bgColor: '#FFFFFF',
    link: { text: 'More' },
    reminder: { reminderText: 'Daily' },
    timer: 5000,
  };
  expect(await faultsWhenSpoilt(<HabitTaskCardList isHorizontal taskListData={[task]} />)).toEqual([]);
});
