import { use, useEffect, useEffectEvent } from 'react';

import { AskedAt } from '@/core/answers';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { WidgetTree } from '@/widgets/runtime';

import { useLatestRecord } from '../page/useLatestRecord';
import { fetchCoachWidgets } from './habitHomeRequests';
import { type IHabitTabPageProps, SHOWN_TAB_CONTEXT } from './tabPage';

function useYourCoach({ pageData, actions, isActive }: IHabitTabPageProps) {
  const [{ record: fetchedApiPageData, askedAt, isLoading: isPageLoading }, { load }] = useLatestRecord(() =>
    fetchCoachWidgets(pageData.apiConfig),
  );
  const tabsAskedAt = use(AskedAt);
  const isOutdated = isActive && askedAt < tabsAskedAt;
  const fetchAnew = useEffectEvent(() => load({ isQuiet: true }));
  useEffect(() => {
    if (isOutdated) void fetchAnew();
  }, [isOutdated, tabsAskedAt]);

  return [
    { context: SHOWN_TAB_CONTEXT, isPageLoading, fetchedApiPageData, askedAt },
    { swipeRefreshHabitHome: () => void actions.getHabitHomePageData(), tryAgain: () => void load() },
  ] as const;
}

/** The coach's tab, which fetches its own widgets when it is shown, and with each new page of the tabs. */
export function YourCoach(props: IHabitTabPageProps) {
  const [{ context, isPageLoading, fetchedApiPageData, askedAt }, { swipeRefreshHabitHome, tryAgain }] =
    useYourCoach(props);
  if (isPageLoading) return <FeedAppShell />;
  if (!fetchedApiPageData?.length) return <ErrorComponent showBackButton={false} onRetry={tryAgain} />;
  return (
    <AskedAt value={askedAt}>
      <WidgetTree
        pageData={fetchedApiPageData}
        additionalActions={{ swipeRefreshHabitHome }}
        context={context}
        onRefresh={swipeRefreshHabitHome}
      />
    </AskedAt>
  );
}
