import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import { WidgetTree } from '@/widgets/runtime';

import { useRefreshing } from '../page/useRefreshing';
import { type IHabitTabPageProps, SHOWN_TAB_CONTEXT } from './tabPage';

function useTreatmentPlan({ pageData, actions }: IHabitTabPageProps) {
  const [refreshing, swipeRefreshHabitHome] = useRefreshing(() => void actions.getHabitHomePageData());
  return { state: { pageData, refreshing, context: SHOWN_TAB_CONTEXT }, actions: { swipeRefreshHabitHome } };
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
