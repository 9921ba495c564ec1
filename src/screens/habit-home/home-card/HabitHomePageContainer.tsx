import { useDeclared, WidgetErrorBoundary } from '@/widgets/runtime';
import type { IWidgetContainerProps } from '@/widgets/types';

import { HabitHomePage } from './HabitHomePage';

/** The card on a page that keeps its widgets' data apart. It has a heading of its own, so no section frames it. */
export function HabitHomePageContainer({ widgetData }: IWidgetContainerProps) {
  const declared = useDeclared(HabitHomePage);
  return (
    <WidgetErrorBoundary widgetIdentifier="HABIT_HOME_PAGE" drawnFrom={[widgetData]}>
      <HabitHomePage {...(widgetData as object)} {...declared} />
    </WidgetErrorBoundary>
  );
}
