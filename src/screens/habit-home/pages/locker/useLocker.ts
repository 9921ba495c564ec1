import { useEffect, useEffectEvent, useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import type { Shaped } from '@/core/shape';
import { useGoBack } from '@/navigation/hooks';
import { useDigitalWallet } from '@/stores/app-utilities';
import { useEventSwitchActionsHook } from '@/widgets/actions';

import type { HabitPageActions } from '../../page/HabitPageActions';
import { fetchPageRecord } from '../../page/pageRequests';
import { useLatestRecord } from '../../page/useLatestRecord';
import { usePageViewEvent } from '../../page/usePageViewEvent';
import { useRefreshing } from '../../page/useRefreshing';
import { useRenewedPage } from '../../page/useRenewedPage';
import { useRewardReload } from '../../page/useRewardReload';
import { useTaskSheet } from '../../page/useTaskSheet';
import { lockerPage } from './lockerRecord';

type OwnAction =
  | 'tryAgain'
  | 'onLogButtonActionClicked'
  | 'fetchDigitalWalletPoints'
  | 'swipeRefreshPageData'
  | 'setShowConfetti';

/** The locker's record, and all that the page offers its widgets. `data` is a page that came with the route. */
export function useLocker({ data }: { data?: Shaped<typeof lockerPage> }) {
  const [latest, { load, take }] = useLatestRecord(() => fetchPageRecord(API_URL.LOCKER_PAGE, lockerPage), data);
  const { record: page, askedAt, isLoading } = latest;
  useRenewedPage(latest, load);
  const open = useEffectEvent(() => (data ? take(data) : void load()));
  useEffect(() => open(), [data]);

  const isError = !page || (page.errorState !== undefined && !page.pageData?.length);
  usePageViewEvent(isError ? undefined : page.analyticsData);

  const [{ context: underWay }, { onCtaClick }] = useEventSwitchActionsHook();
  const sheet = useTaskSheet();
  const [showConfetti, setShowConfetti] = useState(false);
  const [refreshing, swipeRefreshPageData] = useRefreshing(load);
  const handleOnRewardEarned = useRewardReload(() => load({ isQuiet: true }));
  const { fetchDigitalWalletPoints } = useDigitalWallet();
  const goBack = useGoBack();

  const context = { isEndPointCalled: underWay.isEndPointCalled, ...sheet.context };
  const actions = {
    ...sheet.actions,
    onLogButtonActionClicked: onCtaClick,
    onRewardModalCtaClick: onCtaClick,
    fetchDigitalWalletPoints,
    swipeRefreshPageData,
    handleOnRewardEarned,
    tryAgain: () => void load(),
    handleGoBack: () => goBack(),
    setShowConfetti,
  } satisfies Partial<HabitPageActions> & Record<OwnAction, unknown>;
  return [{ ...page, askedAt, refreshing, isLoading, isError, showConfetti, context }, actions] as const;
}
