import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useAppConfig } from '@/config/appConfig';
import { apxor } from '@/platform/marketing/apxor';
import { endsScreen, failureReasonOf, tellFailedRefresh } from '@/session/launch-failure';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useRawUserStore } from '@/session/user';
import { useDigitalWallet } from '@/stores/app-utilities';
import { useHabitCompletedTasksCount } from '@/stores/habit-tasks';
import { checkNotificationClicked } from '@/utils/habitNotifications';
import { useInForeGroundAfterLongTime } from '@/utils/useInForeGroundAfterLongTime';

import { useHomeActions } from '../useHomeActions';
import type { IHomePage } from '../useHomePageData';

/** When the home page loads anew, and what it offers to its widgets. */
export function useFeedPage({ widgets, error, isFetching, fetchPageData }: IHomePage) {
  const [{ context }, actions] = useHomeActions();

  const { handleRefetchAppConfig } = useReFetchAppConfig('Feed Page');
  const [isPulled, setIsPulled] = useState(false);
  async function onRefresh(): Promise<void> {
    setIsPulled(true);
    void handleRefetchAppConfig();
    const { error: failure } = await fetchPageData();
    setIsPulled(false);
    if (failure) tellFailedRefresh(failure);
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

  const isError = endsScreen(error, widgets);
  return [
    {
      pageData: widgets,
      isError,
      isOutdated: error !== null && !isError,
      errorMessage: failureReasonOf(error),
      // A reload keeps the page, and the customer's place in it, until the new one is there.
      isLoading: isError ? isFetching : !widgets,
      refreshing: isPulled,
      context,
    },
    { ...actions, onRefresh, fetchPageData },
  ] as const;
}
