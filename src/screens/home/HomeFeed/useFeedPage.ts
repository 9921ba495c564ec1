import { useIsFocused } from '@react-navigation/native';
import { delay } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useAppConfig } from '@/config/appConfig';
import { apxor } from '@/platform/marketing/apxor';
import { failureReasonOf } from '@/session/launch-failure';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useRawUserStore } from '@/session/user';
import { useDigitalWallet } from '@/stores/app-utilities';
import { useHabitCompletedTasksCount } from '@/stores/habit-tasks';
import { checkNotificationClicked } from '@/utils/habitNotifications';
import { useInForeGroundAfterLongTime } from '@/utils/useInForeGroundAfterLongTime';

import { useHomeActions } from '../useHomeActions';
import type { IHomePage } from '../useHomePageData';

/** In milliseconds, for which a pull shows. */
const PULL = 1000;

/** When the home page loads anew, and what it offers to its widgets. */
export function useFeedPage({ widgets, error, isLoading, fetchPageData }: IHomePage) {
  const [{ context }, actions] = useHomeActions();

  const { handleRefetchAppConfig } = useReFetchAppConfig('Feed Page');
  const [refreshing, setRefreshing] = useState(false);
  /** Fetches the configuration alone. */
  async function onRefresh(): Promise<void> {
    setRefreshing(true);
    void handleRefetchAppConfig();
    await delay(PULL);
    setRefreshing(false);
  }

  const { fetchDigitalWalletPoints } = useDigitalWallet();
  useInForeGroundAfterLongTime({
    timeoutInSeconds: useAppConfig()?.timeoutForBackgroundState,
    doRefresh() {
      void fetchPageData();
      fetchDigitalWalletPoints();
    },
  });

  const { state: tasks, actions: tasksActions } = useHabitCompletedTasksCount();
  const isFocused = useIsFocused();
  const hasNewTasks = isFocused && tasks.completedCount > 0;
  const { setHomeRefetch } = actions;
  const { setHabitCompletedTasksCount } = tasksActions;
  useEffect(() => {
    if (!hasNewTasks) return;
    setHabitCompletedTasksCount({ completedCount: 0 });
    setHomeRefetch(true);
  }, [hasNewTasks, setHabitCompletedTasksCount, setHomeRefetch]);

  const phoneNumber = useRawUserStore(({ user }) => (user.isLoggedIn ? user.phoneNumber : ''));
  useEffect(() => {
    if (phoneNumber) apxor.setUserIdentifier(phoneNumber);
  }, [phoneNumber]);

  const { onEventSwitch } = useEventSwitch();
  const openHabits = useEffectEvent(onEventSwitch);
  useEffect(() => checkNotificationClicked((action, data) => openHabits(action, data)), []);

  return [
    {
      pageData: widgets,
      isError: error !== null,
      errorMessage: failureReasonOf(error),
      isLoading,
      refreshing,
      context,
    },
    { ...actions, onRefresh },
  ] as const;
}
