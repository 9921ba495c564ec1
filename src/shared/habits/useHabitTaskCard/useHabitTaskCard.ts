import { noop } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

import { useUntilNextAnswer } from '@/core/answers';
import { EState, type HabitTask } from '@/shared/habits/HabitTask';
import { type ITrackerModalProps, trackerModal } from '@/shared/habits/TrackerModal';
import { handleSound } from '@/utils/feedback';

import { getUpdatedTaskList, isTask } from './getUpdatedTaskList';

interface IHost {
  taskListData?: readonly HabitTask[];
  reloadData?: () => unknown;
  incrementTaskCount?: () => unknown;
}

interface ITaskUpdate {
  id: string | number;
  status?: EState;
  enableRewards?: boolean;
  rewardText?: string;
  /** Of one that changes the reminder alone. */
  isReminderOn?: boolean;
}

const NO_TASKS: readonly HabitTask[] = [];
const NO_UPDATES: readonly ITaskUpdate[] = [];

function withUpdate(tasks: readonly HabitTask[], update: ITaskUpdate): readonly HabitTask[] {
  const { id: taskId, status: taskStatus, isReminderOn, ...reward } = update;
  if (isReminderOn === undefined) return getUpdatedTaskList({ taskListData: tasks, taskId, taskStatus, ...reward });
  return tasks.map((task) => (isTask(task, taskId) ? { ...task, toggleSwitchState: { enable: isReminderOn } } : task));
}

/** What a list of tasks knows beyond its page's last answer, and the one sheet that its cards share. */
export function useHabitTaskCard({ taskListData, reloadData, incrementTaskCount }: IHost) {
  // Held here, as a carousel drops the cards that are out of sight.
  const [updates, setUpdates] = useUntilNextAnswer(NO_UPDATES);
  const update = (latest: ITaskUpdate) => setUpdates((earlier) => [...earlier, latest]);

  const [modalData, setSheet] = useState<ITrackerModalProps>({});
  const [isDisplayed, setIsDisplayed] = useState(false);
  const dismissLastSheet = useRef<() => void>(undefined);

  const { soundToPlay } = modalData;
  useEffect(() => {
    if (isDisplayed && soundToPlay) handleSound({ type: soundToPlay });
  }, [isDisplayed, soundToPlay]);

  const actions = {
    setIsDisplayed,
    setModalData(data: unknown): void {
      const sheet = trackerModal(data) ?? {};
      // Whoever still waits for the sheet that is replaced would wait for ever.
      dismissLastSheet.current?.();
      dismissLastSheet.current = sheet.onDismiss;
      setSheet(sheet);
    },
    onModalDataSelected: modalData.onModalDataSelected ?? noop,
    handleUpdateTasksList: ({ id = '', ...change }: Partial<Omit<ITaskUpdate, 'isReminderOn'>>) =>
      update({ id, ...change }),
    handleReminderSaved: (id: string | number, isReminderOn: boolean) => update({ id, isReminderOn }),
    /** For the card alone: the list itself never finishes a reward. */
    isFinished: (task: HabitTask) => updates.some(({ id, status }) => status === EState.COMPLETED && isTask(task, id)),
    refreshPages(): void {
      reloadData?.();
      incrementTaskCount?.();
    },
  };

  const updatedTaskListData = updates.reduce(withUpdate, taskListData ?? NO_TASKS);
  return { state: { updatedTaskListData, dataLength: updatedTaskListData.length, modalData, isDisplayed }, actions };
}

export type ITaskListActions = ReturnType<typeof useHabitTaskCard>['actions'];
