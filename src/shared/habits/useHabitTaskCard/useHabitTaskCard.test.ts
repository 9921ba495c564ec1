import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { AskedAt, nextMoment } from '@/core/answers';
import type { HabitTask } from '@/shared/habits/HabitTask';
import { handleSound } from '@/utils/feedback';

import { useHabitTaskCard } from '.';
import { getUpdatedTaskList } from './getUpdatedTaskList';

jest.mock('@/utils/feedback');

const task: HabitTask = { id: 1, status: 'INCOMPLETE' };
const reward: HabitTask = { id: 2, type: 'reward', status: 'INACTIVE', title: { text: 'Soon', color: 'red' } };
const collected: HabitTask = { ...reward, id: 3, status: 'COMPLETED' };

test.each([
  ['a text names a number', { taskId: '1' }, [{ ...task, status: 'COMPLETED' }, reward, collected]],
  ['a waiting reward never takes the status', { taskId: 2 }, [task, reward, collected]],
  [
    'waiting rewards open, whichever task is named',
    { taskId: 9, enableRewards: true, rewardText: 'Now' },
    [task, { ...reward, status: 'INCOMPLETE', title: { text: 'Now', color: 'red' } }, collected],
  ],
])('%s', (_, update, expected) => {
  const taskListData = [task, reward, collected];
  expect(getUpdatedTaskList({ taskListData, taskStatus: 'COMPLETED', ...update })).toEqual(expected);
});

test('what was finished is known until the next answer, even if that is the same, and a reward’s card alone knows', async () => {
  const taskListData = [task, reward];
  let askedAt = nextMoment();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(AskedAt, { value: askedAt }, children);
  const { result, rerender } = await renderHook(useHabitTaskCard, { initialProps: { taskListData }, wrapper });
  const known = () =>
    result.current.state.updatedTaskListData.map((one) => [one.status, result.current.actions.isFinished(one)]);
  await act(() => {
    for (const id of [1, 2])
      result.current.actions.handleUpdateTasksList({ id, status: 'COMPLETED', enableRewards: true });
  });
  await rerender({ taskListData });
  expect(known()).toEqual([
    ['COMPLETED', true],
    ['INCOMPLETE', true],
  ]);
  askedAt = nextMoment();
  await rerender({ taskListData });
  expect(known()).toEqual([
    ['INCOMPLETE', false],
    ['INACTIVE', false],
  ]);
});

test('a sheet plays its sound each time it opens, and one that is replaced counts as dismissed', async () => {
  const { result } = await renderHook(() => useHabitTaskCard({}));
  const onDismiss = jest.fn();
  await act(() => result.current.actions.setModalData({ soundToPlay: 'yulani', onDismiss }));
  for (const isShown of [true, false, true]) await act(() => result.current.actions.setIsDisplayed(isShown));
  await act(() => result.current.actions.setModalData({}));
  expect(jest.mocked(handleSound).mock.calls).toEqual([[{ type: 'yulani' }], [{ type: 'yulani' }]]);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
