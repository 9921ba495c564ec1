import { HabitTaskCardList } from '@/shared/habits/HabitTaskCardList';
import { useEventSwitchActionsHook } from '@/widgets/actions';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { habitTaskCardListWidget } from './shape';

/** A list of tasks that runs their actions itself, and so works on any page. */
export const HabitTaskCardListWidget = behindShape(habitTaskCardListWidget, HabitTaskCardListWidgetView);

function HabitTaskCardListWidgetView({ header, layout, data }: WidgetProps<typeof habitTaskCardListWidget>) {
  const [{ context }, { onTaskCompleted, setHabitTasksCount }] = useEventSwitchActionsHook();
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <HabitTaskCardList {...data} actions={{ onTaskCompleted, setHabitTasksCount }} dynamicState={context} />
    </WidgetLayout>
  );
}
