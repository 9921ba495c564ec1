import type { ViewStyle } from 'react-native';

import type { HabitTask } from '@/shared/habits/HabitTask';
import type { IPermissionActions } from '@/shared/habits/ToggleSwitch';
import type { ITrackerModalActions } from '@/shared/habits/TrackerModal';
import type { ITaskListActions } from '@/shared/habits/useHabitTaskCard';
import type { HabitReminderEntry } from '@/utils/habitNotifications';
import type { ICtaPress, IHabitTasksCount, IPageProgress } from '@/widgets/actions';

/** What a page may offer a list of tasks. */
export interface IHabitPageActions extends Pick<
  ITrackerModalActions,
  'handleOnRewardEarned' | 'onRewardModalCtaClick'
> {
  /** Its promise tells when a call is over. */
  onTaskCompleted: (press: ICtaPress) => unknown;
  reloadData: () => unknown;
  setHabitTasksCount: (counts: IHabitTasksCount) => void;
  incrementTaskCount: () => void;
  checkPermission: () => Promise<boolean>;
  navigateToAppSetting: (permission: boolean) => unknown;
  displayNotificationPayload: (entry: HabitReminderEntry) => unknown;
  cancelTriggerNotification: (id: string) => unknown;
}

type CardActions = IHabitPageActions & ITaskListActions & IPermissionActions;

export interface IHabitTaskCardProps extends HabitTask {
  actions: Partial<CardActions>;
  dynamicState?: Partial<IPageProgress>;
  index?: number;
  /** Shows the reminder's switch off. */
  disableToggleSwitch?: boolean;
  /** Of the description; 0 for all. */
  maxLines?: number;
  /** Brings the next card of a stack to the front. */
  snapToNext?: () => void;
  config?: { container?: ViewStyle };
  taskListDataNativeIds?: { title?: string; description?: string; image?: string; button?: string };
}
