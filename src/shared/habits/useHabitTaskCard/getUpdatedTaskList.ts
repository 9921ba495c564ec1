import { EState, type HabitTask } from '@/shared/habits/HabitTask';

interface IUpdate {
  taskListData?: readonly HabitTask[];
  enableRewards?: boolean;
  rewardText?: string;
  taskId?: string | number;
  taskStatus?: EState;
}

export const isTask = ({ id }: HabitTask, taskId: string | number): boolean =>
  id !== undefined && `${id}` === `${taskId}`;

/** A reward that waits is only ever opened here, whichever task the update names. */
export const getUpdatedTaskList = ({
  taskListData = [],
  enableRewards = false,
  rewardText = '',
  taskId = '',
  taskStatus = EState.INCOMPLETE,
}: IUpdate): HabitTask[] =>
  taskListData.map((task) => {
    if (task.type?.toUpperCase() === 'REWARD' && task.status !== EState.COMPLETED) {
      return {
        ...task,
        ...(enableRewards && { status: EState.INCOMPLETE }),
        ...(rewardText && { title: { ...task.title, text: rewardText } }),
      };
    }
    return isTask(task, taskId) ? { ...task, status: taskStatus } : task;
  });
