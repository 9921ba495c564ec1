import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useGoBack } from '@/navigation/hooks';
import { syncRemindersOnceADay } from '@/shared/habits/reminderSync';
import { useDigitalWallet } from '@/stores/app-utilities';
import { useHabitCompletedTasksCount } from '@/stores/habit-tasks';
import {
  cancelAllTriggerNotifications,
  cancelTriggerNotification,
  checkPermission,
  displayNotificationPayload,
  navigateToAppSetting,
} from '@/utils/habitNotifications';
import { useEventSwitchActionsHook, useHabitTasksCount } from '@/widgets/actions';
import type { PageActions } from '@/widgets/types';

import { useHealthSync } from '../health/useHealthSync';
import type { IHabitTabPageProps } from '../home/tabPage';
import type { HabitPageActions } from '../page/HabitPageActions';
import { usePageViewEvent } from '../page/usePageViewEvent';
import { useRefreshing } from '../page/useRefreshing';
import { useRewardReload } from '../page/useRewardReload';
import { useAppointmentCards } from './useAppointmentCards';

/** The state of the day's page, and all that it offers its widgets. */
export function useDailyTasks({ pageData, actions: { getHabitHomePageData }, orderId, sheet }: IHabitTabPageProps) {
  const { widgets, analyticsData, reloadHomePage, enableReminder, previousDayDate } = pageData;
  const [{ context: underWay }, { onCtaClick, onCardClick, onHabitActionClicked }] = useEventSwitchActionsHook();
  const { setHabitTasksCount, resetHabitTasksCount } = useHabitTasksCount().actions;
  const { state: completed, actions: completedActions } = useHabitCompletedTasksCount();
  const { fetchDigitalWalletPoints } = useDigitalWallet();
  const [isRewardButtonEnabled, setRewardButtonEnabled] = useState(false);
  const goBack = useGoBack();

  function reloadData(): void {
    resetHabitTasksCount();
    void getHabitHomePageData();
  }
  const handleOnRewardEarned = useRewardReload(reloadData);
  const [refreshing, swipeRefreshHabitHome] = useRefreshing(() => {
    void getHabitHomePageData();
    fetchDigitalWalletPoints();
  });
  const appointments = useAppointmentCards();

  usePageViewEvent(analyticsData);
  useHealthSync(pageData);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (enableReminder && isFocused) void syncRemindersOnceADay();
  }, [enableReminder, isFocused]);

  const { completedCount } = completed;
  const context = {
    ...underWay,
    ...sheet.context,
    ...appointments.context,
    isRewardButtonEnabled,
    reloadHomePage,
    completedCount,
    orderId,
  };
  const actions = {
    ...sheet.actions,
    ...appointments.actions,
    handleGoBack: () => goBack(),

    onCtaClick,
    restockClicked: onCtaClick,
    onTaskCompleted: onCtaClick,
    onValueConfirm: onCtaClick,
    onProgressTrackerCardClick: onCtaClick,
    onRewardModalCtaClick: onCtaClick,
    onProgressClick: onCtaClick,
    onInfoCardCtaClick: onCtaClick,
    onRewardCollect: onCtaClick,
    onSwipeToBoost: onCtaClick,
    onCardClick,
    onHabitActionClicked,

    reloadData,
    swipeRefreshHabitHome,
    setHabitTasksCount,
    incrementTaskCount: () => completedActions.setHabitCompletedTasksCount({ completedCount: completedCount + 1 }),
    handleOnRewardEarned,
    onSuccessRewardCallback: handleOnRewardEarned,
    onSuccessSwipeCallback: handleOnRewardEarned,
    setRewardButtonEnabled,

    checkPermission,
    navigateToAppSetting,
    displayNotificationPayload,
    cancelTriggerNotification,
    cancelAllTriggerNotifications,
  } satisfies HabitPageActions & PageActions;
  return [{ pageData: widgets, previousDayDate, refreshing, context, booking: appointments.booking }, actions] as const;
}
