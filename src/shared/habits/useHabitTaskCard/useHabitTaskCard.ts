import { noop } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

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
  id?: string | number;
  status?: EState;
  enableRewards?: boolean;
  rewardText?: string;
}

interface IShownList {
  /** As the page handed it. */
  source: readonly HabitTask[];
  tasks: readonly HabitTask[];
  /** A reward keeps its status when it is collected, and a carousel drops the cards that are out of sight. */
  finishedIds: readonly (string | number)[];
}

const NO_TASKS: readonly HabitTask[] = [];
const fresh = (source: readonly HabitTask[]): IShownList => ({ source, tasks: source, finishedIds: [] });

/** What a list of tasks knows beyond its page's last answer, and the one sheet that its cards share. */
export function useHabitTaskCard({ taskListData, reloadData, incrementTaskCount }: IHost) {
  const source = taskListData?.length ? taskListData : NO_TASKS;
  const [shown, setShown] = useState(() => fresh(source));
  if (shown.source !== source) setShown(fresh(source));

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
    handleUpdateTasksList: ({ id = '', status, enableRewards, rewardText }: ITaskUpdate) =>
      setShown((list) => ({
        ...list,
        tasks: getUpdatedTaskList({
          taskListData: list.tasks,
          taskId: id,
          taskStatus: status,
          enableRewards,
          rewardText,
        }),
        finishedIds: status === EState.COMPLETED ? [...list.finishedIds, id] : list.finishedIds,
      })),
    handleReminderSaved: (id: string | number, enable: boolean) =>
      setShown((list) => ({
        ...list,
        tasks: list.tasks.map((task) => (isTask(task, id) ? { ...task, toggleSwitchState: { enable } } : task)),
      })),
    refreshPages(): void {
      reloadData?.();
      incrementTaskCount?.();
    },
  };

  const updatedTaskListData = shown.tasks.map((task) =>
    shown.finishedIds.some((id) => isTask(task, id)) ? { ...task, status: EState.COMPLETED } : task,
  );
  return { state: { updatedTaskListData, dataLength: updatedTaskListData.length, modalData, isDisplayed }, actions };
}

export type ITaskListActions = ReturnType<typeof useHabitTaskCard>['actions'];
