import { useEffect, useEffectEvent } from 'react';

import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { WidgetTree } from '@/widgets/runtime';

import { useLatestRecord } from '../page/useLatestRecord';
import { fetchCoachWidgets } from './habitHomeRequests';
import { type IHabitTabPageProps, SHOWN_TAB_CONTEXT } from './tabPage';

function useYourCoach({ pageData, actions, isActive }: IHabitTabPageProps) {
  const [{ record: fetchedApiPageData, isLoading: isPageLoading }, { load }] = useLatestRecord(() =>
    fetchCoachWidgets(pageData.apiConfig),
  );
  const fetchIfMissing = useEffectEvent(() => {
    if (!fetchedApiPageData?.length) void load();
  });
  useEffect(() => {
    if (isActive) fetchIfMissing();
  }, [isActive]);

  return [
    { context: SHOWN_TAB_CONTEXT, isPageLoading, fetchedApiPageData },
    { swipeRefreshHabitHome: () => void actions.getHabitHomePageData(), tryAgain: () => void load() },
  ] as const;
}

/** The coach's tab, which fetches its own widgets when it is shown. */
export function YourCoach(props: IHabitTabPageProps) {
  const [{ context, isPageLoading, fetchedApiPageData }, { swipeRefreshHabitHome, tryAgain }] = useYourCoach(props);
  if (isPageLoading) return <FeedAppShell />;
  if (!fetchedApiPageData?.length) return <ErrorComponent showBackButton={false} onRetry={tryAgain} />;
  return (
    <WidgetTree
      pageData={fetchedApiPageData}
      additionalActions={{ swipeRefreshHabitHome }}
      context={context}
      onRefresh={swipeRefreshHabitHome}
    />
  );
}
