import { useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { useGoBack } from '@/navigation/hooks';
import { useEventSwitchActionsHook } from '@/widgets/actions';
import { ctaAction } from '@/widgets/ctaAction';

import type { HabitPageActions } from '../../page/HabitPageActions';
import { useRecordOnce } from '../../page/useRecordOnce';
import { useRefreshing } from '../../page/useRefreshing';
import { useRewardReload } from '../../page/useRewardReload';
import { useTaskSheet } from '../../page/useTaskSheet';
import { habitSummaryData } from './summaryRecord';

/** The summary's record, and all that the page offers its widgets. */
export function useSummaryPage() {
  const { record: summary, askedAt, isLoading, reload } = useRecordOnce(API_URL.GROWTH_SUMMARY, habitSummaryData);
  const [{ context: underWay }, { onCtaClick }] = useEventSwitchActionsHook();
  const sheet = useTaskSheet();
  const [isRewardButtonEnabled, setRewardButtonEnabled] = useState(false);
  const [refreshing, onRefresh] = useRefreshing(reload);
  const handleOnRewardEarned = useRewardReload(() => reload({ isQuiet: true }));
  const goBack = useGoBack();

  const run = (cta: unknown) => onCtaClick({ onClickEventData: ctaAction(cta) ?? {} });

  const context = { isEndPointCalled: underWay.isEndPointCalled, isRewardButtonEnabled, ...sheet.context };
  const actions = {
    ...sheet.actions,
    handleGoBack: () => goBack(),
    tryAgain: () => void reload(),
    onViewLogsClick: () => run(summary?.viewLogs),
    onEndTextClick: run,
    restockClicked: onCtaClick,
    onRewardCollect: onCtaClick,
    onSwipeToBoost: onCtaClick,
    onRewardModalCtaClick: onCtaClick,
    onTaskCompleted: onCtaClick,
    handleOnRewardEarned,
    onSuccessRewardCallback: handleOnRewardEarned,
    onSuccessSwipeCallback: handleOnRewardEarned,
    onRefresh,
    setRewardButtonEnabled,
  } satisfies Partial<HabitPageActions> &
    Record<'tryAgain' | 'onViewLogsClick' | 'onEndTextClick' | 'onRefresh', unknown>;
  return [{ summary, askedAt, isLoading, refreshing, context }, actions] as const;
}
