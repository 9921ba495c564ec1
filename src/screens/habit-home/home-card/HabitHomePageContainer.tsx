import { useEventSwitchActionsHook } from '@/widgets/actions';
import { useDeclared, WidgetErrorBoundary } from '@/widgets/runtime';
import type { IWidgetContainerProps } from '@/widgets/types';

import { HabitHomePage } from './HabitHomePage';

/**
 * The card on a page that keeps its widgets' data apart. It runs its presses and follows the cart by itself: in the
 * page's context, each change of the cart would have all sections drawn again.
 */
export function HabitHomePageContainer({ widgetData }: IWidgetContainerProps) {
  const page = useDeclared(HabitHomePage);
  const [{ context }, own] = useEventSwitchActionsHook();
  const actions = { ...own, ...page.actions, onCtaClick: own.onCtaClick };
  return (
    <WidgetErrorBoundary widgetIdentifier="HABIT_HOME_PAGE" drawnFrom={[widgetData]}>
      <HabitHomePage {...(widgetData as object)} dynamicState={context} actions={actions} />
    </WidgetErrorBoundary>
  );
}
