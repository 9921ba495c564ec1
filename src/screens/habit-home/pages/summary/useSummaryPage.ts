import { pick } from 'es-toolkit';
import { useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { useGoBack } from '@/navigation/hooks';
import { useEventSwitchActionsHook } from '@/widgets/actions';
import { ctaAction } from '@/widgets/ctaAction';

import type { HabitPageActions } from '../../page/HabitPageActions';
import { fetchPageRecord } from '../../page/pageRequests';
import { usePageRecord } from '../../page/usePageRecord';
import { usePageViewEvent } from '../../page/usePageViewEvent';
import { useRefreshing } from '../../page/useRefreshing';
import { useRewardReload } from '../../page/useRewardReload';
import { useTaskSheet } from '../../page/useTaskSheet';
import { habitSummaryData } from './summaryRecord';

export function useSummaryPageData() {
  const [page, load] = usePageRecord(() => fetchPageRecord(API_URL.GROWTH_SUMMARY, habitSummaryData));
  const { record: summaryPageData, askedAt, isLoading, apiError } = page;
  return { state: { summaryPageData, askedAt, isLoading, apiError }, actions: { getSummaryPageData: () => load() } };
}

/** The summary's record, and all that the page offers its widgets. */
export function useSummaryPage() {
  const { state, actions: ask } = useSummaryPageData();
  const { summaryPageData: summary, askedAt, isLoading } = state;
  usePageViewEvent(summary?.analyticsData);
  const [{ context: underWay }, { onCtaClick }] = useEventSwitchActionsHook();
  const sheet = useTaskSheet();
  const [isRewardButtonEnabled, setRewardButtonEnabled] = useState(false);
  const [refreshing, onRefresh] = useRefreshing(ask.getSummaryPageData);
  const handleOnRewardEarned = useRewardReload(ask.getSummaryPageData);
  const goBack = useGoBack();

  const run = (cta: unknown) => onCtaClick({ onClickEventData: ctaAction(cta) ?? {} });

  const context = {
    ...pick(underWay, ['isCartUpdating', 'updatingItemId', 'isEndPointCalled']),
    ...sheet.context,
    isRewardButtonEnabled,
  };
  const actions = {
    ...sheet.actions,
    handleGoBack: () => goBack(),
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
  } satisfies Partial<HabitPageActions> & Record<'onViewLogsClick' | 'onEndTextClick' | 'onRefresh', unknown>;
  return [{ summary, askedAt, isLoading, refreshing, context }, actions] as const;
}
