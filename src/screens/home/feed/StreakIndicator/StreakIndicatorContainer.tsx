/*
 * Puts the streak under a header in the common widget frame, after passing each loosely typed
 * field through textOf.
 */
import { textOf } from '@/lumo/src/utils/serverData';
import WidgetLayout, { type IHeaderWidgetProps, type IWidgetLayoutProps } from '@/widgets/frames/WidgetLayout';

import { type IStreak, StreakIndicator } from './StreakIndicator';

interface IStreakIndicatorContainerProps {
  layout?: IWidgetLayoutProps | null;
  header?: IHeaderWidgetProps | null;
  data?: Partial<IStreak> | null;
}

/** For how long the customer has kept a habit without a break. */
export function StreakIndicatorContainer({ layout, header, data }: IStreakIndicatorContainerProps) {
  // Data, layout and header may each be null: the optional chaining here hands undefined to
  // textOf, and spreading null below adds no props.
  const streak = {
    streakCount: textOf(data?.streakCount),
    title: textOf(data?.title),
    subtitle: textOf(data?.subtitle),
  };
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <StreakIndicator state={streak} />
    </WidgetLayout>
  );
}
