/*
 * Joins the locker's record with the state around it and returns both as one pair of state and
 * actions. The record comes from the route or from a request; sheet, confetti, spinner and wallet
 * are added to it. Both a pull and an earned reward end in the same loader, but with different
 * options.
 */
import { pick } from 'es-toolkit';
import { useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import type { Shaped } from '@/core/shape';
import { useGoBack } from '@/navigation/hooks';
import { useDigitalWallet } from '@/stores/app-utilities';
import { useEventSwitchActionsHook } from '@/widgets/actions';

import type { HabitPageActions } from '../../page/HabitPageActions';
import { fetchPageRecord } from '../../page/pageRequests';
import { usePageRecord } from '../../page/usePageRecord';
import { usePageViewEvent } from '../../page/usePageViewEvent';
import { useRefreshing } from '../../page/useRefreshing';
import { useRewardReload } from '../../page/useRewardReload';
import { useTaskSheet } from '../../page/useTaskSheet';
import { lockerPage } from './lockerRecord';

/**
 * `satisfies` below demands every one of these names in `actions`, so leaving one out fails to
 * compile.
 */
type OwnAction = 'onLogButtonActionClicked' | 'fetchDigitalWalletPoints' | 'swipeRefreshPageData' | 'setShowConfetti';

type LockerPage = Shaped<typeof lockerPage>;

/** Asks when the locker opens, unless its page came with the route: `data`. */
export function useGetLockerPageData(data?: LockerPage) {
  const [latest, load] = usePageRecord(() => fetchPageRecord(API_URL.LOCKER_PAGE, lockerPage), { given: data });
  const { record: lockerPageData, askedAt, isLoading, apiError } = latest;
  return [{ lockerPageData, askedAt, isLoading, apiError }, { getLockerPageData: load }] as const;
}

/** The locker's record, and all that the page offers its widgets. */
export function useLocker({ data }: { data?: LockerPage }) {
  const [{ lockerPageData: page, askedAt, isLoading }, { getLockerPageData }] = useGetLockerPageData(data);
  // Widgets win over an error text: `errorState` with an empty `pageData` is an error,
  // `errorState` with one widget is a page.
  const isError = !page || (page.errorState !== undefined && !page.pageData?.length);
  // A record that ends in the error view isn't reported as viewed.
  usePageViewEvent(isError ? undefined : page.analyticsData);

  const [{ context: underWay }, { onCtaClick }] = useEventSwitchActionsHook();
  const sheet = useTaskSheet();
  const [showConfetti, setShowConfetti] = useState(false);
  const [refreshing, swipeRefreshPageData] = useRefreshing(getLockerPageData);
  // With `endsPage: false` the old widgets come back if this reload gets no answer, whereas an
  // unanswered pull ends in the error view.
  const handleOnRewardEarned = useRewardReload(() => getLockerPageData({ endsPage: false }));
  const { fetchDigitalWalletPoints } = useDigitalWallet();
  const goBack = useGoBack();

  const context = { ...pick(underWay, ['isCartUpdating', 'updatingItemId', 'isEndPointCalled']), ...sheet.context };
  const actions = {
    ...sheet.actions,
    onLogButtonActionClicked: onCtaClick,
    onRewardModalCtaClick: onCtaClick,
    fetchDigitalWalletPoints,
    swipeRefreshPageData,
    handleOnRewardEarned,
    // The wrapper keeps a caller's arguments, such as a press event, away from `goBack`.
    handleGoBack: () => goBack(),
    setShowConfetti,
  } satisfies Partial<HabitPageActions> & Record<OwnAction, unknown>;
  // Spreading an undefined `page` adds nothing, so the remaining fields are there even without a
  // record.
  return [{ ...page, askedAt, refreshing, isLoading, isError, showConfetti, context }, actions] as const;
}
