import { use, useEffect, useEffectEvent } from 'react';

import { AskedAt } from '@/core/answers';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { WaitingPage } from '@/lumo/src/components/common/WaitingPage';
import { useShortWait } from '@/lumo/src/hooks';
import { WidgetTree } from '@/widgets/runtime';

import { useLatestRecord } from '../page/useLatestRecord';
import { fetchCoachWidgets } from './habitHomeRequests';
import { type IHabitTabPageProps, SHOWN_TAB_CONTEXT } from './tabPage';

function useYourCoach({ pageData, actions, state, isActive = false, isSingleTab = false }: IHabitTabPageProps) {
  const [{ record: fetchedApiPageData, askedAt, isLoading: isPageLoading }, { load }] = useLatestRecord(() =>
    fetchCoachWidgets(pageData.apiConfig),
  );
  const tabsAskedAt = use(AskedAt);
  const isOutdated = (isActive || isSingleTab) && askedAt < tabsAskedAt;
  const isWaiting = useShortWait(isOutdated && state.isAwaited === true);
  const fetchAnew = useEffectEvent(() => load({ isQuiet: !state.isAwaited }));
  useEffect(() => {
    if (isOutdated) void fetchAnew();
  }, [isOutdated, tabsAskedAt]);

  return [
    { context: SHOWN_TAB_CONTEXT, isPageLoading, isWaiting, fetchedApiPageData, askedAt },
    { swipeRefreshHabitHome: () => void actions.getHabitHomePageData(), tryAgain: () => void load() },
  ] as const;
}

/** The coach's tab, which fetches its own widgets when it is shown, and with each new page of the tabs. */
export function YourCoach(props: IHabitTabPageProps) {
  const [state, { swipeRefreshHabitHome, tryAgain }] = useYourCoach(props);
  const { context, isPageLoading, isWaiting, fetchedApiPageData, askedAt } = state;
  if (!fetchedApiPageData?.length)
    return isPageLoading ? <FeedAppShell /> : <ErrorComponent showBackButton={false} onRetry={tryAgain} />;
  return (
    <WaitingPage isWaiting={isWaiting} skeleton={<FeedAppShell />}>
      <AskedAt value={askedAt}>
        <WidgetTree
          pageData={fetchedApiPageData}
          additionalActions={{ swipeRefreshHabitHome }}
          context={context}
          onRefresh={swipeRefreshHabitHome}
        />
      </AskedAt>
    </WaitingPage>
  );
}
