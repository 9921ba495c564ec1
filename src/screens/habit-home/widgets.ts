import { ProgressBar } from '@/shared/habits/ProgressBar';
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  PROGRESS_ROW: () => ProgressBar,
  DAILY_THOUGHT: lazyWidget(() => import('./blocks/user-pieces').then(({ HabitDailyThought }) => HabitDailyThought)),
  TASK_RECORDS: lazyWidget(() =>
    import('./blocks/user-pieces').then(({ HabitUserTaskRecordGrid }) => HabitUserTaskRecordGrid),
  ),
  SHOW_MORE: lazyWidget(() => import('./blocks/ShowMoreRow').then(({ ShowMoreRow }) => ShowMoreRow)),
  LOCKER_CARD: lazyWidget(() => import('./blocks/locker-card').then(({ Locker }) => Locker)),
  LOG_BUTTON: lazyWidget(() => import('./pages/LogButton').then(({ LogButton }) => LogButton)),
};
