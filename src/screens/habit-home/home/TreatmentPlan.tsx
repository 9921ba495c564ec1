import { use, useState } from 'react';

import { AskedAt } from '@/core/answers';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import { WidgetTree } from '@/widgets/runtime';

import { useRefreshing } from '../page/useRefreshing';
import type { IHabitTabPageProps } from './tabPage';

function useTreatmentPlan({ pageData, actions, isActive = false, isSingleTab = false }: IHabitTabPageProps) {
  const tabsAskedAt = use(AskedAt);
  const [shownAt, setShownAt] = useState<number>();
  if ((isActive || isSingleTab) && shownAt !== tabsAskedAt) setShownAt(tabsAskedAt);
  // Behind another tab the widgets don't fetch for a new page before they are seen.
  const context = { disableFetch: shownAt !== tabsAskedAt };
  const [refreshing, swipeRefreshHabitHome] = useRefreshing(() => void actions.getHabitHomePageData());
  return { state: { pageData, refreshing, context }, actions: { swipeRefreshHabitHome } };
}

/** The tab with the customer's treatment, concern by concern. */
export function TreatmentPlan(props: IHabitTabPageProps) {
  const { state, actions } = useTreatmentPlan(props);
  if (!state.pageData.widgets?.length)
    return <ErrorComponent showBackButton={false} onRetry={actions.swipeRefreshHabitHome} />;
  return (
    <WidgetTree
      pageData={state.pageData.widgets}
      additionalActions={actions}
      context={state.context}
      refreshing={state.refreshing}
      onRefresh={actions.swipeRefreshHabitHome}
    />
  );
}
